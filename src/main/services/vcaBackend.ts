import { app } from "electron";
import { getVcaBackendById, isVcaCellOverride, resolveVcaBackend, type VcaBackend } from "../../common/environments";
import { getAssignedCell } from "../accounts/claims";
import { handleIpc } from "../ipc";
import { proxyFetch } from "../net/proxyAuth";
import { getEnvironmentPreference, getVcaCellPreference } from "../prefs/environment";

/** The deployment that serves this user: a developer's choice, else the account's own cell. */
export function getSelectedVcaBackend(environment: string = getEnvironmentPreference()): VcaBackend {
  const chosen = app.isPackaged ? null : getVcaCellPreference();
  if (chosen) return resolveVcaBackend(environment, chosen);
  const assigned = getAssignedCell()?.trim().toLowerCase() ?? null;
  return resolveVcaBackend(environment, isVcaCellOverride(assigned) ? assigned : null);
}

/** The deployment that a meeting link or a redirect names. Its name only looks up what this application knows. */
function getNamedVcaBackend(cell: string): VcaBackend {
  const { environment } = getSelectedVcaBackend();
  const backend = getVcaBackendById(`${environment}:${cell.trim().toLowerCase()}`);
  if (!backend) throw new Error("VCA cell is unavailable");
  return backend;
}

/** Asks the voice backend something outside a meeting. A question that hangs fails, so that its caller can ask again. */
export function askVcaBackend({ VCA_API_URL }: VcaBackend, path: string, token: string | null): Promise<Response> {
  return proxyFetch(`${VCA_API_URL}/${path}`, {
    headers: { Accept: "application/json", ...(token && { Authorization: `Bearer ${token}` }) },
    timeoutMs: 10_000,
  });
}

export function registerVcaBackendRoutingIpc(): void {
  handleIpc("vca:get-selected-backend", (_, cell?: string | null) =>
    cell === undefined || cell === null ? getSelectedVcaBackend() : getNamedVcaBackend(cell),
  );
}
