import { runnerImport } from "vite";
import { root } from "./setup.mjs";

const alias = [
  { find: /^#\/(contract|backend|lore)\//, replacement: `${root}$1/` },
  { find: /^#\//, replacement: `${root}src/` },
];

/** A module of the backend as it stands, without a build. */
export const load = async (path) =>
  (await runnerImport(`${root}${path}`, { logLevel: "error", resolve: { alias } })).module;
