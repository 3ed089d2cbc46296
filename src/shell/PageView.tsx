/*
 * Draws one open page: a frame, the page's body inside it and the pull-down sign beside it. The
 * body reads its page from the context, and a fault in it ends at the guard, so the frame and the
 * sign stay.
 */
import { type CSSProperties, memo, useCallback, useState } from "react";
import type { Motion, OpenPage } from "#/platform/openPages";
import { createPage, PageContext } from "#/platform/page";
import type { Route } from "#/platform/routes";
import { usePageCode } from "#/platform/usePageCode";
import styles from "./Frame.module.css";
import { PageFailure, PageGuard } from "./PageFailure";
import { PullDown } from "./PullDown";
import { routes } from "./routes";

interface Props {
  own: OpenPage;
  /** Still in view, but no longer on top. */
  leaving: boolean;
  motion: Motion;
}

export function PageView({ own, leaving, motion }: Props) {
  // Made once for each view, since a new object at each draw would draw all readers of the context
  // anew.
  const [context] = useState(() => ({ page: createPage(own), own }));
  const keepElement = useCallback(
    (element: HTMLDivElement | null) => {
      // React also passes null when the element goes; own then keeps the last one. Refs are set
      // before effects run, so PullDown's effect finds the element here.
      if (element) own.element = element;
    },
    [own],
  );
  const { route } = own.entry;
  const paper = { "--paper": routes[route].background } as CSSProperties;
  return (
    <div className={styles.view} data-motion={motion} data-leaving={leaving || undefined}>
      <div
        className={styles.page}
        ref={keepElement}
        style={paper}
        data-route={route}
        data-tab={own.tab || undefined}
      >
        <PageContext value={context}>
          <PageGuard>
            <PageBody route={route} />
          </PageGuard>
        </PageContext>
      </div>
      <PullDown own={own} />
    </div>
  );
}

// Its own component, so that a change of page draws no other page anew.
const PageBody = memo(({ route }: { route: Route }) => {
  const { Body, failed, load } = usePageCode(route);
  // While the code is still loading there is neither a body nor a failure, and nothing is drawn.
  if (Body) return <Body />;
  return failed ? <PageFailure text="common.networkError" retry={load} /> : null;
});
