import { useEffect, useRef, useState } from "react";
import { almanacApi } from "#/app/api/almanac";
import { useTranslation } from "#/locales";
import { getCurrentJieqi, getNextJieqiName, isValidJieqiName, type SolarTermName } from "#/lore/solarTerms";
import { log } from "#/platform/log";
import { useOpened, usePage } from "#/platform/page";

const outMs = 200;
const inMs = 250;

/** The term on the page, and how its leaf is turned over to the next one. */
export function useTerm() {
  const { t } = useTranslation();
  const page = usePage<"pages/jieqi-detail/index">();
  const asked = page.values.name ?? "";
  const [name, setName] = useState<SolarTermName>(isValidJieqiName(asked) ? asked : getCurrentJieqi().zh);
  const [phase, setPhase] = useState<"idle" | "out" | "in">("idle");
  const isTurning = useRef(false);
  const title = t("navBar.titles.jieqi");
  useEffect(() => page.setTitle(title), [page, title]);

  // The almanac knows the hour in which a term begins.
  useOpened(() => {
    if (isValidJieqiName(asked)) return;
    almanacApi
      .today()
      .then(({ jieqi }) => {
        if (!page.isClosed() && jieqi && isValidJieqiName(jieqi))
          setName((shown) => (shown === getCurrentJieqi().zh ? jieqi : shown));
      })
      .catch((error) => log.warn("[jieqi] no almanac", error));
  });

  const next = getNextJieqiName(name);
  function goNext() {
    if (isTurning.current) return;
    isTurning.current = true;
    setPhase("out");
    page.after(outMs, () => {
      setName(next);
      page.scrollTo(0);
      setPhase("in");
      page.after(inMs, () => {
        setPhase("idle");
        isTurning.current = false;
      });
    });
  }
  return { name, next, phase, goNext };
}
