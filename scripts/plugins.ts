import { createReadStream } from "node:fs";
import { readFile } from "node:fs/promises";
import { getRequestListener } from "@hono/node-server";
import { type AliasOptions, type Plugin, runnerImport } from "vite";

/** `import "virtual:themes.css"`: the style sheet of all themes, written from their records. */
export function themes(): Plugin {
  const name = "virtual:themes.css";
  return {
    name: "themes",
    resolveId: (id) => (id === name ? `/@${name}` : undefined),
    async load(id) {
      if (id !== `/@${name}`) return;
      type Styles = typeof import("#/app/theme/styles");
      return (await runnerImport<Styles>("./src/app/theme/styles.ts")).module.themeStyles();
    },
  };
}

/**
 * `virtual:library/chapters` and `virtual:library/minutes`: titles and figures of all chapters, and the pool
 * of the culture minute, so that nobody loads a chapter to learn how long it is.
 */
export function library(): Plugin {
  type Digest = typeof import("#/content/library/digest");
  const names = {
    "virtual:library/chapters": "chapterCards",
    "virtual:library/minutes": "cultureMinutes",
  } as const;
  let alias: AliasOptions;
  let digest: Promise<Digest> | undefined;
  return {
    name: "library",
    configResolved({ resolve }) {
      alias = resolve.alias;
    },
    resolveId: (id) => (id in names ? `\0${id}` : undefined),
    async load(id) {
      const part = names[id.slice(1) as keyof typeof names];
      if (!part) return;
      digest ??= runnerImport<Digest>("./src/content/library/digest.ts", { resolve: { alias } }).then(
        ({ module }) => module,
      );
      return `export default ${JSON.stringify((await digest)[part])}`;
    },
  };
}

/** Day by day for five years: from which day on which festival's theme is worn, "" for none. */
async function festivalDays(alias: AliasOptions) {
  type Festivals = typeof import("#/app/theme/festivals");
  const { module } = await runnerImport<Festivals>("./src/app/theme/festivals.ts", { resolve: { alias } });
  const changes: [day: number, theme: string][] = [];
  const year = new Date().getFullYear();
  for (let day = new Date(year, 0, 1); day.getFullYear() < year + 5; day.setDate(day.getDate() + 1)) {
    const theme = module.matchFestival(day, true)?.id ?? "";
    if (theme !== changes.at(-1)?.[1])
      changes.push([day.getFullYear() * 10000 + (day.getMonth() + 1) * 100 + day.getDate(), theme]);
  }
  return changes;
}

/** Gives the page the paper of its theme before its first paint, long before the app's script can. */
export function firstTheme(): Plugin {
  let alias: AliasOptions;
  let festivals: ReturnType<typeof festivalDays> | undefined;
  return {
    name: "first-theme",
    configResolved({ resolve }) {
      alias = resolve.alias;
    },
    async transformIndexHtml(html) {
      festivals ??= festivalDays(alias);
      const script = `(function (festivals) {
  function read(key) { try { return JSON.parse(localStorage.getItem(key)) } catch (error) {} }
  var now = new Date();
  var today = now.getFullYear() * 10000 + (now.getMonth() + 1) * 100 + now.getDate();
  var theme = read("themeMode") === "locked" && read("themeLocked");
  if (!theme) festivals.forEach(function (change) { if (change[0] <= today) theme = change[1] });
  if (theme && theme !== "default") document.documentElement.classList.add("theme-" + theme);
})(${JSON.stringify(await festivals)})`;
      // Before the style sheet, for which it would wait otherwise.
      return html.replace("</title>", (title) => `${title}\n    <script>${script}</script>`);
    },
  };
}

/**
 * The texts of the reader's language are needed before anything is drawn, but the browser only learns of
 * them from the app's script. This names them in the host page, so that both come side by side.
 */
export function preloadTexts(): Plugin {
  return {
    name: "preload-texts",
    transformIndexHtml: {
      order: "post",
      handler(_html, { bundle = {} }) {
        const fileOf = (language: string) => {
          const chunk = Object.values(bundle).find(
            (file) => file.type === "chunk" && file.facadeModuleId?.endsWith(`/src/locales/${language}.ts`),
          );
          return chunk ? `/${chunk.fileName}` : undefined;
        };
        const files = { zh: fileOf("zh"), hant: fileOf("zh-Hant"), en: fileOf("en") };
        if (!files.zh) return [];
        const script = `(function(files){
  var chosen = "";
  try { chosen = JSON.parse(localStorage.getItem("lang_pref")) || "" } catch (error) {}
  var tag = (chosen && chosen !== "auto" ? chosen : navigator.language || "").toLowerCase().replace("-", "_");
  var link = document.createElement("link");
  link.rel = "modulepreload";
  link.href = /^en/.test(tag) ? files.en : /^zh.*hant|^zh_(tw|hk|mo)/.test(tag) ? files.hant : files.zh;
  document.head.appendChild(link);
})(${JSON.stringify(files)})`;
        return [{ tag: "script", children: script, injectTo: "head" }];
      },
    },
  };
}

const detectorFiles = new Map(
  Object.entries({
    "@ricky0123/vad-web": ["bundle.min.js", "vad.worklet.bundle.min.js", "silero_vad_legacy.onnx"],
    "onnxruntime-web": ["ort-wasm-simd-threaded.mjs", "ort-wasm-simd-threaded.wasm"],
  }).flatMap(([name, files]) => files.map((file) => [`/vad/${file}`, `node_modules/${name}/dist/${file}`])),
);

/** Lays the speech detector beside the pages, under the names by which it loads its parts when it is needed. */
export function speechDetector(): Plugin {
  return {
    name: "speech-detector",
    apply: (_config, { isSsrBuild }) => !isSsrBuild,
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const path = detectorFiles.get(request.url ?? "");
        if (!path) return next();
        if (/js$/.test(path)) response.setHeader("Content-Type", "text/javascript");
        createReadStream(path).pipe(response);
      });
    },
    async generateBundle() {
      for (const [address, path] of detectorFiles)
        this.emitFile({ type: "asset", fileName: address.slice(1), source: await readFile(path) });
    },
  };
}

/** In development pages and backend share one process and port; the backend too starts anew on save. */
export function backend(): Plugin {
  type Backend = typeof import("#/backend/dev");
  return {
    name: "backend",
    apply: "serve",
    configureServer(server) {
      if (process.env.VITEST) return;
      let running: Backend | undefined;
      const listen = getRequestListener(async (request, env) => {
        const newest = (await server.ssrLoadModule("/backend/dev.ts")) as Backend;
        if (newest !== running) running?.close();
        running = newest;
        return newest.app.fetch(request, env);
      });
      server.middlewares.use((request, response, next) => {
        if (/^\/(api|__test|static\/tarot)\//.test(request.url ?? "")) void listen(request, response);
        else next();
      });
    },
  };
}
