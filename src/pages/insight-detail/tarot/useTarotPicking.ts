import { useRef, useState } from "react";
import { insightApi } from "#/app/api/insight";
import { toastFailure } from "#/app/toastFailure";
import { useSend } from "#/app/useSend";
import type { InsightReading, Subject, TarotDeck, TarotOutput, TarotSpread } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { useNewestOnly } from "#/platform/busy";
import { reducedMotion } from "#/platform/device";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { wait } from "#/platform/timers";
import { cardsOf } from "./spreads";

const shuffleMs = 900;

interface Asked {
  question: string;
  spread: TarotSpread;
}

interface Picking extends Asked {
  /** Another one for each shuffled deck. */
  id: number;
  subject: Subject;
  /** Missing while it is being shuffled. */
  deck?: TarotDeck;
  /** Positions on the wheel, in the order of the places they fill. */
  picks: number[];
}

interface Options {
  /** The picking has closed by then, perhaps long ago by the user. Some questions are read without a card. */
  onReading(reading: InsightReading<TarotOutput>, asked: Asked): void;
}

export type TarotPicking = ReturnType<typeof useTarotPicking>;

/** From the shuffled deck to the reading of the cards that were picked from it. */
export function useTarotPicking({ onReading }: Options) {
  const { t } = useTranslation();
  const page = usePage();
  const [picking, setPicking] = useState<Picking>();
  const [send, isReading] = useSend();
  const begin = useNewestOnly();
  const lastDeck = useRef<Promise<unknown>>(Promise.resolve());

  function close() {
    begin();
    setPicking(undefined);
  }

  // The reading is of the deck that the backend dealt last: two requests under way could arrive in either order.
  function dealDeck({ question, spread }: Asked, isWanted: () => boolean) {
    const dealt = lastDeck.current.then(() =>
      isWanted() ? insightApi.tarotDeckPreview({ question, spread }) : undefined,
    );
    lastDeck.current = dealt.catch(() => {});
    return dealt;
  }

  async function shuffle({ question, spread, subject }: Asked & { subject: Subject }) {
    const asked = { question, spread };
    const isNewest = begin();
    setPicking((last) => ({ ...asked, subject, id: (last?.id ?? 0) + 1, picks: [] }));
    const shuffled = wait(reducedMotion() ? 0 : shuffleMs);
    try {
      const deck = await dealDeck(asked, isNewest);
      if (deck && "interpretation" in deck) {
        if (!isNewest() || page.isClosed()) return;
        close();
        return onReading(deck, asked);
      }
      await shuffled;
      if (isNewest()) setPicking((now) => now && { ...now, deck });
    } catch (error) {
      if (!isNewest() || page.isClosed()) return;
      close();
      toastFailure(error, t("insight.loadFailed"));
    }
  }

  const change = (picks: number[]) => setPicking((now) => now && { ...now, picks });

  return {
    isOpen: picking !== undefined,
    /** Also after the picking has been closed: no second one may begin until the answer is there. */
    isReading,
    picking,
    close,

    /** `subject` is empty when the question is the user's own. */
    open(question: string, spread: TarotSpread, subject: Subject = {}) {
      if (!isReading) void shuffle({ question, spread, subject });
    },

    reshuffle() {
      if (picking && !isReading) void shuffle(picking);
    },

    /** Takes a card from the wheel, or gives it back. */
    toggle(position: number) {
      if (!picking?.deck || isReading) return;
      const { picks, spread } = picking;
      const count = cardsOf(spread);
      if (picks.includes(position)) change(picks.filter((pick) => pick !== position));
      else if (picks.length < count) change([...picks, position]);
      else toast(t("insight.tarotPickFull", { count }));
    },

    async confirm() {
      if (!picking || isReading) return;
      const { question, spread, subject, picks } = picking;
      const missing = cardsOf(spread) - picks.length;
      if (missing > 0) return toast(t("insight.tarotPickMore", { count: missing }));
      const sent = await send(
        () => insightApi.tarot({ question, spread, picked_positions: picks, ...subject }),
        { failed: t("insight.loadFailed") },
      );
      if (!sent || page.isClosed()) return;
      close();
      onReading(sent.answer, { question, spread });
    },
  };
}
