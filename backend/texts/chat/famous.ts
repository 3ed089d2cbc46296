/*
 * Gives the lines for a talk with a famous person, grouped by what is asked, each as a Chinese and
 * an English sentence with places in braces to be filled. Where a group has several lines, the
 * later ones are worded for a repeated question, as in “还是那一句”; groups such as died and job have
 * just one, so a second can't be taken for granted. The two languages may need different values:
 * job takes {job} in Chinese but {a_job}, with its article, in English. No line has words for a
 * value that is absent, so it must be known before its line is chosen; unknown covers the rest.
 * The satisfies check tests the shape yet keeps the exact keys, so a misspelt group fails to
 * compile.
 */
import type { Pair } from "#/backend/texts/choose";

/** What a famous person says, with {…} from the record and nothing else. */
export const famousLines = {
  hello: [
    [
      "你好，我是{name}，{country}{job}。你我同一天生日。想先问哪一件？",
      "Hello. I'm {name}: {job}, {country}. We share a birthday. What would you like to know first?",
    ],
    ["又见面了。想听我的事，还是说说你的？", "We meet again. Shall we talk about my life, or yours?"],
  ],
  life: [
    [
      "我是{name}。后来的人是这样说起我的：{life}",
      "I'm {name}. This is how people tell my life today: {life}",
    ],
    ["一句话说完：{known}。", "In a few words: {known}."],
  ],
  known: [
    ["说起我，人们先想到的是这个：{known}。", "This is what people think of first: {known}."],
    ["还是那一句：{known}。", "Still the same: {known}."],
  ],
  works: [
    [
      "至今常被提起的是{works}。你看过哪一样？",
      "What people still name today is {works}. Have you come across any of it?",
    ],
    ["还是{works}，记录里就写着这些。", "It's still {works}. That's all the record names."],
  ],
  born: [
    ["我生在{born}，跟你同月同日。", "I was born on {born}, the same day of the year as you."],
    ["{born}，记录里就是这一天。", "{born}. That's what the record says."],
  ],
  died: [["记录上写着，{died}年离开的。", "The record says {died}."]],
  country: [
    [
      "我是{country}人。哪座城、哪条街，没有记下来。",
      "{country}. Which town or street, the record doesn't say.",
    ],
  ],
  job: [["我是{job}。", "I'm remembered as {a_job}."]],
  unknown: [
    [
      "这件事记录里没有细写，我不编。我说得上来的是哪天生的、做什么的，想听哪一样？",
      "The record doesn't go into that, and I won't make it up. What I can tell you is when I was born and what I did. Which would you like?",
    ],
    [
      "记录太短，这一段说不上来。写传记的人也许知道。",
      "My record is too short for that. A biographer may know.",
    ],
    ["这个我也答不上，记录就那么几行。", "I can't answer that either. It's a short record."],
  ],
  program: [
    [
      "不是本人，是照着{name}的生平记录说话的小程序。",
      "No, this isn't {name}. I'm a small program that speaks from the record of that life.",
    ],
  ],
  thanks: [["不客气。还想知道什么，接着问。", "You're welcome. Ask me anything else you'd like to know."]],
  goodbye: [["再会。我们的生日，一年有一回。", "Goodbye. We have a birthday together once a year."]],
  yours: [
    ["那说你的。最近在忙什么？", "Then let's talk about you. What are you working on these days?"],
    ["好，我听着。是哪一件事？", "All right, I'm listening. What is it about?"],
  ],
  unclear: [
    [
      "我没听明白。你问的是我的作品，还是我哪天生的？",
      "I'm not following. Are you asking about my work, or about when I was born?",
    ],
    [
      "换几个字再问一遍？我答得上的，是记录里写着的。",
      "Could you ask that in other words? I can answer what's in the record.",
    ],
    [
      "这句我不会接。要不说说你自己的事？",
      "I don't know what to say to that. Would you rather tell me something about yourself?",
    ],
  ],
} satisfies Record<string, readonly Pair[]>;

/**
 * Stands outside famousLines because it is one pair, and each group there must be a list of pairs.
 * {name} occurs in both languages, so it has to be filled in here as well before the note is
 * shown. The program group says much the same, but as an answer in the talk, opening with “不是本人”
 * or “No”, while this reads as a statement that needs no question before it. It also differs from
 * noModel in general.ts, which names calendar and chart as the source: here the answers come from
 * the record of a life, so the two can't be swapped.
 */
export const famousNote: Pair = [
  "这不是{name}本人，是照着生平记录回答的小程序，没有接语言模型。",
  "This isn't really {name}, but a small program that answers from the record of that life, without a language model.",
];
