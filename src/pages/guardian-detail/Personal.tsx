import { Card } from "#/components/Card";
import { Leaf } from "#/components/Leaf";
import { Pictograph } from "#/components/pictographs";
import { Emphasis } from "#/components/prose/Emphasis";
import { SealPicture } from "#/components/SealPicture";
import type { GuardianNarrative } from "#/content/guardian/narrative";
import { useTranslation } from "#/locales";
import styles from "./Personal.module.css";
import { Section, SectionHead } from "./Section";

/** What the deity has to do with the reader's own chart. */
export function Personal({ narrative, isOwn }: { narrative: GuardianNarrative; isOwn: boolean }) {
  const { t } = useTranslation();
  const { tags, p1, p2, p3, pointSegments, affinity, precept } = narrative;
  const own = isOwn ? "" : "Other";
  return (
    <>
      <SectionHead title={t(`guardian.narrativeTitle${own}`)} note={t(`guardian.narrativeSub${own}`)} />
      <Leaf>
        <div className={styles.head}>
          <h3 className={styles.title}>{t("guardian.narrativeCardTitle")}</h3>
          <SealPicture name="yuan" />
        </div>
        <p className={styles.tags}>
          {tags.map(({ text, main }) => (
            <span key={text} data-main={main || undefined}>
              {text}
            </span>
          ))}
        </p>
        <div className={styles.text}>
          {[p1, p2, p3].map((runs) => (
            <p key={runs[0]?.text}>
              <Emphasis runs={runs} />
            </p>
          ))}
        </div>
        <hr />
        <p className={styles.point}>
          <i aria-hidden="true" />
          <span>
            <Emphasis runs={pointSegments} />
          </span>
        </p>
      </Leaf>

      <SectionHead title={t(`guardian.affinityTitle${own}`)} note={t(`guardian.affinitySub${own}`)} />
      <Card className={styles.affinity}>
        {affinity.map(({ badge, badgeColor, label, main, desc }) => (
          <section key={label}>
            <span className={styles.badge} style={{ background: badgeColor }} lang="zh">
              <Pictograph>{badge}</Pictograph>
            </span>
            <div>
              <h3 className={styles.label}>
                {label}
                <b>{main}</b>
              </h3>
              <p>
                <Emphasis runs={desc} />
              </p>
            </div>
          </section>
        ))}
      </Card>

      <Section title={t("guardian.preceptTitle")} note={t("guardian.preceptSub")} mark="愿">
        <div className={styles.precept}>
          <h3 className={styles.heading}>{t("guardian.preceptCardTitle")}</h3>
          <div className={styles.chips}>
            <p>
              <span className={styles.chip}>{t("guardian.preceptYi")}</span>
              {precept.yi}
            </p>
            <p>
              <span className={styles.chip} data-avoid="">
                {t("guardian.preceptJi")}
              </span>
              {precept.ji}
            </p>
          </div>
          <p>
            <Emphasis runs={precept.text} />
          </p>
          <p className={styles.close}>— {precept.close} —</p>
          <p className={styles.foot}>{precept.foot}</p>
        </div>
      </Section>
    </>
  );
}
