// Prints a whole book for one birth, as the app writes it: node scripts/book.mjs edition en 1994-07-18 9 female
import { runnerImport } from "vite";
import { root } from "./setup.mjs";

const alias = [
  { find: /^#\/(contract|backend)\//, replacement: `${root}$1/` },
  { find: /^#\//, replacement: `${root}src/` },
];
const { module } = await runnerImport(`${root}backend/books.ts`, { logLevel: "error", resolve: { alias } });
console.log(module.bookOf(process.argv.slice(2)));
