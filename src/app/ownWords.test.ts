import { expect, test } from "vitest";
import type { ChatMessage } from "#/contract/chat";
import type { DriftBottle } from "#/contract/drift";
import type { Invitation } from "#/contract/friendship";
import type { UserProfile, UserUpdates } from "#/contract/user";
import { getRewriting, setCurrentLanguage } from "#/locales";
import { noticeOwnWords } from "./ownWords";
import { endSession } from "./session/session";

const words = "我后天在家里";

const bottle: Partial<DriftBottle> = { bottle_code: "A1", content: words };
const message: Partial<ChatMessage> = { role: "user", content: words };
const invitation: Partial<Invitation> = {
  message: words,
  counterpart: { id: 1, nickname: "阿澈", avatar: "", is_kin: false },
};

/** Where the profile holds words that its owner has written. All the others are chosen from a list. */
const written: Record<keyof UserUpdates, keyof UserProfile | undefined> = {
  avatar: undefined,
  nickname: "nickname",
  gender: undefined,
  birthHour: undefined,
  birthDate: undefined,
  birthPlace: undefined,
  discoverable: undefined,
};
const ofProfile = Object.values(written).filter((field) => field !== undefined);

test.each<[whose: string, answer: object, isOwn: boolean]>([
  ...ofProfile.map((field): [string, object, true] => [
    `the ${field} of a profile`,
    { [field]: words },
    true,
  ]),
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
