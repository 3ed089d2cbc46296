import { getRequestListener } from "@hono/node-server";
import { type Plugin, runnerImport } from "vite";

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
