import { type BirthRecord, birthOf, chartBirth, needsBirth } from "#/backend/accounts/births";
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import type { Database } from "#/backend/database";
import { Failure } from "#/backend/failure";
import type { Log } from "#/backend/log";
import type { EditionTier } from "#/contract/collectorsEdition";
import type { Lang } from "#/contract/common";
import { seedHash } from "#/lore/seeds";

export type ReportKind = "fate" | "edition" | "fortune" | "fusion";

/** Everybody has one report of a kind, and one fortune book a year; all others are of the year 0. */
export type ReportKey = { user_id: number; kind: ReportKind; year: number };
export type Order = ReportKey & { lang: Lang; tier: EditionTier | "" };

/** What a writer knows of the person. All of it, and nothing else, decides the text. */
export type Subject = Order & { nickname: string; birth: BirthRecord; chart: NatalChart; at: number };

/**
 * Answers what readers see one after the other while it is being written; the last is the whole report.
 * Mostly that is all there is. Who has a report of the same tier sees only the last.
 */
export type Writer = (subject: Subject) => readonly [object, ...object[]];
export type Writers = Record<ReportKind, Writer>;
/** Which writing of its texts each kind is in. */
export type Writings = Record<ReportKind, number>;

export type Report<Text> = Order & {
  id: number;
  text: Text;
  /** What it was written from. */
  birth: BirthRecord;
  /** When the first one of this kind was written. */
  created_at: number;
  written_at: number;
  /** The birth data have changed since. */
  isStale: boolean;
};

type Row = Order & {
  id: number;
  birth: string;
  text: string;
  writing: number;
  created_at: number;
  written_at: number;
};

type Workplace = {
  db: Database;
  now: () => number;
  log: Log;
  writers: Partial<Writers>;
  writings: Writings;
  /** How long one report takes, in ms. */
  pace: { least: number; most: number };
  /** Tests can have the next one fail. */
  mustFail?: () => boolean;
};

export const notDone = () =>
  new Failure(503, {
    zh: "这份报告没有写成，请稍后再试",
    en: "This report could not be finished. Please try again later.",
  });

const isSameBirth = (one: BirthRecord, other: BirthRecord) =>
  (["year", "month", "day", "hour", "gender", "longitude", "latitude", "time_zone"] as const).every(
    (field) => one[field] === other[field],
  );

/** A command that only looks something up must not stay for it. */
const wait = (ms: number) => new Promise<void>((done) => void setTimeout(done, ms).unref());

const tiers: readonly Order["tier"][] = ["", "teaser", "standard", "full"];
export const isLarger = (tier: Order["tier"], other: Order["tier"]) =>
  tiers.indexOf(tier) > tiers.indexOf(other);

const keyText = ({ user_id, kind, year }: ReportKey) => `${user_id} ${kind} ${year}`;

/** Writes reports, one job for each, and goes on after a restart with those that were under way. */
export class ReportDesk {
  #place: Workplace;
  #running = new Map<string, Promise<void>>();
  #isClosed = false;

  constructor(place: Workplace) {
    this.#place = place;
    const left = place.db.all<Order>(
      "SELECT user_id, kind, year, lang, tier FROM report_jobs WHERE state = 'generating'",
    );
    for (const order of left) this.#begin(order).catch(() => {});
  }

  read<Text>(key: ReportKey): Report<Text> | undefined {
    const found = this.#find(key);
    if (!found) return undefined;
    const row = this.#renewed(found);
    const birth = JSON.parse(row.birth);
    return {
      ...row,
      birth,
      text: JSON.parse(row.text),
      isStale: !isSameBirth(birth, birthOf(this.#place.db, key.user_id)),
    };
  }

  #find({ user_id, kind, year }: ReportKey) {
    return this.#place.db.get<Row>(
      "SELECT * FROM reports WHERE user_id = ? AND kind = ? AND year = ?",
      user_id,
      kind,
      year,
    );
  }

  /** One of an old writing is written anew at once, so that nobody waits. Where that fails, it stays. */
  #renewed(row: Row): Row {
    const { user_id, kind, year, lang, tier, writing } = row;
    const order = { user_id, kind, year, lang, tier };
    if (writing >= this.#place.writings[kind] || this.state(order)?.state === "generating") return row;
    try {
      const { subject, write } = this.#begun(order);
      this.#store(subject, write(subject).at(-1) as object);
      return this.#find(order) ?? row;
    } catch (error) {
      this.#logFailure(order, error);
      return row;
    }
  }

