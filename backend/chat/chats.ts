import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { timeAt } from "#/backend/days";
import { Failure } from "#/backend/failure";
import { refuseFlood } from "#/backend/plenty";
import { hotlineCards } from "#/backend/texts/hotlines";
import type { ChartArchive } from "#/contract/chart";
import type { ChatMessage, ChatToolResult, Emotion } from "#/contract/chat";

export type Chat = {
  id: number;
  user_id: number;
  partner: "mascot" | "person" | "report";
  person_id: number | null;
  source: string;
  chapter: string;
};

/** An answer names the message it belongs to. */
export type Message = {
  id: number;
  answers: number | null;
  content: string;
  emotion: Emotion | null;
  tool: string | null;
  created_at: number;
};

export type Answer = { content: string; emotion?: Emotion; tool?: ChatToolResult };

export function beginChat(
  visit: Visit,
  { id }: User,
  { partner, person_id = null, source = "", chapter = "" }: Partial<Chat> & Pick<Chat, "partner">,
) {
  refuseFlood(visit, id, "chat");
  return visit.db.insert(
    "INSERT INTO chats (user_id, partner, person_id, source, chapter, created_at) VALUES (?, ?, ?, ?, ?, ?)",
    id,
    partner,
    person_id,
    source,
    chapter,
    visit.at,
  );
}

export function ownChat({ db }: Visit, user: User, id: number) {
  const chat = db.get<Chat>("SELECT * FROM chats WHERE id = ? AND user_id = ?", id, user.id);
  if (chat) return chat;
  throw new Failure(404, { zh: "没有找到这段对话", en: "This conversation could not be found." });
}

export const messagesOf = (db: Database, chat: number) =>
  db.all<Message>("SELECT * FROM chat_messages WHERE chat_id = ? ORDER BY id", chat);

export const messageOf = (
  { offset, lang }: Visit,
  { id, answers, content, emotion, tool, created_at }: Message,
): ChatMessage => ({
  id,
  role: answers === null ? "user" : "assistant",
  content,
  created_at: timeAt(created_at, offset),
  ...(emotion && { emotion }),
  ...(emotion === "crisis" && { crisis_resources: hotlineCards(offset, lang) }),
  ...(tool && { tool_result: JSON.parse(tool) }),
});

const findMessage = (db: Database, id: number) =>
  db.get<Message>("SELECT * FROM chat_messages WHERE id = ?", id) as Message;

export function keepQuestion(visit: Visit, chat: Chat, content: string) {
  const { db, now } = visit;
  refuseFlood(visit, chat.user_id, "chat");
  const id = db.insert(
    "INSERT INTO chat_messages (chat_id, content, created_at) VALUES (?, ?, ?)",
    chat.id,
    content,
    now(),
  );
  return findMessage(db, id);
}

/** Nothing when the chat is gone: its person has left while the answer was written. */
export function keepAnswer({ db, now }: Visit, chat: Chat, question: Message, answer: Answer) {
  if (!db.get("SELECT 1 FROM chats WHERE id = ?", chat.id)) return undefined;
  const id = db.insert(
    `INSERT INTO chat_messages (chat_id, answers, content, emotion, tool, created_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
    chat.id,
    question.id,
    answer.content,
    answer.emotion ?? null,
    answer.tool ? JSON.stringify(answer.tool) : null,
    now(),
  );
  return findMessage(db, id);
}

/** What a reader asked about their books, the newest first; what they said in despair is not kept on show. */
export const questionsAsked = ({ db, offset }: Visit, { id }: User): ChartArchive["qa_list"] =>
  db
    .all<{ id: number; chapter: string; question: string; answer: string; created_at: number }>(
      `SELECT reply.id, chapter, asked.content AS question, reply.content AS answer, asked.created_at
       FROM chats JOIN chat_messages AS reply ON reply.chat_id = chats.id
       JOIN chat_messages AS asked ON asked.id = reply.answers
       WHERE user_id = ? AND partner = 'report' AND reply.emotion IS NOT 'crisis' ORDER BY reply.id DESC`,
      id,
    )
    .map(({ chapter, created_at, ...asked }) => ({
      ...asked,
      chapter_key: chapter,
      created_at: timeAt(created_at, offset),
    }));
