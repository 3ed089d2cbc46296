/*
 * Shows the poster of a shared record, with a row of templates above it and a share button below.
 * State and actions come from usePoster: a chip calls choose, the button calls keep, and the retry
 * for an invitation without its code calls drawAgain. The button stays disabled until a poster
 * exists and no drawing is running.
 */
import { posterPalette } from "#/app/theme/posterPalette";
import { Button } from "#/components/Button";
import { Chip } from "#/components/Chip";
import { EmptyState } from "#/components/EmptyState";
import { Lacking } from "#/components/Lacking";
import { NavBar } from "#/components/NavBar";
import { useTranslation } from "#/locales";
import { posterCanvasH } from "#/share/size";
import { accentColor, posterTemplates } from "#/share/templates";
import { PosterOnWall } from "./PosterOnWall";
import { lacksCode } from "./record";
import styles from "./share.module.css";
import { usePoster } from "./usePoster";

/** The poster of whatever was shared, in the look that its owner likes best. */
export default function Share() {
  const { t } = useTranslation();
  // poster is empty until the first drawing has succeeded, so the waiting text depends on it as
  // well as on drawing: it already shows during the short delay before the first drawing begins.
  const { record, template, poster, drawing, saving, choose, drawAgain, keep } = usePoster();

  // undefined means that the record is still being looked for, null that there is none. Only null
  // brings up the empty state; until then the bar stands alone.
  if (!record)
    return (
      <>
        <NavBar title={t("navBar.titles.share")} />
        {record === null && <EmptyState mark="空" text={t("share.noData")} />}
      </>
    );
  const palette = posterPalette();
  return (
    <>
      <NavBar title={t("navBar.titles.share")} />
      <main className={styles.page}>
        <p className={styles.label}>{t("share.selectTemplate")}</p>
        <div className={styles.templates}>
          {posterTemplates[record.type].map((each) => (
            <Chip key={each.id} selected={each.id === template?.id} onClick={() => choose(each)}>
              <i className={styles.dot} style={{ background: accentColor(each, palette) }} />
              {t(each.nameKey)}
            </Chip>
          ))}
        </div>
        <PosterOnWall
          address={poster || undefined}
          height={posterCanvasH(record.type)}
          waiting={drawing || !poster ? t("share.drawing") : undefined}
        />
        <Button busy={saving} disabled={drawing || !poster} onClick={keep}>
          {t("share.shareFriend")}
        </Button>
        {lacksCode(record) && poster ? (
          <div className={styles.lacking}>
            <Lacking loads={[{ state: "failed", load: drawAgain }]} names={[t("share.qrCode")]} />
          </div>
        ) : (
          <p className={styles.tip}>{t("share.timelineTip")}</p>
        )}
      </main>
    </>
  );
}
