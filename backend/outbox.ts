import { appendFileSync } from "node:fs";
import { join } from "node:path";
import type { BilingualText } from "#/contract/common";
import type { Visit } from "./call";

/** No mail leaves this machine: it is written to a file that its owner can read. */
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
  appendFileSync(join(settings.dataFolder, "outbox.txt"), `${mail.join("\n")}\n\n`, { mode: 0o600 });
}
