/*
 * Stores conversations and their messages in two tables and shapes them for the contract. In a
 * turn, keepQuestion inserts a row that answers nothing, then keepAnswer replaces the chat's
 * memory and inserts a row pointing back at the question. Stored rows are read oldest first and
 * leave through messageOf, which turns times and JSON columns into what a client gets. Nothing
 * here opens a transaction, so a caller that needs memory and answer written together wraps the
 * call, as converse does.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { refuseFlood } from "#/backend/dailyLimits";
import type { Database } from "#/backend/database";
import { timeAt } from "#/backend/days";
import { Failure } from "#/backend/failure";
import { cardBelow } from "#/backend/texts/care/talk";
import { stepOf } from "#/backend/texts/care/words";
import type { ChartArchive } from "#/contract/chart";
import type { ChatMessage, ChatToolResult, Emotion } from "#/contract/chat";
import type { Memory } from "./memory";

/**
 * A row of chats, but `SELECT *` in ownChat also brings columns not named here. One is memory, a
 * JSON string that goes stale with the next answer, so it's read through memoryOf.
 */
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
  /**
   * Null for what the user said. messageOf derives the role from this, and converse takes a last
   * row with null as a question still waiting for its answer.
   */
  answers: number | null;
  content: string;
  emotion: Emotion | null;
  tool: string | null;
  created_at: number;
};

/**
 * The memory is required because keepAnswer overwrites the stored one as a whole: what is left out
 * here is lost to the next turn.
 */
export type Answer = { content: string; emotion?: Emotion; tool?: ChatToolResult; memory: Memory };

export function beginChat(
  visit: Visit,
  { id }: User,
  { partner, person_id = null, source = "", chapter = "" }: Partial<Chat> & Pick<Chat, "partner">,
) {
  refuseFlood(visit, id, "chat");
  // Each chapter has a conversation of its own, but its reader is told only once who answers.
  const isNoted =
    partner === "report" &&
    visit.db.get(
      "SELECT 1 FROM chats WHERE user_id = ? AND partner = 'report' AND memory ->> 'isNoted' LIMIT 1",
      id,
    );
  // Only this flag is carried over from earlier report chats. For another partner the condition
  // ends before the query, and the memory begins as {}.
  const memory: Memory = isNoted ? { isNoted: true } : {};
  return visit.db.insert(
    `INSERT INTO chats (user_id, partner, person_id, source, chapter, memory, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    id,
    partner,
    person_id,
    source,
    chapter,
    JSON.stringify(memory),
    visit.at,
  );
}

/**
 * The user's id is part of the query, so somebody else's chat and one that doesn't exist end in
 * the same 404. messagesOf and lastMessagesOf don't check the owner.
 */
export function ownChat({ db }: Visit, user: User, id: number) {
  const chat = db.get<Chat>("SELECT * FROM chats WHERE id = ? AND user_id = ?", id, user.id);
  if (chat) return chat;
  throw new Failure(404, { zh: "没有找到这段对话", en: "This conversation could not be found." });
}

export const messagesOf = (db: Database, chat: number) =>
  db.all<Message>("SELECT * FROM chat_messages WHERE chat_id = ? ORDER BY id", chat);

/** Changes with every answer, so it's read when the one before is done. */
export const memoryOf = (db: Database, { id }: Chat): Memory =>
  JSON.parse(db.get<{ memory: string }>("SELECT memory FROM chats WHERE id = ?", id)?.memory ?? "{}");

/** A long conversation is answered as quickly as a short one. */
const mostRead = 96;
/**
 * Sorted downwards so that the limit keeps the newest, then turned round: of 100 messages it gives
 * the 5th to the 100th. converse relies on the latest being the last element.
 */
export const lastMessagesOf = (db: Database, chat: number) =>
  db
    .all<Message>("SELECT * FROM chat_messages WHERE chat_id = ? ORDER BY id DESC LIMIT ?", chat, mostRead)
    .reverse();

/**
 * Optional fields are left out rather than set to null, which is why converse can compare the
 * emotion with undefined.
 */
export const messageOf = (
  visit: Visit,
  { id, answers, content, emotion, tool, created_at }: Message,
): ChatMessage => ({
  id,
  role: answers === null ? "user" : "assistant",
  content,
  created_at: timeAt(created_at, visit.offset),
  ...(answers !== null && (emotion === "crisis" || stepOf(content)) && { is_care: true }),
  ...(emotion && { emotion }),
  ...(emotion === "crisis" && { crisis_resources: cardBelow(content, visit) }),
  ...(tool && { tool_result: JSON.parse(tool) }),
});

const findMessage = (db: Database, id: number) =>
  db.get<Message>("SELECT * FROM chat_messages WHERE id = ?", id) as Message;

export function keepQuestion(visit: Visit, chat: Chat, content: string) {
  const { db, now } = visit;
  // Its result isn't used, so it can stop the message only by throwing, and then no row is
  // written.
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
  // The update doubles as the check that the chat still exists, so it must come before the insert.
  // converse turns the undefined into a 404.
  if (!db.run("UPDATE chats SET memory = ? WHERE id = ?", JSON.stringify(answer.memory), chat.id))
    return undefined;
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

/** Without the note below it, which tells who answered. */
const withoutNote = (content: string) => content.replace(/\n\n[（(][^（(]*[）)]$/, "");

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
    .filter(({ answer }) => !stepOf(answer))
    .map(({ chapter, created_at, answer, ...asked }) => ({
      ...asked,
      answer: withoutNote(answer),
      chapter_key: chapter,
      created_at: timeAt(created_at, offset),
    }));
