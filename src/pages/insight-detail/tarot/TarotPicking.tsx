/*
 * Shows an open picking: the wheel, the places of the spread and the buttons, with the picks
 * themselves kept by useTarotPicking. Picking and giving back both go through on.toggle. The one
 * state held here is the flight, measured between wheel and place and passed to Slots for the card
 * that lands. Until there is a deck, the wheel is undealt and Shuffling is shown.
 */
import { useRef, useState } from "react";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Progress } from "#/components/Progress";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { useOpened, usePage } from "#/platform/page";
import { type Flight, flightOf } from "./Arriving";
import { CardBack } from "./CardBack";
import { Slots } from "./Slots";
import { cardsOf } from "./spreads";
import styles from "./TarotPicking.module.css";
import type { TarotPicking as Picking } from "./useTarotPicking";
import { Wheel } from "./Wheel";

/**
 * Names the card and is also what the page scrolls to, so both must use this one value.
 */
const cardId = "tarot-picking";

/** Draws nothing while no picking is open. */
export const TarotPicking = ({ picking: { picking, ...on } }: { picking: Picking }) =>
  picking && <Table {...picking} on={on} />;

/**
 * The fields of an open picking, with the rest of what the hook returns under on: isReading as
 * well as the actions.
 */
type TableProps = NonNullable<Picking["picking"]> & { on: Omit<Picking, "picking"> };

/** The wheel of cards and the places they go to. */
function Table({ id, question, spread, deck, picks, on }: TableProps) {
  const { t } = useTranslation();
  const page = usePage();
  const wheel = useRef<HTMLDivElement>(null);
  const slots = useRef<HTMLOListElement>(null);
  const [flight, setFlight] = useState<Flight>();
  const count = cardsOf(spread);
  // Where the form stood, its button was in view.
  useOpened(() => page.scrollTo(cardId, { offset: 16, duration: 300 }));

  // Before the toggle, picks.length is the index of the next free place. When all are taken there
  // is no such child, and flightOf returns no flight.
  function pick(position: number) {
    // Measured before anything is drawn anew: afterwards it would cost a whole layout.
    setFlight(flightOf(position, wheel.current, slots.current?.children[picks.length]?.firstElementChild));
    on.toggle(position);
  }
  function giveBack(position: number) {
    // Cards behind the one given back move up and are mounted anew. With the old flight still set,
    // the card picked last would fly in from the wheel a second time.
    setFlight(undefined);
    on.toggle(position);
  }

  // Slots is keyed by id, so a new id discards its elements and the flights they keep. With too
  // few picks the start button only looks different: it can still be pressed, and on.confirm
  // answers.
  return (
    <Card id={cardId}>
      <SectionTitle>{t("insight.tarotPickTitle", { count })}</SectionTitle>
      <p className={styles.hint}>{t("insight.tarotPickHint")}</p>
      {question && <p className={styles.question}>{t("insight.allusionQuote", { quote: question })}</p>}
      <Progress done={picks.length / count} className={styles.bar} />
      <p className={styles.hint} role="status">
        {t("insight.tarotPickProgress", { picked: picks.length, count })}
      </p>
      <div className={styles.stage}>
        <Wheel ref={wheel} dealt={deck !== undefined} picks={picks} onPick={pick} />
        {!deck && <Shuffling />}
      </div>
      <SectionTitle>{t("insight.tarotSlotsTitle")}</SectionTitle>
      <p className={styles.hint}>{t("insight.tarotSlotHint")}</p>
      <Slots
        key={id}
        ref={slots}
        count={count}
        picks={picks}
        deck={deck}
        flight={flight}
        onReturn={giveBack}
      />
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

/**
 * The turns double as keys, so they must differ. The pile is hidden from screen readers, and the
 * text below announces the shuffling.
 */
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
