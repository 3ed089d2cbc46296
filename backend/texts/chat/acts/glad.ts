/*
 * Shares the joy of somebody with good news, and often asks them to tell more or to pass it on.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * Good news can also come in the middle of a hard time. The `heavy` lines are for that: they have
 * no exclamation marks, they don't pretend that the rest of the day is fine, and one tells the
 * person that being happy is all right.
 */
export const glad: Lines = {
  says: [
    ["那就好！", "Oh, good!"],
    ["太好了！", "Oh, that's great!"],
    ["真替你高兴。", "I'm so glad for you."],
    ["真好！", "Nice!"],
    ["哇，然后呢？", "Ooh, and then?"],
    ["哈，听得我也高兴。", "Ha, now I'm happy, too."],
    ["听着就舒服。", "That must feel good."],
    ["你现在是不是在笑？", "You're smiling right now, aren't you?"],
    ["好事就该说出来。", "I love hearing things like that."],
    ["除了我，你还想告诉谁？", "Who else are you going to tell?"],
    ["这一天里有这个，真好。", "I'm glad today had that in it."],
    ["还有没有别的好事？一起说了。", "Anything else that went right? I want all of it."],
    ["这种事，再来几件！", "More of that, please!"],
    ["今天听到的，就数这句最好。", "That's the best thing I've heard all day."],
  ],
  heavy: [
    ["这样的一天里，还有这一件，真好。", "I'm glad there's this, on a day like that."],
    ["听到这个，真好。", "That's so good to hear."],
    ["那一下，心里好受些了吧。", "That must have felt good."],
    ["还好有这个。", "Thank goodness for that."],
    ["有这个，今天就没那么难了。", "That makes today a little easier."],
    ["好的也讲给我听，我爱听。", "I like hearing the good things, too."],
    ["我真替你高兴。", "I'm really happy for you."],
    ["高兴就高兴，不用觉得不该。", "It's all right to be happy about that."],
  ],
};
