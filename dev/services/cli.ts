import { startServices } from "./index";

const services = await startServices({ port: Number(process.env.PORT ?? 0) });
console.log(`Services listen on https://localhost:${services.port}`);
console.log(`Certificate: ${services.certificate}`);
process.once("SIGINT", () => void services.close());
process.once("SIGTERM", () => void services.close());
