import { ENVIRONMENTS, TERMBASE_CELL_TEMPLATES, VCA_CELL_HOSTS } from "../../src/common/environments";
import { serviceSettings } from "../../src/common/serviceSettings";

/** The names of all services in all environments, one pattern for each domain of the maker's: `*.orvel.example`. */
export function serviceHosts(): string[] {
  const cells = Object.values(VCA_CELL_HOSTS).flatMap((hosts) => Object.values(hosts));
  const addresses = [...Object.values(ENVIRONMENTS), TERMBASE_CELL_TEMPLATES]
    .flatMap((addresses) => Object.values(addresses) as string[])
    .map((address) => address.replace("{cell}", "cell"))
    .concat(serviceSettings.survey, serviceSettings.errorReportsDsn)
    .filter((address) => URL.canParse(address))
    .map((address) => new URL(address).hostname);
  const { signIn, graph } = serviceSettings.microsoft;
  return [...new Set([...cells, ...addresses].map((host) => host.replace(/^[^.]+/, "*"))), signIn, graph];
}
