import { Failure } from "./failure";

const waitingForEach = 10;

const crowded = () =>
  new Failure(503, {
    zh: "现在登录和注册的人太多了，请过一会儿再试",
    en: "Too many people are signing in right now. Please try again in a moment.",
  });

type Place = { address: string; begin: () => void; leave: (why: Failure) => void };

/**
 * Slow work, a few at a time. Whoever would wait for long is told so at once. Nobody can keep the others out: the
 * address that holds the fewest places comes first, and in a full line the one that holds the most gives up its last.
 */
export class Turns {
  #running = 0;
  #waiting: Place[] = [];
  constructor(readonly together: number) {}

  #held = (address: string) => this.#waiting.filter((place) => place.address === address).length;
  /** Places of the addresses that hold the most, or the fewest. */
  #ofThose(pick: (...counts: number[]) => number) {
    const counts = this.#waiting.map(({ address }) => this.#held(address));
    return this.#waiting.filter((_, index) => counts[index] === pick(...counts));
  }

  /** The place that a newcomer may take over, or a refusal when their own address holds the most. */
  #placeFor(address: string) {
    if (this.#waiting.length < this.together * waitingForEach) return undefined;
    const last = this.#ofThose(Math.max).at(-1);
    if (last && this.#held(address) + 1 < this.#held(last.address)) return last;
    throw crowded();
  }

  refuseCrowd(address: string) {
    this.#placeFor(address);
  }

  #leaveLine(place: Place | undefined) {
    this.#waiting = this.#waiting.filter((other) => other !== place);
    return place;
  }

  #wait(address: string) {
    this.#leaveLine(this.#placeFor(address))?.leave(crowded());
    return new Promise<void>((begin, leave) => this.#waiting.push({ address, begin, leave }));
  }

  async take<Result>(address: string, work: () => Promise<Result>) {
    if (this.#running === this.together) await this.#wait(address);
    else this.#running++;
    try {
      return await work();
    } finally {
      const next = this.#leaveLine(this.#ofThose(Math.min)[0]);
      if (next) next.begin();
      else this.#running--;
    }
  }
}
