import { useRef, useState } from "react";
import type { HexagramLine } from "#/contract/insight";
import { reducedMotion } from "#/platform/device";
import { useClosed } from "#/platform/page";
import { after } from "#/platform/timers";

const coinsMs = 1100;
const pauseMs = 500;

interface Cast {
  /** None as long as the answer is awaited. */
  lines: HexagramLine[];
  /** How many times the coins have been thrown, and how many of these lines are written down. */
  thrown: number;
  written: number;
}

export type CoinCast = ReturnType<typeof useCoinCast>;

/** Three coins tumble until the lines are known, then they are thrown once for each line. */
export function useCoinCast() {
  const [cast, setCast] = useState<Cast>();
  const finish = useRef<() => void>(undefined);
  const skipped = useRef(false);

  function end() {
    finish.current?.();
    setCast(undefined);
  }
  useClosed(end);

  return {
    isCasting: cast !== undefined,
    cast,

    begin() {
      finish.current?.();
      skipped.current = false;
      setCast({ lines: [], thrown: 0, written: 0 });
    },

    /** Settles when the last line is written down, or earlier when the cast is skipped or ended. */
    play(lines: HexagramLine[]) {
      finish.current?.();
      if (skipped.current || reducedMotion()) end();
      else
        return new Promise<void>((done) => {
          let stop = () => {};
          finish.current = () => {
            finish.current = undefined;
            stop();
            done();
          };
          const toss = (thrown: number) => {
            if (thrown > lines.length) return end();
            setCast({ lines, thrown, written: thrown - 1 });
            stop = after(coinsMs, () => {
              setCast({ lines, thrown, written: thrown });
              stop = after(pauseMs, () => toss(thrown + 1));
            });
          };
          toss(1);
        });
      return Promise.resolve();
    },

    /** Before the answer has come, it will be shown without a throw. */
    skip() {
      skipped.current = true;
      if (finish.current) end();
    },

    end,
  };
}
