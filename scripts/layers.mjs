// Who may import whom: the linter sees the text of an import, but not from which room to which it leads.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));

/** The house from top to bottom. A room uses those of the lines below, never one above or beside it. */
const layers = [
  ["src/main.tsx", "src/kit"],
  ["src/shell"],
  ["src/pages"],
  ["src/components", "src/seascape"],
  ["src/share", "src/content"],
  ["src/app"],
  ["src/locales"],
  ["src/platform", "lore"],
  ["contract"],
];
/**
 * The layers of the house don't hold for the backend, which stands beside them: this list alone
 * decides what it may import.
 */
const ofBackend = ["lore", "contract"];
const withoutReact = ["src/share", "src/content", "lore", "contract", "backend"];

const isIn = (path, folder) => path === folder || path.startsWith(`${folder}/`);
/**
 * Counts from 0 at the top, so a larger number lies lower: src/pages is 2, src/app 5. A path in no
 * room, such as one of the backend, gives -1.
 */
const layerOf = (path) => layers.findIndex((rooms) => rooms.some((room) => isIn(path, room)));
const roomOf = (path) => [...layers.flat(), "backend"].find((room) => isIn(path, room)) ?? path;
/**
 * The third part of the path: src/pages/home/List.tsx belongs to the page "home".
 */
const pageOf = (path) => path.split("/")[2];

/** What is wrong with an import, or nothing. */
function faultOf(file, imported) {
  // The order of the checks matters: React first, then the way the import is written, then the
  // rooms. A false result means that nothing is wrong.
  const room = roomOf(file);
  if (/^react(-dom)?(\/|$)/.test(imported)) {
    return withoutReact.includes(room) && `${room} knows nothing of React`;
  }
  if (imported.startsWith("../")) return "imports begin with ./ in the own folder, with #/ in all others";
  if (!imported.startsWith("#/")) return false;
  const path = imported.slice(2);
  const target = /^(contract|lore|backend)\//.test(path) ? path : `src/${path}`;
  // The folder of src/main.tsx is src itself, which holds nearly every target, so this rule would
  // forbid it all imports by #/.
  if (file !== "src/main.tsx" && isIn(target, dirname(file)))
    return "imports of the own folder begin with ./";
  const other = roomOf(target);
  if (room === "src/pages" && other === room) {
    return pageOf(file) !== pageOf(target) && "pages never import each other";
  }
  if (room === other) return false;
  if (room === "backend") return !ofBackend.includes(other) && `backend uses ${ofBackend.join(" and ")} only`;
  // Equal numbers fail too, which keeps neighbours such as src/share and src/content (both 4)
  // apart. A target in no layer has -1 and fails likewise.
  return (other === "backend" || layerOf(target) <= layerOf(file)) && `${room} knows nothing of ${other}`;
}

/**
 * Finds static, bare and dynamic imports as well as re-exports, but only where the path is a plain
 * quoted string.
 */
const importLine = /\b(?:from|import)\s*\(?\s*["']([^"'\n]+)["']/g;
const files = ["src", "lore", "contract", "backend"].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => `${folder}/${name.replaceAll("\\", "/")}`),
);
const faults = files.flatMap((file) =>
  [...readFileSync(join(root, file), "utf8").matchAll(importLine)].flatMap(([, imported]) => {
    const fault = faultOf(file, imported);
    return fault ? `${file} imports ${imported}: ${fault}.` : [];
  }),
);
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
