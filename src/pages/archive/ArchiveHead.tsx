import { Leaf } from "#/components/Leaf";
import type { ChartArchive } from "#/contract/chart";
import { useTranslation } from "#/locales";
import styles from "./ArchiveHead.module.css";
import { shelfOf } from "./rules";

/** Seal and size of the file. */
export function ArchiveHead({ record }: { record: ChartArchive }) {
  const { t } = useTranslation();
  const { insight_total = 0, divination_total = 0, archive_total = 0 } = record.stats ?? {};
  const counters = [
    [shelfOf(record.fate_books).volumes, t("archive.statUnitVolume"), t("archive.statFateBooks")],
    [insight_total, t("archive.statUnitRecord"), t("archive.statInsights")],
    [divination_total, t("archive.statUnitStick"), t("archive.statDivinations")],
  ] as const;
  const seal = archive_total ? t("archive.sealTitle") : t("archive.sealEmpty");
  return (
    <Leaf>
      <div className={styles.top}>
        <div>
          <p className={styles.title}>{t("archive.title")}</p>
          <p className={styles.subtitle}>{t("archive.subtitle")}</p>
          <p className={styles.saved}>{t("archive.sealSavedCount", { count: archive_total })}</p>
        </div>
        <span className={styles.seal} data-empty={!archive_total || undefined} aria-hidden="true">
          {[...seal].slice(0, 4).map((char, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a seal never changes its order
            <i key={at}>{char}</i>
          ))}
        </span>
      </div>
      <ul className={styles.counters}>
        {counters.map(([count, unit, label]) => (
          <li key={label}>
            <span>
              <b>{count}</b> {unit}
            </span>
            {label}
          </li>
        ))}
      </ul>
    </Leaf>
  );
}
