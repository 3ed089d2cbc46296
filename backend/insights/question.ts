import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { type Question, understand } from "#/backend/texts/question/understand";
import type { InsightReading, InsightRecordType, Subject } from "#/contract/insight";
import { type About, aboutWhom } from "./about";
import { careFor } from "./care";
import { keepMasterReading } from "./record";

/** Answers a question with a reading, and despair with care whatever was drawn. */
export async function answerQuestion<Output extends object>(
  call: Visit & { user: User; body: { question: string } & Subject },
  type: InsightRecordType,
  compose: (question: Question, about: About) => InsightReading<Output>,
  since?: number,
): Promise<InsightReading<Output>> {
  const about = aboutWhom(call, call.body);
  const care = careFor(call.body.question, call);
  if (care) return care as InsightReading<Output>;
  const question = understand(call.body.question, call.lang);
  return keepMasterReading(call, type, () => compose(question, about), since);
}
