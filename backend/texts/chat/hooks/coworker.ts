/*
 * Replies about somebody the writer works with, light in says and, in heavy, about how hard it is
 * to get away from a person seen at work.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * {who} often ends a sentence or sits before a comma or colon, so its value must bring no
 * punctuation of its own. The lines speak of a job that is still going on, with "You probably see
 * {who} more often" and "Whatever tomorrow is like", and don't suit a coworker from long ago.
 */
export const coworker: ActLines = {
  says: [
    ["有{who}在，上班不闷。", "Never a dull shift with {who}."],
    ["周一到周五，领衔主演：{who}。", "Monday through Friday, featuring {who}."],
    ["招聘启事上，可没提{who}。", "Nobody mentioned {who} in the job ad."],
    ["跟{who}一起困在电梯里，是好事还是坏事？", "Stuck in an elevator with {who}: good or bad?"],
    ["今天茶水间的头条：{who}。", "And in today's break room news: {who}."],
    ["算一算，你见{who}，比见好多朋友都勤。", "You probably see {who} more often than most of your friends."],
    [
      "我的同事只有闹钟。真想拿它跟你换{who}，就换一天。",
      "I work with an alarm clock. I'd trade it for {who}, just for a day.",
    ],
    ["这会儿{who}会在群里发什么？", "What would {who} post in the group chat right now?"],
  ],
  heavy: [
    ["跟{who}天天见面，哪能不往心里去。", "You see so much of {who}. Of course this gets to you."],
    [
      "上班时候不好说的，关于{who}的，在这儿能说。",
      "What you can't say about {who} at work, you can say here.",
    ],
    ["{who}的事，你说多少，我听多少。", "However much you want to say about {who}, I'll listen."],
    [
      "一上班就想起{who}这件事，是挺难的。",
      "It's hard to put this aside when everything at work reminds you of {who}.",
    ],
    ["明天{who}那边怎么样，明天再说。今天我在。", "Whatever tomorrow is like with {who}, I'm here today."],
  ],
};
