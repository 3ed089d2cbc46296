import type { ActLines } from "./act";

export const annoyed: ActLines = {
  says: [
    ["这也太气人了。", "Ugh, that's so annoying."],
    ["换我，我也火。", "I'd be mad, too."],
    ["真是的！", "Oh, come on!"],
    ["这是头一回，还是老这样？", "Is that the first time, or is it always like that?"],
    ["我站你这边。", "I'm on your side."],
    ["服了。", "No. Just no."],
    ["今天真不缺这一出。", "As if you needed that today."],
    ["想骂就骂，我不嫌吵。", "Go ahead, get it all out. It doesn't bother me."],
    ["难怪你烦。", "No wonder you're fed up."],
    ["哼！这一声是替你哼的。", "Grr. That one was for you."],
    ["我这种没脾气的，看了都来气。", "I don't even have a temper, and that gets to me."],
    ["要是能痛快说一句，你想说什么？", "If you could say one thing out loud right now, what would it be?"],
    ["这谁受得了。", "Who could put up with that?"],
    ["就没一件省心的。", "As if the day weren't long enough."],
    ["我想跟着骂一句，可惜我不会脏话。", "I'd swear along with you, but nobody taught me how."],
    ["有完没完！", "Enough already!"],
    ["这气生得有道理。", "You've got every right to be mad."],
  ],
};
