import type { Stop } from "#/platform/timers";

/** A Latin word with what stands right behind it, an emoji of several signs, or one character. */
const unit =
  /[!-~\u00C0-\u024F‘’“”]{1,24} ?|\p{Extended_Pictographic}(?:\uFE0F|\p{EMod}|\u200D\p{Extended_Pictographic})*|./suy;

const pauseAfter = /[，。！？；…—\n]$/;

/** What is shown next: more at a time the further the writing lies behind. */
function nextPiece(text: string, shown: number) {
  const backlog = text.length - shown;
  const step = backlog > 200 ? 3 : backlog > 100 ? 2 : 1;
  let end = shown;
  while (end < text.length && end - shown < step) {
    unit.lastIndex = end;
    end += unit.exec(text)?.[0].length ?? 1;
  }
  // The other half of the character is still on its way.
  if (end === text.length && /[\uD800-\uDBFF]$/.test(text)) end--;
  return text.slice(shown, end);
}

interface Paper {
  every(fn: () => void): Stop;
  show(text: string): void;
}

/** Writes out at a measured pace what comes in gushes. */
export function typewriter({ every, show }: Paper) {
  let text = "";
  let shown = 0;
  let rests = false;
  let written: (() => void) | undefined;
  let timer: Stop | undefined;

  function stop() {
    timer?.();
    timer = undefined;
  }
  function tick() {
    if (rests) {
      rests = false;
      return;
    }
    const piece = nextPiece(text, shown);
    if (piece) {
      shown += piece.length;
      rests = pauseAfter.test(piece);
      show(text.slice(0, shown));
    }
    if (shown < text.length && piece) return;
    stop();
    written?.();
  }
  function start() {
    if (timer) return;
    timer = every(tick);
    tick();
  }

  return {
    add(piece: string) {
      text += piece;
      if (piece) start();
    },
    /** Nothing more comes; `then` is called once all of it is shown. */
    end(then: () => void) {
      written = then;
      if (!timer) then();
    },
    stop,
  };
}
