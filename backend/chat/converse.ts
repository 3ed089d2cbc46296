import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { Failure } from "#/backend/failure";
import type { ChatReply } from "#/contract/chat";
import { answer } from "./answer";
import { type Chat, keepAnswer, keepQuestion, lastMessagesOf, memoryOf, messageOf } from "./chats";
import type { Piece } from "./events";

/** What is going on in each chat. */
const running = new Map<string, Promise<void>>();

/** Whoever comes second waits until the first is done. Answers how to leave. */
async function enter(key: string) {
  const before = running.get(key);
  let leave = () => {};
  const mine = new Promise<void>((done) => {
    leave = done;
  });
  running.set(key, mine);
  await before;
  return () => {
    if (running.get(key) === mine) running.delete(key);
    leave();
  };
}

/** Keeps what was said, says the answer piece by piece, keeps that too and gives both at the end. */
export async function* converse(
  call: Visit & { user: User },
  chat: Chat,
  text: string,
  left: AbortSignal,
): AsyncGenerator<Piece, ChatReply> {
  const { db } = call;
  const leave = await enter(`${chat.user_id} ${chat.id}`);
  try {
    const earlier = lastMessagesOf(db, chat.id);
    const last = earlier.at(-1);
    // Sent once more because its answer broke off, it is still the same question.
    const isRepeated = last?.answers === null && last.content === text;
    const question = isRepeated ? last : db.transaction(() => keepQuestion(call, chat, text));
    const whole = yield* answer(call, chat, memoryOf(db, chat), earlier, text, left);
    const reply = db.transaction(() => keepAnswer(call, chat, question, whole));
    if (!reply) throw new Failure(404, { zh: "这段对话已经删除", en: "This conversation has been deleted." });
    const said = messageOf(call, reply);
    return {
      user_message: messageOf(call, question),
      assistant_message: said,
      ...(said.emotion && { emotion: said.emotion }),
      ...(said.crisis_resources && { crisis_resources: said.crisis_resources }),
      coach_mode: said.emotion !== undefined && said.emotion !== "crisis",
    };
  } finally {
    leave();
  }
}
