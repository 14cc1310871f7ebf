import { describe, expect, test } from "vitest";
import {
  ENVIRONMENTS,
  getVcaBackendById,
  isVcaCellOverride,
  normalizeEnvironment,
  resolveVcaBackend,
} from "./environments";

test.each([
  ["LOCAL", "prod"],
  ["local", "dev"],
  ["Local", "dev"],
  ["DEV", "dev"],
  ["TEST", "test"],
  ["PROD", "prod"],
  ["staging", "prod"],
  ["", "prod"],
])("the environment %j means %s", (name, expected) => {
  expect(normalizeEnvironment(name)).toBe(expected);
});

describe("voice backends", () => {
  test.each([
    ["dev", "pdx", "dev:fal"],
    ["prod", "pdx", "prod:pdx"],
    ["prod", null, "prod:fal"],
    ["LOCAL", "hnd", "prod:hnd"],
  ] as const)("%s with the cell %s is %s", (environment, cell, id) => {
    expect(resolveVcaBackend(environment, cell).id).toBe(id);
  });

  test("a backend's addresses lead to its own cell", () => {
    const { host, VCA_WS_URL, VCA_API_URL } = resolveVcaBackend("prod", "hnd");
    expect([VCA_WS_URL, VCA_API_URL]).toEqual([`wss://${host}/diduv/con/app/ws`, `https://${host}/diduv/con/app`]);
    expect(host).not.toBe(resolveVcaBackend("prod").host);
  });

  test("only complete ids of existing backends are found", () => {
    const known = ["test:fal", "prod:hnd"];
    const unknown = ["prod", "prod:", "prod:fal:", "local:fal", "Prod:fal", "test:hnd", "prod:toString", 7, null];
    expect(known.map((id) => getVcaBackendById(id)?.id)).toEqual(known);
    expect(unknown.map(getVcaBackendById)).toEqual(unknown.map(() => null));
  });

  test("a cell's name counts in lower case only", () => {
    expect([null, "fal", "FAL", undefined].map(isVcaCellOverride)).toEqual([true, true, false, false]);
  });
});

test("development builds send their client events elsewhere than users' builds", () => {
  const { dev, test: testing, prod } = ENVIRONMENTS;
  expect(dev.MOVU_ENDPOINT).toBe(testing.MOVU_ENDPOINT);
  expect(dev.MOVU_ENDPOINT).not.toBe(prod.MOVU_ENDPOINT);
  expect(new Set([dev, testing, prod].map((each) => each.STATSIG_SDK_KEY)).size).toBe(3);
});
