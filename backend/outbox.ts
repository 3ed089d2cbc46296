import { appendFileSync, existsSync, readFileSync, renameSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { BilingualText } from "#/contract/common";
import type { Visit } from "./call";
import { dayLength } from "./days";
import type { Settings } from "./settings";

/** Bytes; whoever has more sent pushes out the oldest. */
const largest = 1_000_000;

type Place = Pick<Settings, "dataFolder">;
export const outboxOf = ({ dataFolder }: Place) => join(dataFolder, "outbox.txt");

/** Each mail begins with its date: nothing that a stranger chooses can hold a new line. */
function keepMails(place: Place, isKept: (mail: string, index: number, mails: string[]) => boolean) {
  const path = outboxOf(place);
  if (!existsSync(path)) return;
  const mails = readFileSync(path, "utf8").split(/^(?=Date: )/m);
  const kept = mails.filter(isKept);
  if (kept.length === mails.length) return;
  writeFileSync(`${path}.new`, kept.join(""), { mode: 0o600 });
  renameSync(`${path}.new`, path);
}

/** Neither mails nor text messages leave this machine: they are written to a file that its owner can read. */
export function sendMail(
  { settings, at, lang }: Visit,
  to: string,
  subject: BilingualText,
  body: BilingualText,
) {
  if (settings.dataFolder === ":memory:") return;
  const mail = [
    `Date: ${new Date(at).toISOString()}`,
    `To: ${to}`,
    `Subject: ${subject[lang]}`,
    "",
    body[lang],
  ];
  appendFileSync(outboxOf(settings), `${mail.join("\n")}\n\n`, { mode: 0o600 });
  if (statSync(outboxOf(settings)).size > largest) {
    keepMails(settings, (_, index, mails) => index > mails.length / 2);
  }
}

export const forgetMailsTo = (place: Place, names: (string | null)[]) =>
  keepMails(place, (mail) => !names.some((name) => name && mail.includes(`\nTo: ${name}\n`)));

/** Links and codes are long over by then. */
export const forgetOldMails = (place: Place, at: number) =>
  keepMails(place, (mail) => Date.parse(/^Date: (\S+)/.exec(mail)?.[1] ?? "") > at - dayLength);
