import { useEffect, useState } from "react";
import { useMascotLine } from "#/app/mascot";
import { later } from "#/components/later";
import { Picture } from "#/components/Picture";
import { SearchBar } from "#/components/SearchBar";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./Mascot.module.css";

const LookUpSheet = later(() => import("./lookUp/LookUpSheet"));

const frame = (name: string) => `static/images/assets/rerod/${name}.png`;

/** Stands over the edge of the leaf and waves; a tap begins a chat. */
export function MascotFigure() {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <button
      type="button"
      className={styles.figure}
      aria-label={t("home.rerodName")}
      onClick={() => page.open("pages/ai-chat/index", { type: "rerod" })}
    >
      <Picture first src={frame("01-rerod-rest")} alt="" className={styles.rest} />
      <Picture src={frame("02-rerod-wave")} alt="" className={styles.wave} />
    </button>
  );
}

const examples = [
  "home.quickSearchPlaceholder1",
  "home.quickSearchPlaceholder2",
  "home.quickSearchPlaceholder3",
  "home.quickSearchPlaceholder4",
] as const;

/** What the mascot says, and where one asks it something. */
export function MascotWords() {
  const { t } = useTranslation();
  const page = usePage();
  const [line, renew] = useMascotLine("greet");
  const [example, setExample] = useState(0);
  const [open, setOpen] = useState(false);

  useEffect(() => page.every(10_000, renew), [page, renew]);
  useEffect(
    () => (open ? undefined : page.every(6000, () => setExample((last) => (last + 1) % examples.length))),
    [page, open],
  );

  return (
    <>
      <p className={styles.name}>{t("home.rerodName")}</p>
      <p className={styles.line}>{line}</p>
      <SearchBar onClick={() => setOpen(true)}>
        {t(open ? "home.queryTitle" : (examples[example] ?? examples[0]))}
      </SearchBar>
      <LookUpSheet open={open} onClose={() => setOpen(false)} />
    </>
  );
}
