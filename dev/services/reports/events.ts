import type { DiduvClientEvent } from "../../../src/main/reporting/clientEvent";
import type { Routes } from "../server";

/** The event service: it counts what users do with the application. */
export class EventService {
  readonly events: DiduvClientEvent[] = [];
  /** Every request's body as it came. */
  readonly received: string[] = [];
  readonly routes: Routes = {
    "POST /client-events": async (request) => {
      for (const header of ["cookie", "authorization"])
        if (request.headers.has(header)) this.violation(`a product event comes with a header "${header}"`);
      const body = await request.text();
      this.received.push(body);
      const event: DiduvClientEvent = JSON.parse(body);
      if (!event.event_version || !event.anonymous_id)
        this.violation(`the product event ${event.event_name} is not complete`);
      this.events.push(event);
      this.tell(`The application counted: ${inWords(event)}`);
      return Response.json({ code: "RESPONSE_CODE_OK" });
    },
  };

  constructor(
    private readonly violation: (text: string) => void,
    private readonly tell: (line: string) => void,
  ) {}

  /** What has arrived so far, a line each. */
  get told(): string[] {
    return this.events.map(inWords);
  }
}

/** `form submitted (form id: meeting-join; success)` */
export function inWords({ event_name, payload, result }: DiduvClientEvent): string {
  const facts = Object.entries(payload ?? {}).map(([name, value]) => `${name.replaceAll("_", " ")}: ${value}`);
  if (result) facts.push(result === "EVENT_RESULT_SUCCESS" ? "success" : "failure");
  const name = event_name.replaceAll("_", " ");
  return facts.length > 0 ? `${name} (${facts.join("; ")})` : name;
}
