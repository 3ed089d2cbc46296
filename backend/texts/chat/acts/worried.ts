/*
 * Holds ready replies for the chat, each one thought given in Chinese and then in English.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The Chinese text comes first in each pair, and swapping the two would show the wrong language.
 * No entry names what the worry is about, so each can follow whatever was told.
 */
export const worried: Lines = {
  says: [
    ["难怪你放不下。", "No wonder that's on your mind."],
    ["换我也会紧张。", "I'd be nervous, too."],
    ["希望都好好的。", "I really hope it turns out okay."],
    ["光是想着，就够累的。", "Just thinking about it wears you out."],
    ["最让你担心的，是哪一样？", "Which part worries you the most?"],
    ["换谁都轻松不了。", "That would weigh on anybody."],
    ["怕就怕，不丢人。", "It's okay to be scared."],
    ["心里没底，是挺难熬的。", "Not knowing is the worst part."],
    ["有什么能让你好过一点？", "Is there anything that would make it a little easier?"],
    ["这事一上来，别的都想不了了吧。", "It's hard to think of anything else, isn't it?"],
    ["在我这儿，不用硬撑。", "You don't have to be brave in here."],
    ["我先陪着你。", "I'll stay with you for now."],
  ],
};
