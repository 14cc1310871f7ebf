import fs from "node:fs";

/** The file operations that token files, history, transcripts and account look-ups use. */
export const fsImpl = {
  readFileSync: fs.readFileSync,
  writeFileSync: fs.writeFileSync,
  renameSync: fs.renameSync,
  existsSync: fs.existsSync,
  unlinkSync: fs.unlinkSync,
  mkdirSync: fs.mkdirSync,
  readdirSync: fs.readdirSync,
  statSync: fs.statSync,
  chmodSync: fs.chmodSync,
  utimesSync: fs.utimesSync,
};
