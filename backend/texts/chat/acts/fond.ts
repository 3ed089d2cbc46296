/*
 * Replies to somebody who speaks warmly of a person, a thing or a memory, with the warmth returned
 * and an invitation to go on.
 */
import type { Lines } from "#/backend/texts/chat/lines";

export const fond: Lines = {
  says: [
    ["听得出来，你很放在心上。", "I can tell how much that means to you."],
    ["难怪你一直记着。", "I can see why that stays with you."],
    ["讲得真细，我都看见了。", "I can almost see it."],
    ["再讲一点？", "Tell me a little more?"],
    ["难怪你要讲给我听。", "No wonder you're telling me about it."],
    ["这个得记着。", "That's one to remember."],
    ["真好。", "Aw, that's nice."],
    ["这种我能听一天。", "I could listen to this all day."],
    ["光听着就喜欢。", "I like that already."],
    ["一直都这样吗？", "Has it always been like that?"],
    ["这个谁都会喜欢。", "Who wouldn't love that?"],
    ["幸亏你记得。", "It's a good thing you remember that."],
  ],
  heavy: [
    ["谢谢你跟我讲这个。", "Thank you for telling me that."],
    ["听得出来，你有多放在心上。", "I can tell how much that matters to you."],
    ["要是还有，我想听。", "If there's more, I'd like to hear it."],
    ["你慢慢讲，这个不赶。", "Take your time with that one."],
  ],
};