  /** Nothing when no job has ever begun, or the last one ended well. */
  state({ user_id, kind, year }: ReportKey) {
    return this.#place.db.get<{ state: "generating" | "failed"; lang: Lang; tier: Order["tier"] }>(
      "SELECT state, lang, tier FROM report_jobs WHERE user_id = ? AND kind = ? AND year = ?",
      user_id,
      kind,
      year,
    );
  }

  /**
   * Settles when the report is written. Whoever asks for one that is being written waits for the same; a
   * larger tier is written right after the smaller one.
   */
  write(order: Order): Promise<void> {
    const { db, now } = this.#place;
    const { user_id, kind, year, lang, tier } = order;
    const running = this.#running.get(keyText(order));
    if (running && !isLarger(tier, this.state(order)?.tier ?? "full")) return running;
    if (!chartBirth(birthOf(db, user_id))) needsBirth();
    db.run(
      `INSERT INTO report_jobs (user_id, kind, year, lang, tier, state, started_at)
       VALUES (?, ?, ?, ?, ?, 'generating', ?)
       ON CONFLICT DO UPDATE SET lang = excluded.lang, tier = excluded.tier, state = 'generating',
       started_at = excluded.started_at`,
      user_id,
      kind,
      year,
      lang,
      tier,
      now(),
    );
    return running ?? this.#begin(order);
  }

  #begin(order: Order) {
    const key = keyText(order);
    const work = this.#work(order).finally(() => this.#running.delete(key));
    this.#running.set(key, work);
    return work;
  }

  async #work(order: Order) {
    try {
      // The row says what is still wanted.
      let left: Pick<Order, "lang" | "tier"> | undefined = order;
      while (left && !this.#isClosed) {
        await this.#writeOne({ ...order, lang: left.lang, tier: left.tier });
        left = this.#isClosed ? undefined : this.state(order);
      }
    } catch (error) {
      if (this.#isClosed) return;
      this.#logFailure(order, error);
      this.#end(order, "failed");
      throw notDone();
    }
  }

  #logFailure(order: Order, error: unknown) {
    const reason = error instanceof Error ? error.stack : error;
    this.#place.log(`Report ${keyText(order)} failed: ${reason}`);
  }

  async #writeOne(order: Order) {
    const { pace, mustFail } = this.#place;
    const { subject, write } = this.#begun(order);
    const written = write(subject);
    const stages = this.read(order)?.tier === order.tier ? written.slice(-1) : written;
    const time = pace.least + (seedHash(keyText(order)) % (pace.most - pace.least + 1));
    for (const [at, text] of stages.entries()) {
      if (at > 0 || stages.length === 1) await wait(time / Math.max(1, stages.length - 1));
      if (this.#isClosed) return;
      if (mustFail?.()) throw new Error("Asked to fail");
      this.#keep(subject, text, at === stages.length - 1);
    }
  }

  /** The person as of now, and who writes about them. */
  #begun(order: Order): { subject: Subject; write: Writer } {
    const { db, now, writers } = this.#place;
    const person = db.get<{ nickname: string }>("SELECT nickname FROM users WHERE id = ?", order.user_id);
    const birth = birthOf(db, order.user_id);
    const known = chartBirth(birth);
    const write = writers[order.kind];
    if (!person || !known || !write) throw new Error(`Nobody writes ${order.kind}`);
    return { subject: { ...order, ...person, birth, chart: natalChart(known), at: now() }, write };
  }

  #keep(subject: Subject, text: object, isWhole: boolean) {
    const { user_id, kind, year, tier } = subject;
    this.#place.db.transaction(() => {
      const wanted = this.state({ user_id, kind, year });
      // An account deleted meanwhile wants nothing written any more.
      if (!wanted) return;
      this.#store(subject, text);
      if (isWhole && wanted.tier === tier) this.#end({ user_id, kind, year });
    });
  }

  #store({ user_id, kind, year, lang, tier, birth }: Subject, text: object) {
    const { db, now, writings } = this.#place;
    db.run(
      `INSERT INTO reports (user_id, kind, year, lang, tier, birth, text, writing, created_at, written_at)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (user_id, kind, year) DO UPDATE SET lang = excluded.lang, tier = excluded.tier,
       birth = excluded.birth, text = excluded.text, writing = excluded.writing,
       written_at = excluded.written_at`,
      user_id,
      kind,
      year,
      lang,
      tier,
      JSON.stringify(birth),
      JSON.stringify(text),
      writings[kind],
      now(),
      now(),
    );
  }

  #end({ user_id, kind, year }: ReportKey, state?: "failed") {
    const { db } = this.#place;
    const which = "WHERE user_id = ? AND kind = ? AND year = ?";
    if (state) db.run(`UPDATE report_jobs SET state = ? ${which}`, state, user_id, kind, year);
    else db.run(`DELETE FROM report_jobs ${which}`, user_id, kind, year);
  }

  close() {
    this.#isClosed = true;
  }
}
