/*
 * Comforts somebody who tells of something sad, and leaves it to them whether to say more.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The lines don't advise or look for a bright side. They are quiet enough to do without a separate
 * `heavy` list.
 */
export const sad: Lines = {
  says: [
    ["难怪你不好受。", "Of course that gets to you."],
    ["唉，怎么会这样。", "Oh, I'm sorry."],
    ["这可不容易。", "That's not easy."],
    ["那你现在怎么样？", "How are you holding up?"],
    ["哎，真是的。", "Aw, man."],
    ["换谁都会难受。", "Anybody would be sad about that."],
    ["看着就心疼。", "That hurts just to read."],
    ["这样多久了？", "How long has it been like that?"],
    ["不该是这样的。", "That's not how it should be."],
    ["你不用装没事。", "You don't have to be okay with that."],
    ["这事你说几遍，我都听。", "You can tell me that as many times as you want."],
    ["你想接着说，还是说点别的？", "Do you want to talk about it some more, or about something else?"],
    ["这会儿不用说很多。", "You don't have to say much right now."],
  ],
};
