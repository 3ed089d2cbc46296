import type { BilingualText } from "#/contract/common";
import type { Visit } from "./call";
import { dayAt } from "./days";
import { Failure } from "./failure";

/** What accounts may keep without end, and how much of it in one day: more than anybody does by living. */
const dailyLimits: Record<"diary" | "reading" | "chat" | "share", { most: number; words: BilingualText }> = {
  diary: {
    most: 200,
    words: {
      zh: "今天的日记写得够多了，明天再写吧",
      en: "That's a lot of diary for one day. Please go on tomorrow.",
    },
  },
  reading: {
    most: 300,
    words: {
      zh: "今天问得够多了，明天再来吧",
      en: "That's a lot of questions for one day. Please come back tomorrow.",
    },
  },
  chat: {
    most: 2000,
    words: { zh: "今天聊了好多，歇一歇，明天接着聊", en: "We've talked a lot today. Let's go on tomorrow." },
  },
  share: {
    most: 200,
    words: {
      zh: "今天分享得够多了，明天再来吧",
      en: "That's a lot of sharing for one day. Please come back tomorrow.",
    },
  },
};

/** The disk is everybody's: counts one more, or refuses whoever fills it. */
export function refuseFlood({ db, at }: Visit, userId: number, kind: keyof typeof dailyLimits) {
  // By the server's day: that of the caller is whatever they say.
  const found = db.get<{ count: number }>(
    `INSERT INTO daily_counts (user_id, kind, day, count) VALUES (?, ?, ?, 1)
     ON CONFLICT DO UPDATE SET count = iif(day = excluded.day, count + 1, 1), day = excluded.day
     RETURNING count`,
    userId,
    kind,
    dayAt(at, 0),
  );
  const { most, words } = dailyLimits[kind];
  if (found && found.count > most) throw new Failure(429, words);
}
