/*
 * Keeps the replies around a reader's questions about a book, grouped by what the reader's message
 * amounts to, with two separate notes for the reader. Each group must hold at least one pair,
 * which the type check at its end enforces. Only `unclear` has placeholders, and nothing is put
 * after {one} or {two}, so the questions filled in have to bring their own question mark.
 */
import type { Pair } from "#/backend/texts/choose";

/** To those who ask about their book. {one} and {two} are questions it can answer. */
export const aboutBook = {
  hello: [
    [
      "你好。这一章里，你想先弄懂哪一句？",
      "Hello. Which line of this chapter would you like explained first?",
    ],
  ],
  thanks: [
    ["不客气。读到别的地方不懂，再来问。", "You're welcome. Come back when another line puzzles you."],
  ],
  unlike: [
    ["不像的地方，以你自己为准。是哪一句？", "Where it's off, trust yourself. Which line is it?"],
    ["那一句就划掉，书是给你用的。", "Then cross that one out. The book is there for you."],
  ],
  unclear: [
    [
      "我没听明白，是我的问题。这一章答得上的有：{one}还有：{two}",
      "I'm not following, and that's on me. This chapter can answer: {one} And: {two}",
    ],
    ["书里没有讲到这个。可以换一句问：{one}", "The book doesn't say. You could ask: {one}"],
    ["这个我在书里找不到。要不问：{two}", "I can't find that in the book. How about: {two}"],
    [
      "换几个字再问一遍？看不懂的词，直接发给我就行。",
      "Could you ask that in other words? If it's a word you don't know, just send it.",
    ],
  ],
  read: [["这个书里没有写到。", "The book says nothing about that."]],
} satisfies Record<string, readonly [Pair, ...Pair[]]>;

/**
 * The text quotes labels of the screen, “我的” and “修改” or “Me” and “Edit”. If those are renamed,
 * this has to change with them, or the directions lead nowhere.
 */
export const noBirthday: Pair = [
  "你还没有填生日，书写不出来，我也就没有话可念。到“我的”，点昵称下面的“修改”补上。",
  "I don't know your birthday yet, so there's no book to read from. Add it under “Me” with “Edit”.",
];

/**
 * A single pair without placeholders, so it can be shown as it stands in either language.
 */
export const bookNote: Pair = [
  "这里没有接语言模型，回答都来自你的命书和命盘。",
  "There's no language model here. The answers come from your book and your chart.",
];
