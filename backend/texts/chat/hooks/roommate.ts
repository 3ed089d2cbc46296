/*
 * Holds the replies to talk of somebody who shares the home: teasing ones about life under one
 * roof, and calm ones for when that life is hard.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * The halves of a pair share a sense and not each word: the Chinese speaks of move-in rules where
 * the English has a lease. Both need {who}, and the heavy lines leave open who is to blame.
 */
export const roommate: ActLines = {
  says: [
    ["房租只付一半，{who}却是整份的。", "Half the rent, but all of {who}."],
    ["小声点，{who}听得见。", "Not so loud, {who} might hear us."],
    ["有人告诉过{who}，这儿还住着个我吗？", "Did anybody tell {who} that I live here, too?"],
    ["{who}什么样，入住须知上可没写。", "Nothing in the lease prepares you for {who}."],
    ["有{who}在，电视都省了。", "With {who} around, you can skip the TV."],
    ["原来跟{who}住是这样的。", "So that's what living with {who} is like."],
    ["你跟{who}一起住多久了？", "How long have you lived with {who}?"],
    ["这件事的另一半，我想听{who}讲。", "I'd like to hear the other half of this from {who}."],
  ],
  heavy: [
    ["住在一起，{who}的事躲不开。", "When you live with {who}, there's no stepping away from it."],
    ["{who}在不在屋里，我都在这儿。", "Whether you're alone or with {who}, I'm here."],
    ["{who}的事，想说多少说多少。", "Tell me as much or as little about {who} as you like."],
    ["{who}的事，还有你自己的，慢慢说。", "Tell me slowly, about {who} and about yourself."],
    [
      "我听见了。跟{who}住一个屋，这不是小事。",
      "I heard you. Under one roof with {who}, that's no small thing.",
    ],
  ],
};
