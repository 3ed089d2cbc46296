import type { Visit } from "#/backend/call";
import { refuse } from "#/backend/failure";
import { careForWriter } from "#/backend/texts/care/care";
import type { Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import { driftErrorCodes } from "#/contract/codes";
import type { DriftCastResult } from "#/contract/drift";

const links =
  /https?:|www\.|\S@\S+\.\S|\b[a-z0-9-]+\.(com|net|org|cn|cc|io|me|co|app|xyz|top|vip|link|info|ly|gg|tv)\b/;
/** Names of messengers with an account behind them. */
const accounts =
  /(微信|威信|v信|\bvx|\bwx|\bqq|扣扣|telegram|whatsapp|\bline id|instagram|\big)[号是: 加我]{0,4}[a-z0-9][\w-]{4,}/;
const years =
  /(?<!\d)(19|20)\d\d([-/. ~至到](?=\d)(0?[1-9]|1[0-2])[-/. ]([0-2]?\d|3[01])(?!\d)|(?=[-/ ~至到](19|20)\d\d(?!\d))|(?!\d))/g;
const phone = /\+?\d(?:[ ().-]{0,2}\d){7,}/;

const hasContact = (text: string) =>
  links.test(text) || accounts.test(text) || phone.test(text.replace(years, "年"));

/** Insults, and ways to reach somebody outside the app, go to nobody. */
export function refuseUnfit(said: Meaning) {
  if (said.isRude) {
    refuse(
      "这句话可能会刺痛读到它的人，换个说法再试试吧",
      "These words could hurt whoever reads them. Try putting it another way.",
      driftErrorCodes.contentRejected,
    );
  }
  if (hasContact(said.text)) {
    refuse(
      "这里不能留链接、电话和账号，删掉它们再试试吧",
      "Links, phone numbers and accounts can't be sent here. Take them out and try again.",
      driftErrorCodes.contentRejected,
    );
  }
}

/**
 * What somebody wants to send to a stranger: danger gets care in place of a bottle, and some texts stay here. Where
 * there is any doubt the bottle goes its way, and the mascot is the one who answers.
 */
export function lookAt(visit: Visit, text: string): DriftCastResult | undefined {
  const said = understand(text, visit.lang);
  const care = careForWriter(said, visit);
  if (care) return { crisis: true, accepted: false, ...care };
  refuseUnfit(said);
  return undefined;
}
