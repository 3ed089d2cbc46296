import type { Time } from "./common";

/** A contact of digits, + - ( ) and blanks alone can be dialled. */
export type CrisisHotline = { name: string; contact: string; hours: string; note?: string };
/** For whoever has written words of despair to another, or to themselves. */
export type Care = { care_text?: string; hotlines?: CrisisHotline[] };

export type Emotion = "crisis" | "anxiety" | "confusion" | "fatigue" | "sadness" | "anger" | "loneliness";

export type ChatTool = "bazi" | "iching" | "tarot" | "date-selection" | "compatibility" | "naming";
export type ChatToolResult = { tool: ChatTool; params: Record<string, string | number> };

export type ChatMessage = {
  id: number;
  role: "user" | "assistant";
  content: string;
  created_at: Time;
  /** Said with care to somebody who may be in danger. */
  is_care?: true;
  emotion?: Emotion;
  crisis_resources?: CrisisHotline[];
  tool_result?: ChatToolResult | null;
};

export type ChatReply = {
  user_message: ChatMessage;
  assistant_message: ChatMessage;
  emotion?: Emotion;
  crisis_resources?: CrisisHotline[];
  coach_mode: boolean;
};

/** Any number of `delta`, then one `done` or `error`. */
export type ChatStreamEvent =
  | { event: "delta"; data: { t: string } }
  | {
      event: "done";
      data: {
        assistant_message: ChatMessage;
        emotion?: Emotion;
        crisis_resources?: CrisisHotline[];
        tool_result?: ChatToolResult | null;
      };
    }
  | { event: "error"; data: { message: string } };

/** What the app calls the voices that read aloud. */
export const spokenVoices = [
  "zh-CN-YunxiNeural",
  "zh-CN-YunyangNeural",
  "zh-CN-YunjianNeural",
  "zh-CN-XiaoxiaoNeural",
  "zh-CN-XiaoyiNeural",
] as const;

export type ChatApi = {
  /** `type` is "rerod" for the mascot, "report_qa" for a chapter, absent for a celebrity. */
  "POST /ai-chat/sessions": {
    query: { celeb_id?: number | string; type?: "rerod" | "report_qa"; source?: string; chapter?: string };
    answer: { session_id: number };
  };
  /** Oldest first. */
  "GET /ai-chat/sessions/:id/messages": { params: { id: number }; answer: { list: ChatMessage[] } };
  "POST /ai-chat/sessions/:id/messages": {
    params: { id: number };
    body: { content: string };
    answer: ChatReply;
  };
  "GET /ai-chat/feature-flags": { answer: { voice_chat_enabled: boolean } };
};

/** These bypass the ordinary client: an event stream, a sound and two uploads. */
export type ChatStreams = {
  "POST /ai-chat/sessions/:id/messages/stream": {
    params: { id: number };
    body: { content: string };
    events: ChatStreamEvent;
  };
  /** Answers audio/mpeg. */
  "GET /ai-chat/tts": { query: { text: string; voice: string } };
  /** A form with `audio` and perhaps `lang`. */
  "POST /ai-chat/asr": { answer: { text: string; engine: string } };
};
export type ChatUploads = Pick<ChatStreams, "POST /ai-chat/asr">;
