// Draws every picture and cuts the fonts again. `npm run art -- fonts` does only that group.
import { spawnSync } from "node:child_process";
import { install, root } from "./setup.mjs";

await install("art/");
const run = spawnSync(process.execPath, ["art/build.mjs", ...process.argv.slice(2)], {
  cwd: root,
  stdio: "inherit",
});
process.exitCode = run.status ?? 1;
