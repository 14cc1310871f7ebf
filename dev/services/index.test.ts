import { execFile } from "node:child_process";
import { mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { expect, test } from "vitest";
import { startServices } from "./index";

test("instances that start at once share one trusted certificate", async () => {
  const folder = mkdtempSync(join(tmpdir(), "services-"));
  const instances = await Promise.all([1, 2, 3].map(() => startServices({ folder })));
  expect(new Set(instances.map((services) => services.spkiHash)).size).toBe(1);
  expect(readdirSync(folder)).toHaveLength(1);

  const ask = `fetch("https://localhost:${instances[1]!.port}/nothing").then((answer) => console.log(answer.status))`;
  const { stdout } = await promisify(execFile)(process.execPath, ["-e", ask], {
    env: { ...process.env, NODE_EXTRA_CA_CERTS: instances[0]!.certificate },
  });
  expect(stdout).toBe("404\n");
  expect(instances.map((services) => services.violations)).toEqual([[], ["no service answers GET /nothing"], []]);
  await Promise.all(instances.map((services) => services.close()));
  rmSync(folder, { recursive: true });
});
