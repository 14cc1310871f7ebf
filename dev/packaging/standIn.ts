import { mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { NtExecutable, NtExecutableResource, Resource } from "resedit";

/**
 * Lays out what the packager needs of Electron's program, on machines that can't have it: empty programs in the places of
 * the real ones, with the wire that holds the fuses.
 */
export function writeStandIn(folder: string, platform: "darwin" | "win32"): void {
  const write = (path: string, content: string | Uint8Array) => {
    mkdirSync(dirname(join(folder, path)), { recursive: true });
    writeFileSync(join(folder, path), content, { mode: 0o755 });
  };
  write("version", "45.8.2");
  write("LICENSE", "");
  write("LICENSES.chromium.html", "");
  if (platform === "win32") write("electron.exe", emptyProgram());
  else for (const [path, content] of macBundle()) write(`Electron.app/Contents/${path}`, content);
}

/** As Electron delivers them: "1" is on. The packager has to turn both kinds. */
const FUSES = "101100011";
/** A mark to find it by, its version, how many fuses follow, and the fuses. */
const wire = Buffer.concat([
  Buffer.from("dL7pKGdnNz796PbbjQWNKmHXBZaB9tsX"),
  Buffer.from([1, FUSES.length]),
  Buffer.from(FUSES),
]);

function emptyProgram(): Uint8Array {
  const program = NtExecutable.createEmpty(false, false);
  const resources = NtExecutableResource.from(program, true);
  const version = Resource.VersionInfo.createEmpty();
  version.setStringValues({ lang: 1033, codepage: 1200 }, { ProductName: "Electron" });
  version.outputToResourceEntries(resources.entries);
  resources.outputResource(program);
  program.setExtraData(wire);
  return new Uint8Array(program.generate());
}

const HELPERS = ["", " (GPU)", " (Plugin)", " (Renderer)"].map((kind) => `Electron Helper${kind}`);

function macBundle(): [string, string | Uint8Array][] {
  return [
    ["Info.plist", propertyList("Electron")],
    ["MacOS/Electron", ""],
    ["Resources/electron.icns", ""],
    ["Frameworks/Electron Framework.framework/Electron Framework", wire],
    ...HELPERS.flatMap((name): [string, string][] => [
      [`Frameworks/${name}.app/Contents/Info.plist`, propertyList(name)],
      [`Frameworks/${name}.app/Contents/MacOS/${name}`, ""],
    ]),
  ];
}

const propertyList = (name: string) => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0"><dict><key>CFBundleExecutable</key><string>${name}</string></dict></plist>`;
