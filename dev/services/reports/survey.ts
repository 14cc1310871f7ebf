import { serviceSettings } from "../../../src/common/serviceSettings";
import { escapeHtml, html, page } from "../page";
import type { Routes } from "../server";

/** The survey's page. It shows what the application has told it of the call. */
export const surveyRoutes: Routes = {
  [`GET ${new URL(serviceSettings.survey).pathname}`]: ({ url }) => {
    const facts = [...new URL(url).searchParams].map(([name, value]) => `${name.replaceAll("_", " ")}: ${value}`);
    return html(
      page(
        "How was your call?",
        `<p>Here the user would answer a few questions. The page knows already:</p>
        <ul>${facts.map((fact) => `<li>${escapeHtml(fact)}</li>`).join("")}</ul>`,
      ),
    );
  },
};
