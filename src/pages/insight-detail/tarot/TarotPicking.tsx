import { useRef } from "react";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { CardBack } from "./CardBack";
import { Slots } from "./Slots";
import { cardsOf } from "./spreads";
import styles from "./TarotPicking.module.css";
import type { TarotPicking as Picking } from "./useTarotPicking";
import { Wheel } from "./Wheel";

/** The wheel of cards and the places they go to. Draws nothing while no picking is open. */
export function TarotPicking({ picking: { picking, ...on } }: { picking: Picking }) {
  const { t } = useTranslation();
  const wheel = useRef<HTMLDivElement>(null);
  if (!picking) return null;
  const { id, question, spread, deck, picks } = picking;
  const count = cardsOf(spread);
  return (
    <Card>
      <SectionTitle>{t("insight.tarotPickTitle", { count })}</SectionTitle>
      <p className={styles.hint}>{t("insight.tarotPickHint")}</p>
      {question && <p className={styles.question}>「{question}」</p>}
      <div className={styles.bar}>
        <i style={{ transform: `scaleX(${picks.length / count})` }} />
      </div>
      <p className={styles.hint} role="status">
        {t("insight.tarotPickProgress", { picked: picks.length, count })}
      </p>
      {deck ? <Wheel key={id} ref={wheel} picks={picks} onPick={on.toggle} /> : <Shuffling />}
      <SectionTitle>{t("insight.tarotSlotsTitle")}</SectionTitle>
      <p className={styles.hint}>{t("insight.tarotSlotHint")}</p>
      <Slots key={`slots ${id}`} count={count} picks={picks} deck={deck} wheel={wheel} onReturn={on.toggle} />
      <div className={styles.buttons}>
        <ButtonRow>
          <Button look="secondary" onClick={on.reshuffle}>
            {t("insight.tarotReshuffle")}
          </Button>
          <Button
            className={picks.length < count ? styles.early : undefined}
            busy={on.isReading}
            onClick={on.confirm}
          >
            {t(on.isReading ? "insight.submitting" : "insight.tarotStartReading")}
          </Button>
        </ButtonRow>
        <TextButton onClick={on.close}>{t("insight.tarotBackToEdit")}</TextButton>
      </div>
    </Card>
  );
}

function Shuffling() {
  const { t } = useTranslation();
  return (
    <div className={styles.shuffling}>
      <div className={styles.pile} aria-hidden="true">
        {[-14, 0, 14].map((turn) => (
          <span key={turn} style={{ transform: `rotate(${turn}deg)` }}>
            <CardBack />
          </span>
        ))}
      </div>
      <p role="status">{t("insight.tarotShuffling")}</p>
    </div>
  );
}
