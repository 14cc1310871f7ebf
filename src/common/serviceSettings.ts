import type { Environment, VcaCell } from "./environments";

/**
 * The names and keys of the online services: the one file that a build for real services changes. The names below are
 * reserved for examples, so a build without its own settings reaches nobody; only Microsoft's hosts are real.
 */
interface ServiceSettings {
  environments: Record<
    Environment,
    {
      /** The voice backend's host in each cell, in the order in which menus list the cells. */
      vcaCells: { fal: string } & Partial<Record<VcaCell, string>>;
      customizations: string;
      auth: string;
      webBackend: string;
      webApp: string;
      /** The feature-gate service's client key. */
      gatesKey: string;
    }
  >;
  /** The maker's production and development web domains, whose meeting pages carry a meeting link inside their own. */
  meetingLinkDomains: string[];
  /** The customization services of an account's own cell. */
  customizationsCellPattern: `${string}{cell}${string}`;
  errorReportsDsn: string;
  /** Where installed copies look for new versions. */
  releases: string;
  /** What the installed application is to its system, whatever its name. */
  applicationId: string;
  /** Pages for the user, opened in the browser. */
  helpCenter: string;
  privacyPolicy: string;
  accountSettings: string;
  /** The survey that some users are asked to answer after a call. */
  survey: string;
  gatesApi: string;
  clientEvents: { development: string; prod: string };
  /** The application's registration with Microsoft, and the hosts that everybody reaches Microsoft at. */
  microsoft: { clientId: string; signIn: string; graph: string };
}

export const serviceSettings: ServiceSettings = {
  environments: {
    dev: {
      vcaCells: { fal: "vca-fal-dev.orvel.example" },
      customizations: "customizations-dev.orvel.example",
      auth: "auth-dev.orvel.example",
      webBackend: "backend-dev.orvel.example",
      webApp: "app-dev.orvel.example",
      gatesKey: "client-devDEVdevDEVdevDEVdevDEVdevDEVdevDEVdev0000",
    },
    test: {
      vcaCells: { fal: "vca-fal-test.orvel.example" },
      customizations: "customizations-test.orvel.example",
      auth: "auth-test.orvel.example",
      webBackend: "backend-test.orvel.example",
      webApp: "app-test.orvel.example",
      gatesKey: "client-testTESTtestTESTtestTESTtestTESTtestTEST000",
    },
    prod: {
      vcaCells: {
        fal: "vca-fal.orvel.example",
        hnd: "vca-hnd.orvel.example",
        pdx: "vca-pdx.orvel.example",
      },
      customizations: "customizations.orvel.example",
      auth: "auth.orvel.example",
      webBackend: "backend.orvel.example",
      webApp: "app.orvel.example",
      gatesKey: "client-prodPRODprodPRODprodPRODprodPRODprodPROD000",
    },
  },
  meetingLinkDomains: ["orvel.example", "orvel-dev.example"],
  customizationsCellPattern: "customizations-{cell}.orvel.example",
  helpCenter: "https://help.orvel.example/companion",
  privacyPolicy: "https://www.orvel.example/privacy",
  survey: "https://survey.orvel.example/call",
  accountSettings: "https://app.orvel.example/account/settings",
  releases: "https://releases.orvel.example/companion",
  applicationId: "example.orvel.diduv",
  errorReportsDsn: "https://companion@errors.orvel.example/1",
  gatesApi: "https://gates.orvel.example/v1",
  clientEvents: {
    development: "https://events-dev.orvel.example/client-events",
    prod: "https://events.orvel.example/client-events",
  },
  microsoft: {
    clientId: "5c1d9e2a-7b3f-4e60-a8d4-0f6b2c9e1a73",
    signIn: "login.microsoftonline.com",
    graph: "graph.microsoft.com",
  },
};
