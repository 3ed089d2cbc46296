import { Failure } from "./failure";

const waitingForEach = 10;

const crowded = () =>
  new Failure(503, {
    zh: "现在登录和注册的人太多了，请过一会儿再试",
    en: "Too many people are signing in right now. Please try again in a moment.",
  });

type Place = { address: string; begin: () => void; leave: (why: Failure) => void };

/**
 * Slow work, a few at a time and in order. Whoever would wait for long is told so at once. In a full line the
 * address that holds the most places gives up its last one, so that nobody can keep all others out.
 */
export class Turns {
  #running = 0;
  #waiting: Place[] = [];
  constructor(readonly together: number) {}

  /** The place that a newcomer may take over, or a refusal when their own address holds the most. */
  #placeFor(address: string) {
    if (this.#waiting.length < this.together * waitingForEach) return undefined;
    const held = (one: string) => this.#waiting.filter((place) => place.address === one).length;
    const most = Math.max(...this.#waiting.map((place) => held(place.address)));
    if (held(address) + 1 >= most) throw crowded();
    return this.#waiting.filter((place) => held(place.address) === most).at(-1);
  }

  refuseCrowd(address: string) {
    this.#placeFor(address);
  }

  #wait(address: string) {
    const taken = this.#placeFor(address);
    this.#waiting = this.#waiting.filter((place) => place !== taken);
    taken?.leave(crowded());
    return new Promise<void>((begin, leave) => this.#waiting.push({ address, begin, leave }));
  }

  async take<Result>(address: string, work: () => Promise<Result>) {
    if (this.#running === this.together) await this.#wait(address);
    else this.#running++;
    try {
      return await work();
    } finally {
      const next = this.#waiting.shift();
      if (next) next.begin();
      else this.#running--;
    }
  }
}
