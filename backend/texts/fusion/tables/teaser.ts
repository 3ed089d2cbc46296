/*
 * Holds the wording that introduces a comparison of East and West, in Chinese and English, graded
 * by how many answers they share. Position carries the meaning: index 0 is for no match and index
 * 4 for all four, so reordering or dropping an entry would pair a count with the wrong text.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * Both languages of a summary carry the same marker in braces: {same} for one or two matches,
 * {other} for three. With none or four there is nothing to single out, so those summaries have no
 * marker.
 */
export type Teaser = { title: Pair; oneLiner: Pair; summary: Pair };

/** By how many of the four questions both systems answer alike. */
export const teasers: readonly Teaser[] = [
  {
    title: ["两种说法，一个你", "Two answers, one you"],
    oneLiner: [
      "四个问题，东方和西方没有一个答得一样。",
      "Four questions, and East and West disagree on every one.",
    ],
    summary: [
      "熟人和生人说起你，可能像在说两个人。每一章讲一处不同，和两样都用得上的办法。",
      "Old friends and new ones may describe two different people. Each chapter takes one difference and shows how to use both sides.",
    ],
  },
  {
    title: ["有一处说到一起", "One thing in common"],
    oneLiner: ["四个问题，东方和西方有一个答得一样。", "Four questions, and East and West agree on one."],
    summary: [
      "东方和西方相同的只有{same}，这一点多半最像你，先读那一章。另外三处，你看场合换着来。",
      "East and West agree on {same}. That's probably where you'll recognize yourself first, so begin with that chapter. In the other three, you change with the occasion.",
    ],
  },
  {
    title: ["一半相同，一半不同", "Half the same"],
    oneLiner: ["四个问题，东方和西方答得一样的有两个。", "Four questions, and East and West agree on two."],
    summary: [
      "东方和西方相同的是{same}，你大概早就知道。不同的那两章更值得读，你在那里常常拿不定主意。",
      "East and West agree on {same}, and you probably knew that already. The other two chapters may tell you more, since that's where you often can't decide.",
    ],
  },
  {
    title: ["只有一处不同", "One difference"],
    oneLiner: ["四个问题，东方和西方答得一样的有三个。", "Four questions, and East and West agree on three."],
    summary: [
      "东方和西方不同的只有{other}。别人看不懂你，多半就在那里，先读那一章。",
      "East and West differ on {other}, and on nothing else. If people find you hard to read, it's most likely there, so begin with that chapter.",
    ],
  },
  {
    title: ["东西方说到一起", "All four the same"],
    oneLiner: ["四个问题，东方和西方个个答得一样。", "Four questions, and East and West agree on every one."],
    summary: [
      "你给人的印象很清楚，长处和短处都藏不住。每一章讲一样，再给一个让它松一松的办法。",
      "People get a clear picture of you, the strong sides and the others. Each chapter takes one of them and suggests a way to ease it.",
    ],
  },
];
/**
 * One text serves every count, because it names no number and has no marker to fill in.
 */
export const childsSummary: Pair = [
  "这里有四个问题。你自己答一答，看看东方和西方猜对了几个。",
  "Here are four questions. Answer them yourself, and see how many East and West got right.",
];
