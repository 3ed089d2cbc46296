import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import pxtorem from "postcss-pxtorem";
import { defineConfig } from "vitest/config";
import about from "./package.json" with { type: "json" };
import { backend, firstTheme, library, preloadTexts, speechDetector, themes } from "./scripts/plugins.ts";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

// A busy machine takes its time to load a whole dictionary.
const patient = { testTimeout: 60_000, hookTimeout: 60_000 };

export default defineConfig(({ command, isSsrBuild }) => ({
  base: "/",
  define:
    command === "build"
      ? { "import.meta.env.VITE_APP_VERSION": JSON.stringify(process.env.VITE_APP_VERSION || about.version) }
      : {},
  plugins: [react(), themes(), library(), firstTheme(), preloadTexts(), speechDetector(), backend()],
  resolve: {
    alias: [
      { find: /^#\/contract\//, replacement: at("./contract/") },
      { find: /^#\/backend\//, replacement: at("./backend/") },
      { find: /^#\/lore\//, replacement: at("./lore/") },
      { find: /^#\//, replacement: at("./src/") },
    ],
  },
  css: {
    postcss: {
      // Style sheets are written in px of a 750-px-wide design; hairlines of 1px stay screen pixels.
      plugins: [pxtorem({ rootValue: 40, propList: ["*"], minPixelValue: 2 })],
    },
  },
  build: isSsrBuild
    ? { outDir: "dist/server", target: "node20", copyPublicDir: false }
    : {
        outDir: "dist/pages",
        manifest: true,
        target: ["chrome87", "safari14"],
        assetsInlineLimit: 2048,
        rolldownOptions: {
          output: {
            codeSplitting: {
              // A phone fetches six files at a time: what the pages share comes in one, not in a hundred.
              groups: [
                { name: "start", tags: ["$initial"], priority: 1 },
                { name: "kit", test: /src\/(components|app)\//, minShareCount: 2 },
              ],
            },
          },
        },
      },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: "unit-pages",
          include: ["src/**/*.test.{ts,tsx}"],
          environment: "node",
          pool: "threads",
          ...patient,
        },
      },
      {
        extends: true,
        test: {
          name: "unit-service",
          include: ["{contract,lore,backend,scripts}/**/*.test.ts"],
          environment: "node",
          // Most of the time goes into loading the texts: one process loads them once for all its files.
          isolate: false,
          ...patient,
        },
      },
      {
        extends: true,
        test: {
          name: "flows",
          include: ["tests/**/*.test.ts"],
          environment: "node",
          testTimeout: 60_000,
          expect: { poll: { timeout: 10_000 } },
          hookTimeout: 60_000,
        },
      },
    ],
  },
}));
