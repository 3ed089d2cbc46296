import type { BranchTie, StemTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

// {a} is the first of the two and {b} the second, {A} and {B} are their day stems. What stands left of a bar is
// said to a reader who is one of them, what stands right of it is said of two others: {one} and {other}.

/** What passes between two day stems, seen from the first. */
export const stemTies: Record<StemTie, Pair> = {
  same: [
    "{你们|两位}都是{A}：想到一块儿去的时候多，漏看的也常常是同一处。",
    "{You're both|Both are} {A}: {you|they} often think alike, and miss the same things.",
  ],
  sibling: [
    "{one}是{A}，{other}是{B}：同一种五行，两种脾气。",
    "{You are {A} and {b} is|{one} is {A}, the other} {B}: one element, two tempers.",
  ],
  combining: [
    "{one}的{A}和{other}的{B}相合：脾气差得远，凑在一起正好。",
    "{Your {A} and {b's} {B} combine|{one} is {A}, the other {B}, and the two combine}: very different, and good together.",
  ],
  giving: [
    "{one}的{A}生{other}的{B}：{{a}给得多，{b}|一个给得多，一个}接得住。",
    "{Your {A} feeds {b's} {B}: you give|{one} is {A} and feeds the other's {B}, giving} a lot, and it's well received.",
  ],
  taking: [
    "{other}的{B}生{one}的{A}：{{b}给得多，{a}|一个给得多，一个}也受用。别忘了说声谢谢。",
    "{{b's} {B} feeds your {A}: you get a lot. Saying|{other} is {B} and feeds the other's {A}. Saying} thanks now and then goes a long way.",
  ],
  leading: [
    "{one}的{A}克{other}的{B}：{{a}说的话，{b}|一个说的话，另一个}会当真，说轻一点就够了。",
    "{Your {A} controls {b's} {B}: what you say weighs a lot with {b}, so a soft word|{one} is {A} and controls the other's {B}: each word weighs a lot, and a soft one} is enough.",
  ],
  led: [
    "{other}的{B}克{one}的{A}：{{b}随口一句，{a}|一个随口一句，另一个}会放在心里很久。在意了就说出来。",
    "{{b's} {B} controls your {A}: a passing remark stays with you|{other} is {B} and controls the other's {A}: a passing remark stays} for a long time. It helps to say so.",
  ],
};

export const branchTies: Record<BranchTie, Pair> = {
  same: [
    "累了，{你们|两位}会往同一种地方躲。",
    "When {you're|they're} tired, {you|they} both hide in the same sort of place.",
  ],
  joined: ["日常小事不用商量，手脚自然合拍。", "In small everyday things {you|they} hardly need words."],
  allied: [
    "大事上，{你们|两位}想去的方向也差不多。",
    "On the big things {you're|they're} headed the same way.",
  ],
  facing: [
    "大事上，{你们|两位}常常看着两头，多说一遍再定。",
    "On the big things {you|they} tend to look in opposite directions, so talk them over twice.",
  ],
  rubbing: ["在一起久了，小地方容易硌着。", "Over time, it's the little things that chafe."],
  apart: [
    "{你们|两位}各有各的节奏，谁也别催谁。",
    "{You|They} each have a pace of {your|their} own, and it's best not to push.",
  ],
};

export type Side = "home" | "friend" | "work";

/** About the second of two people with one day stem. */
export const justTheSame: Pair = [
  "也是这样，所以一看就懂，也一看就急。",
  "is just the same, so {you|they} understand each other at a glance, and lose patience at a glance, too.",
];

/** Where it shows that something isn't said. */
export const quarrels: Record<Side, Record<BranchTie, Pair>> = {
  home: {
    same: ["谁先开口", "who speaks first"],
    joined: ["一笔大开销", "a big expense"],
    allied: ["没洗的碗", "the dishes"],
    facing: ["周末出门还是在家", "whether to go out on Saturday"],
    rubbing: ["一句玩笑", "a joke"],
    apart: ["没回的消息", "an unanswered message"],
  },
  friend: {
    same: ["该谁约谁", "whose turn it is to call"],
    joined: ["要不要叫上别人", "whom else to invite"],
    allied: ["谁去订票", "who books the tickets"],
    facing: ["去哪儿玩", "where to go"],
    rubbing: ["一句玩笑", "a joke"],
    apart: ["没回的消息", "an unanswered message"],
  },
  work: {
    same: ["谁去跟客户说", "who tells the client"],
    joined: ["谁的名字写在前面", "whose name comes first"],
    allied: ["谁来写总结", "who writes the report"],
    facing: ["先做哪一件", "what to do first"],
    rubbing: ["一封邮件的口气", "the tone of an e-mail"],
    apart: ["漏抄送的邮件", "who wasn't copied in"],
  },
};

/** From this score on. */
export const bands: readonly [from: number, name: Pair][] = [
  [85, ["很合得来", "a close match"]],
  [70, ["合得来", "a good match"]],
  [55, ["各有步调", "each at {your|their} own pace"]],
  [0, ["要多磨合", "it takes some practice"]],
];
