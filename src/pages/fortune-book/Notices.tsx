/*
 * Shows up to two notices above one action: a book gone stale and a book in another language both
 * lead to rewrite, and both are busy while it is being written.
 */
import { Notice } from "#/components/Notice";
import { StaleBirthNotice } from "#/components/StaleBirthNotice";
import { useTranslation } from "#/locales";
import type { YearBook } from "./useFortuneBook";

/** Why the book should be written anew. */
export function Notices({ yearBook: { book, isWriting, rewrite } }: { yearBook: YearBook }) {
  // The flags are compared with true, so a missing book or a missing flag shows nothing.
  const { t } = useTranslation();
  return (
    <>
      <StaleBirthNotice visible={book?.stale === true} busy={isWriting} onRegenerate={rewrite} />
      {book?.lang_mismatch === true && (
        <Notice
          mark="🌐"
          title={t("langMismatchNotice.title")}
          text={t("langMismatchNotice.desc")}
          action={t(isWriting ? "langMismatchNotice.regenerating" : "langMismatchNotice.regenerate")}
          busy={isWriting}
          onAct={rewrite}
        />
      )}
    </>
  );
}
