/*
 * Replies to somebody who is angry or fed up: they take that person's side, ask what happened
 * next, or let them vent.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * No line names the cause, because the same one may follow a complaint about a boss or a bus.
 * There is one list only, without a `heavy` one.
 */
export const annoyed: Lines = {
  says: [
    ["不是吧。", "Oh, come on."],
    ["这谁受得了。", "Who could put up with that?"],
    ["这是头一回，还是老这样？", "Is that the first time, or is it always like that?"],
    ["换谁都不痛快。", "Anybody would be upset about that."],
    ["后来你怎么说的？", "What did you say to that?"],
    ["这一天天的。", "Ugh. What a day."],
    ["今天真不缺这一件。", "As if you needed that today."],
    ["换我，我也火。", "I'd be mad, too."],
    ["难怪你烦。", "No wonder you're fed up."],
    ["我站你这边。", "I'm on your side."],
    ["想骂就骂，我不嫌吵。", "Go ahead, get it all out. It doesn't bother me."],
    ["到头来，都落在你身上。", "And you're the one who has to deal with it."],
    ["这气生得有道理。", "You've got every right to be mad."],
  ],
};
