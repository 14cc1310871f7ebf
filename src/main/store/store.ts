import { join } from "node:path";
import { app } from "electron";
import { asRecord, type JsonRecord } from "../../common/json";
import { readIfPresent, writeFileAtomicSync } from "./atomicFile";

/** One JSON object in a file of its own. A missing or damaged file reads as the empty record. */
export class JsonStore {
  constructor(private readonly path: string) {}

  read(): JsonRecord {
    const text = readIfPresent(this.path);
    return text === null ? {} : parseRecord(text);
  }

  write(value: JsonRecord): void {
    writeFileAtomicSync(this.path, JSON.stringify(value, null, 2));
  }
}

function parseRecord(text: string): JsonRecord {
  try {
    return asRecord(JSON.parse(text)) ?? {};
  } catch {
    return {};
  }
}

const stores = new Map<string, JsonStore>();

/** The store of a name, in the folder that holds the user's data at its first use. */
export function store(name: string): JsonStore {
  let found = stores.get(name);
  if (!found) {
    found = new JsonStore(join(app.getPath("userData"), `${name}.json`));
    stores.set(name, found);
  }
  return found;
}

/** Whole records by name. Each function raises the file system's error; callers decide what it means. */
export const jsonFile = {
  read: (name: string): JsonRecord => store(name).read(),
  write: (name: string, value: JsonRecord): void => store(name).write(value),
  clear: (name: string): void => store(name).write({}),
};
