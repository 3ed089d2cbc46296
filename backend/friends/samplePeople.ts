/*
 * Supplies made-up users so that one person can try the friend features. A run of
 * `tendSamplePeople` first adds a set of samples for each birthday that has none, then accepts
 * invitations that samples have received. Samples are known by their `acquisition` text, and
 * `isSample` keeps them from counting as real users who need samples themselves. That text is
 * written in `addSample` and rebuilt in SQL in `lonely`; if the two differed, each run would add
 * the same people again.
 */
import { noBirth, saveBirth } from "#/backend/accounts/births";
import { freeInviteCode } from "#/backend/accounts/users";
import type { Service } from "#/backend/call";
import type { Database } from "#/backend/database";
import { dayAt, dayLength } from "#/backend/days";
import { throwIn } from "#/backend/drift/bottles";
import type { DriftTemplate } from "#/contract/drift";
import type { Gender } from "#/contract/user";
import { befriend, type FriendshipRow } from "./friends";

/** Accounts that nobody signed up for: their acquisition tells the birthday they were made for. */
const isSample = `acquisition LIKE '{"sample":%'`;

interface Sample {
  nickname: string;
  gender: Gender;
  /** Behind the words of the avatar. */
  color: string;
  hour: number;
  /** Born in another year than the reader. */
  isYounger?: true;
  /**
   * From the oldest to the newest; `addSample` dates them a day apart.
   */
  moments: string[];
  bottle: { template: DriftTemplate; content: string };
}

/**
 * The order matters: `tendSamplePeople` lets the last one send the invitations, which is the one
 * born in another year.
 */
const samples: Sample[] = [
  {
    nickname: "示例 Sample · 青禾",
    gender: "female",
    color: "#56704c",
    hour: 5,
    moments: [
      "给阳台的茉莉换了盆，晚上满屋子都是香的。\nRepotted the jasmine. The whole flat smells of it tonight.",
      "走路回家，多绕了两条街，就为了看晚霞。\nWalked home two streets longer than I had to, for the sunset.",
    ],
    bottle: {
      template: "heart",
      content:
        "搬来这座城市一年了，今天第一次有人在街上叫出我的名字。\nA year in this city, and today somebody called my name in the street for the first time.",
    },
  },
  {
    nickname: "示例 Sample · 小舟",
    gender: "male",
    color: "#2a3a5a",
    hour: 17,
    moments: [
      "第一次自己和面，饺子有大有小，味道是对的。\nMade dough for the first time. No two dumplings alike, but they taste right.",
      "把欠了半年的信写完了。\nFinished a letter I had owed for half a year.",
    ],
    bottle: {
      template: "ask",
      content: "你们是怎么学会一个人去吃火锅的？\nHow did you learn to go to a restaurant on your own?",
    },
  },
  {
    nickname: "示例 Sample · 明月",
    gender: "female",
    color: "#8e3a30",
    hour: 21,
    isYounger: true,
    moments: ["今天谁也没催我，我也没催自己。\nNobody hurried me today, not even I."],
    bottle: {
      template: "wish",
      content: "愿你今晚回家，灯是亮的。\nMay there be a light on when you get home tonight.",
    },
  },
];

/** Some pages show people by their avatar alone: it says what the name says. */
const avatarOf = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="100" height="100">
      <path fill="${color}" d="M0 0h100v100H0z"/>
      <g fill="#f8f0df" font-family="serif" font-weight="600" text-anchor="middle">
        <text x="50" y="50" font-size="32">示例</text>
        <text x="50" y="72" font-size="19">Sample</text>
      </g>
    </svg>`.replace(/\n\s*/g, ""),
  )}`;

/**
 * None of these is nullable, as `lonely` passes over births without a year.
 */
type Birthday = { year: number; month: number; day: number };

