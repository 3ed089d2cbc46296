let attempts = 0;

/** Loads a part of the app that may be on a bad connection. */
export async function stubbornImport<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (error) {
    // Chromium remembers that a module's address has failed, so the second try needs another one.
    const address = /https?:\S+/.exec(String(error))?.[0];
    // A style sheet is none: there the same call asks anew.
    if (!address || /\.css\b/.test(address)) return load();
    return import(/* @vite-ignore */ `${address}${address.includes("?") ? "&" : "?"}again=${++attempts}`);
  }
}
