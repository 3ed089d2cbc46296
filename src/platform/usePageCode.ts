import { useCallback, useEffect, useState } from "react";
import { loading } from "./feedback";
import { loadPageCode, PageCodeError, pageCode } from "./pageCode";
import type { Route } from "./routes";
import { restart } from "./stack";

/** The component of a page that is in view before its code is here: after a reload or the browser's Back. */
export function usePageCode(route: Route) {
  const [Body, setBody] = useState(() => pageCode(route));
  const [failed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    const done = loading("", { mask: false });
    try {
      const code = await loadPageCode(route);
      setBody(() => code);
    } catch (error) {
      if (!(error instanceof PageCodeError && error.needsRestart && restart())) setFailed(true);
    } finally {
      done();
    }
  }, [route]);

  useEffect(() => {
    if (!Body) load();
  }, [Body, load]);

  return { Body, failed, load };
}
