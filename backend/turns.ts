import { Failure } from "./failure";

const waitingForEach = 10;

/** Slow work, a few at a time and in order. Whoever would wait for long is told so at once. */
export class Turns {
  #running = 0;
  #waiting: (() => void)[] = [];
  constructor(readonly together: number) {}

  refuseCrowd() {
    if (this.#waiting.length < this.together * waitingForEach) return;
    throw new Failure(503, {
      zh: "现在登录和注册的人太多了，请过一会儿再试",
      en: "Too many people are signing in right now. Please try again in a moment.",
    });
  }

  async take<Result>(work: () => Promise<Result>) {
    this.refuseCrowd();
    if (this.#running === this.together) await new Promise<void>((next) => this.#waiting.push(next));
    else this.#running++;
    try {
      return await work();
    } finally {
      const next = this.#waiting.shift();
      if (next) next();
      else this.#running--;
    }
  }
}
