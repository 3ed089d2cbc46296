import type { ActLines } from "./act";

export const sad: ActLines = {
  says: [
    ["唉，听着真不好受。", "Oh no. I'm so sorry."],
    ["看着就心疼。", "That hurts just to read."],
    ["真希望不是这样。", "I wish it were different."],
    ["我不劝你，就陪着你。", "I won't try to cheer you up. I'm just here."],
    ["难怪你不好受。", "Of course that gets to you."],
    ["现在有人在你身边吗？", "Is anybody there with you right now?"],
    ["你不用装没事。", "You don't have to be okay with that."],
    ["要是能替你分一点就好了。", "I wish I could take some of that off you."],
    ["不该是这样的。", "That's not how it should be."],
    ["我帮不上大忙，可我在。", "I can't do much about it, but I'm here."],
    ["这事你说几遍，我都听。", "You can tell me that as many times as you want."],
    ["你想接着说，还是说点别的？", "Do you want to talk about it some more, or about something else?"],
    ["这会儿不用说很多。", "You don't have to say much right now."],
  ],
};
