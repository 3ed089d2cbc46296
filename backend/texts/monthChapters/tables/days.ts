/*
 * Holds the wording for choosing good days in a month: which occasions there are, which almanac
 * entries speak for each, who is told of them, and the sentences for best days and breaking days.
 * Events are tied to age groups by their key. The sentences are templates whose placeholders stand
 * for days or counts.
 */
import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";
import type { AgeGroup } from "#/backend/texts/readers";

type TimingEvent = {
  key: string;
  label: Pair;
  /**
   * No entry is listed under two events, so one entry counts toward a single event; a day with
   * several entries can still serve several. 嫁娶 counts toward meeting people, though neither label
   * nor sentence speaks of a wedding.
   */
  doings: readonly Doing[];
  /** Which of the best days to take for it. */
  use: Pair;
};

/** What a day can be good for, and which entries of the almanac count toward it. */
export const timingEvents: readonly TimingEvent[] = [
  {
    key: "talk",
    label: ["谈事 · 签约", "Talks and contracts"],
    doings: ["交易", "立券", "订盟"],
    use: ["要谈事、签字，挑{picks}。", "For talks and signatures, take {picks}."],
  },
  {
    key: "start",
    label: ["开头 · 上手", "New starts"],
    doings: ["开市", "上任", "求职"],
    use: ["新的事要开头，放在{picks}。", "If you have something new to start, do it on {picks}."],
  },
  {
    key: "study",
    label: ["学习 · 考试", "Study and exams"],
    doings: ["入学"],
    use: ["报名、考试、上新课，{picks}合适。", "Sign up for lessons, or take an exam, on {picks}."],
  },
  {
    key: "meet",
    label: ["见人 · 和好", "Meeting and making up"],
    doings: ["会友", "嫁娶"],
    use: ["想见谁，约在{picks}。", "If there's somebody you'd like to see, suggest {picks}."],
  },
  {
    key: "travel",
    label: ["出门 · 远行", "Going out and far"],
    doings: ["出行"],
    use: ["出远门，定在{picks}动身。", "For a trip, leave on {picks}."],
  },
  {
    key: "home",
    label: ["安家 · 收拾", "Home and moving"],
    doings: ["移徙", "入宅", "安床", "修造", "扫舍"],
    use: ["搬东西、修东西、大扫除，留给{picks}。", "Moving, repairs and cleaning go well on {picks}."],
  },
];

/**
 * These are plain strings, so the compiler won't notice a misspelt key or one that timingEvents no
 * longer has. Child and teen share this one list.
 */
const ofYoung = ["study", "meet", "travel"];
/** Which of them readers are told of. */
export const eventsFor: Record<AgeGroup, readonly string[]> = {
  child: ofYoung,
  teen: ofYoung,
  grown: timingEvents.map(({ key }) => key),
  old: ["meet", "travel", "home"],
};

/** By how many days suit somebody best. */
export const bestDays = {
  many: ["{month}月有{n}天最合你：{days}。", "{n} days suit you best: {days}."],
  one: ["{month}月最合你的是{days}这一天。", "One day suits you best this month: {days}."],
  over: ["已经过了，下个月再挑。", "None is still ahead; look again next month."],
  none: [
    "{month}月没有特别合你的日子，按你自己的方便来定。",
    "No day stands out for you this month, so choose whichever is convenient.",
  ],
} satisfies Record<string, Pair>;

/**
 * The young wording has no separate singular, as its sentence fits one day or several. It also
 * leaves out signing and new beginnings, and speaks of the school bag instead.
 */
export const breakDays = {
  many: [
    "{days}在老历书上标着“破”，就是拆开。旧东西放到那几天清，新的事别在那几天开头。",
    "The almanac calls {days} “breaking” days. Use them to clear out what's old, and begin new things on another day.",
  ],
  one: [
    "{days}在老历书上标着“破”，意思是拆开：清掉旧东西正好，签字改天。",
    "The old almanac marks {days} as “breaking”: good for clearing things out, and not for signing anything.",
  ],
  young: [
    "{days}在老历书上叫“破”，适合整理书包，把用完的本子收走。",
    "The old almanac calls {days} “breaking”: a time to tidy your school bag and clear out the full notebooks.",
  ],
} satisfies Record<string, Pair>;
