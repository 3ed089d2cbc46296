/*
 * Checks which strings in an answer are taken for a person's own words and so are spared the
 * rewriting into traditional characters. Each case passes an answer to `noticeOwnWords` and then
 * has the same sentence rewritten: own words come back unchanged, others converted. Ending the
 * session forgets what was noticed, which also keeps the cases apart, as they share one sentence.
 */
import { expect, test } from "vitest";
import type { ChatMessage } from "#/contract/chat";
import type { DriftBottle } from "#/contract/drift";
import type { Invitation } from "#/contract/friendship";
import type { InsightRecordType } from "#/contract/insight";
import type { UserUpdates } from "#/contract/user";
import { getRewriting, setCurrentLanguage } from "#/locales";
import { noticeOwnWords } from "./ownWords";
import { endSession } from "./session/session";

/**
 * The sentence needs characters that differ between the scripts, here 后 and 里, or a conversion
 * would not show.
 */
const words = "我后天在家里";

const bottle: Partial<DriftBottle> = { bottle_code: "A1", content: words };
const message: Partial<ChatMessage> = { role: "user", content: words };
const invitation: Partial<Invitation> = {
  message: words,
  counterpart: { id: 1, nickname: "阿澈", avatar: "", is_kin: false },
};

/** What people write into their profile or a tool, as it comes back. All else is chosen from a list. */
const written: Record<keyof UserUpdates | InsightRecordType, object | undefined> = {
  avatar: undefined,
  nickname: { nickname: words },
  gender: undefined,
  birthHour: undefined,
  birthDate: undefined,
  birthPlace: undefined,
  discoverable: undefined,

  bazi: undefined,
  iching: { input: { question: words } },
  liuyao: { input: { matter: words } },
  tarot: { input: { question: words } },
  compatibility: undefined,
  date_selection: { input: { event: words } },
  naming: { input: { family_name: words } },
  company_naming: { input: { industry: "finance", keywords: words } },
};

// Entries that are undefined give no case. They are listed because the `Record` type demands every
// key, so a new profile field or tool does not pass the type check until someone decides whether
// it holds free text.
test.each<[whose: string, answer: object, isOwn: boolean]>([
  ...Object.entries(written).flatMap(([name, answer]): [string, object, true][] =>
    answer ? [[`the ${name} of a user`, answer, true]] : [],
  ),
  ["a letter", { list: [{ ...bottle, is_official: false }] }, true],
  ["a letter of the app", { list: [{ ...bottle, is_official: true }] }, false],
  ["what the user said", { list: [message] }, true],
  ["what the mascot said", { list: [{ ...message, role: "assistant" }] }, false],
  ["the words of an invitation", invitation, true],
  ["a message of the backend", { message: words }, false],
])("%s is known for whose it is", async (_, answer, isOwn) => {
  await setCurrentLanguage("zh-Hant");
  noticeOwnWords(answer);
  expect(getRewriting()?.(words)).toBe(isOwn ? words : "我後天在家裡");
  endSession();
  expect(getRewriting()?.(words)).toBe("我後天在家裡");
});
