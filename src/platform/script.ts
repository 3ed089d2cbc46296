const loaded = new Map<string, Promise<void>>();

function load(address: string) {
  return new Promise<void>((done, fail) => {
    const script = document.createElement("script");
    script.src = address;
    script.async = true;
    script.onload = () => done();
    script.onerror = () => {
      // The next call tries again.
      loaded.delete(address);
      script.remove();
      fail(new Error(`No script from ${address}`));
    };
    document.head.append(script);
  });
}

/** Loads the script of another site once, and gives what it puts into the window under that name. */
export async function loadScript<Api>(address: string, name: string): Promise<Api> {
  const script = loaded.get(address) ?? load(address);
  loaded.set(address, script);
  await script;
  const api = (globalThis as unknown as Record<string, Api | undefined>)[name];
  if (!api) throw new Error(`${address} brought no ${name}`);
  return api;
}
