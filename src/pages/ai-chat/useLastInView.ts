import { useEffect, useState } from "react";
import { usePage } from "#/platform/page";
import styles from "./aiChat.module.css";
import type { Chat } from "./useChat";

/** What was said last stays in view, unless the reader has scrolled up to earlier words. */
export function useLastInView({ messages, typing }: Pick<Chat, "messages" | "typing">) {
  const page = usePage();
  const [end] = useState({ top: 0, isFollowed: true, read: 0 });
  useEffect(
    () =>
      page.onScroll((top) => {
        end.isFollowed = top > end.top - 40;
      }),
    [page, end],
  );
  useEffect(() => {
    const last = messages.at(-1);
    const isOwn = last?.role === "user";
    // One's own words bring the reader back to the end.
    if (!end.isFollowed && !(isOwn && typing === "")) return;
    page.scrollTo(Number.MAX_SAFE_INTEGER);
    // An answer that has come all at once is read from its beginning.
    const top = page.boxes(styles.message ?? "").at(-1)?.top ?? 0;
    const isNew = !isOwn && typing === null && end.read < (last?.content.length ?? 0) / 2;
    if (isNew && top < 0) page.scrollTo(page.scrollTop() + top);
    end.top = page.scrollTop();
    end.read = typing?.length ?? end.read;
  }, [page, end, messages, typing]);
}
