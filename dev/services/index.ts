import { join } from "node:path";
import { loadCertificate } from "./certificate";
import { listen, type Routes, type Upgrade } from "./server";
import { VoiceBackend } from "./voice";

export interface ServicesOptions {
  /** A free port when absent, so that any number of instances run side by side. */
  port?: number;
  /** Where the certificate is kept between starts. */
  folder?: string;
  /** Hears what the meeting bot writes into a meeting's chat. */
  chat?: (line: string) => void;
}

/** Every online service that the application talks to, behind one TLS port of the loopback interface. */
export interface Services {
  port: number;
  /** The PEM file to trust (`NODE_EXTRA_CA_CERTS`). */
  certificate: string;
  /** For Chromium's `--ignore-certificate-errors-spki-list`. */
  spkiHash: string;
  /** Requests that broke a service's rules, in plain words. Tests assert that there are none. */
  violations: string[];
  /** The voice backend, with its conferences to steer. */
  voice: VoiceBackend;
  close(): Promise<void>;
}

const HOSTS = ["localhost", "*.orvel.example"];

export async function startServices(options: ServicesOptions = {}): Promise<Services> {
  const folder = options.folder ?? join(import.meta.dirname, "../../.run/certificate");
  const certificate = await loadCertificate(folder, HOSTS);
  const violations: string[] = [];
  const violation = (text: string) => void violations.push(text);
  const voice = new VoiceBackend({ violation, chat: options.chat ?? (() => {}), opened: () => {} });
  const routes: Routes = { ...voice.routes };
  const upgrades: Record<string, Upgrade> = { "/diduv/con/app/ws": voice.upgrade.bind(voice) };

  const server = await listen({
    port: options.port ?? 0,
    certificate,
    answer: (request) => {
      const route = `${request.method} ${new URL(request.url).pathname}`;
      const handler = routes[route];
      if (handler) return handler(request);
      violation(`no service answers ${route}`);
      return new Response("Not found", { status: 404 });
    },
    upgrade: (request, socket, head) => {
      const path = new URL(request.url ?? "/", "https://localhost").pathname;
      const upgrade = upgrades[path];
      if (upgrade) return upgrade(request, socket, head);
      violation(`no service takes a WebSocket at ${path}`);
      socket.end("HTTP/1.1 404 Not Found\r\n\r\n");
    },
  });

  return {
    port: server.port,
    certificate: certificate.path,
    spkiHash: certificate.spkiHash,
    violations,
    voice,
    close: () => {
      voice.close();
      return server.close();
    },
  };
}