function addSample(db: Database, at: number, born: Birthday, sample: Sample) {
  const { nickname, gender, color, hour, isYounger, moments, bottle } = sample;
  // Has to equal the text built in `lonely` to the letter: no spaces and no leading zeros, as in
  // 1990-6-15. It holds the birthday the sample was made for, even where the sample's own year
  // differs.
  const acquisition = `{"sample":"${born.year}-${born.month}-${born.day}"}`;
  const id = db.insert(
    "INSERT INTO users (nickname, avatar, invite_code, acquisition, created_at) VALUES (?, ?, ?, ?, ?)",
    nickname,
    avatarOf(color),
    freeInviteCode(db),
    acquisition,
    at,
  );
  // Four years apart, so that those of 29 February have a sample too.
  const year = isYounger ? born.year + (born.year < 1990 ? 4 : -4) : born.year;
  // `year` stands after `...born` to replace its year. With `isYounger`, 1988 becomes 1992 and
  // 1990 becomes 1986; month and day stay.
  saveBirth(db, id, { ...noBirth, ...born, year, hour, gender }, at);
  moments.forEach((content, index) => {
    // Of two moments the first is dated two days back and the second one day, so the journal ends
    // before the account's creation time.
    const written = at - (moments.length - index) * dayLength;
    db.run(
      "INSERT INTO journal_entries (user_id, content, is_public, created_at) VALUES (?, ?, 1, ?)",
      id,
      content,
      written,
    );
  });
  throwIn({ db, at, today: dayAt(at, 480) }, id, { ...bottle, byline: nickname, showsSigns: true });
  return id;
}

/** Birthdays of people who have no samples yet. */
const lonely = `SELECT DISTINCT year, month, day FROM births JOIN users ON users.id = user_id
  WHERE births.id = (SELECT max(id) FROM births WHERE user_id = users.id)
  AND year IS NOT NULL AND deleted_at IS NULL AND NOT ${isSample}
  AND NOT EXISTS (
    SELECT 1 FROM users WHERE acquisition = '{"sample":"' || year || '-' || month || '-' || day || '"}'
  )`;
/**
 * A user can have several birth records, of which the one with the highest id counts. Samples are
 * left out, so they get no invitations from their own kind.
 */
const bornOn = `SELECT user_id FROM births JOIN users ON users.id = user_id
  WHERE births.id = (SELECT max(id) FROM births WHERE user_id = users.id)
  AND year = ? AND month = ? AND day = ? AND deleted_at IS NULL AND NOT ${isSample}`;
/**
 * `users` is the sample who was asked and `askers` whoever sent it. The `users.` before the
 * condition is needed, since both joined tables have an `acquisition` column.
 */
const unanswered = `SELECT friendships.*, askers.last_offset FROM friendships
  JOIN users ON users.id = asked_id JOIN users AS askers ON askers.id = asker_id
  WHERE accepted_at IS NULL AND friendships.created_at <= ? AND users.${isSample}`;

/**
 * Two people born on the same day as each user and one of another year, for trying the app alone. They say yes
 * to every invitation after a minute; the third, whom no page would show, asks by themselves.
 */
export function tendSamplePeople({ db, now }: Service) {
  // One time for the whole run, so invitations inserted here are not yet a minute old in the
  // second loop.
  const at = now();
  for (const born of db.all<Birthday>(lonely)) {
    // `at(-1)` picks the last sample's id; the 0 is never used as long as `samples` isn't empty.
    const kin = samples.map((sample) => addSample(db, at, born, sample)).at(-1) ?? 0;
    for (const { user_id } of db.all<{ user_id: number }>(bornOn, born.year, born.month, born.day))
      db.run(
        "INSERT INTO friendships (asker_id, asked_id, message, created_at) VALUES (?, ?, ?, ?)",
        kin,
        user_id,
        "我们同一天生日 · We share a birthday",
        at,
      );
  }
  // The day is reckoned by the asker's last known offset, or 480 if there is none, and `befriend`
  // books the experience of both on it.
  for (const row of db.all<FriendshipRow & { last_offset: number | null }>(unanswered, at - 60_000))
    befriend({ db, at, today: dayAt(at, row.last_offset ?? 480) }, row);
}

/**
 * Deletes the rows outright instead of setting `deleted_at`. The birthdays of remaining users then
 * have no samples, so another run of `tendSamplePeople` would make new ones.
 */
export const removeSamplePeople = (db: Database) => db.run(`DELETE FROM users WHERE ${isSample}`);
