/*
 * Starts the local services with the looping demo meeting, prints the environment variables and
 * arguments an application needs to reach them, and keeps running until a signal closes them.
 */
import { DEMO_MEETING } from "./demo/meetings";
import { startServices } from "./index";

/** Runs the services alone. Two people talk in every meeting, over and over. */
const services = await startServices({
  port: Number(process.env.PORT ?? 0),
  demo: true,
  chat: console.log,
  customized: console.log,
  reported: console.log,
});
console.log(`The services listen on port ${services.port}. Start an application that is to use them like this:

  ${Object.entries(services.launch.env)
    .map((variable) => variable.join("="))
    .join(" ")} \\
    PROGRAM ${services.launch.args.map((argument) => `'${argument}'`).join(" ")}

A meeting to join: ${DEMO_MEETING}`);

// Since `once` drops the handler, a second identical signal ends the process at once.
for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => void services.close());
