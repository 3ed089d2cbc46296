import type { Pair } from "#/backend/texts/choose";
import type { SunSign } from "#/contract/common";

// What the signs of a chart say, each in its own field.

/** Character, by the sign of the Sun. */
export const sunLines: Record<SunSign, readonly Pair[]> = {
  Aries: [
    [
      "太阳在{sunIn}，你先推门，再看门上写着推还是拉。",
      "With the Sun {sunIn}, you push the door first and then read whether it says “pull.”",
    ],
    [
      "{sunIn}的太阳让你受不了等，绿灯还没亮，脚已经迈出去了。",
      "A Sun {sunIn} can't stand waiting: the light is still red, and your foot has left the curb.",
    ],
  ],
  Taurus: [
    [
      "太阳在{sunIn}，你认准的椅子能坐十年，坐垫都有了你的形状。",
      "With the Sun {sunIn}, you'll keep a chair for ten years, and by then the cushion has your shape.",
    ],
    [
      "{sunIn}的太阳让你先摸一摸、闻一闻，再说喜不喜欢。",
      "A Sun {sunIn} has to touch it and smell it before it'll say whether it likes it.",
    ],
  ],
  Gemini: [
    [
      "太阳在{sunIn}，你一边回消息一边听人说话，两边都没漏。",
      "With the Sun {sunIn}, you answer a text while you listen to somebody, and miss neither.",
    ],
    [
      "{sunIn}的太阳让你带着一个问题出门，带着三个回来。",
      "A Sun {sunIn} leaves home with one question and comes back with three.",
    ],
  ],
  Cancer: [
    [
      "太阳在{sunIn}，你记得住过的每间屋子，灯的开关在哪一边。",
      "With the Sun {sunIn}, you remember every room you've lived in, and on which side the light switch was.",
    ],
    [
      "{sunIn}的太阳让你先看看谁还没吃，再给自己盛饭。",
      "A Sun {sunIn} checks who hasn't eaten before it fills its own plate.",
    ],
  ],
  Leo: [
    [
      "太阳在{sunIn}，你一笑，照片就有了中心。",
      "With the Sun {sunIn}, you smile, and the photo has a center.",
    ],
    [
      "{sunIn}的太阳让你做什么都想做得像样，哪怕只是煮面。",
      "A Sun {sunIn} wants to do it in style, even if it's only instant noodles.",
    ],
  ],
  Virgo: [
    [
      "太阳在{sunIn}，你一眼看见那个错别字，也一眼看见谁昨晚没睡好。",
      "With the Sun {sunIn}, you spot the typo at once, and also who slept badly.",
    ],
    ["{sunIn}的太阳让你把“差不多”当成还没做完。", "To a Sun {sunIn}, “more or less” means it isn't done."],
  ],
  Libra: [
    [
      "太阳在{sunIn}，你点菜之前先问一圈，最后上来的，人人都爱吃。",
      "With the Sun {sunIn}, you ask around before you order, and everybody likes what comes.",
    ],
    [
      "{sunIn}的太阳让你两边都听，听完了，自己反倒说不出站哪边。",
      "A Sun {sunIn} hears both sides out and then can't say which one it's on.",
    ],
  ],
  Scorpio: [
    [
      "太阳在{sunIn}，你话不多，问出来的那一句总在点子上。",
      "With the Sun {sunIn}, you say little, and the one thing you ask is always the right one.",
    ],
    [
      "{sunIn}的太阳让你不轻易信人，信了，就把钥匙也给他。",
      "A Sun {sunIn} is slow to trust, and when it does, it hands over the keys.",
    ],
  ],
  Sagittarius: [
    [
      "太阳在{sunIn}，你聊着聊着就说到了远方，手已经在查票。",
      "With the Sun {sunIn}, you drift into talk of faraway places, and your thumb is already looking up flights.",
    ],
    [
      "{sunIn}的太阳让你说真话，说完才发现桌子底下有人踢你。",
      "A Sun {sunIn} tells the truth and then notices the kick under the table.",
    ],
  ],
  Capricorn: [
    [
      "太阳在{sunIn}，你把愿望写成日程，然后真的照着做。",
      "With the Sun {sunIn}, you turn a wish into a schedule and then actually keep it.",
    ],
    [
      "{sunIn}的太阳让你小时候像个大人，长大了，反倒越来越会玩。",
      "A Sun {sunIn} is grown-up as a child and gets more playful with every birthday.",
    ],
  ],
  Aquarius: [
    [
      "太阳在{sunIn}，大家都往左走的时候，你会停下来问一句为什么。",
      "With the Sun {sunIn}, when everybody turns left, you stop and ask why.",
    ],
    [
      "{sunIn}的太阳让你和谁都合得来，又和谁都不太一样。",
      "A Sun {sunIn} gets along with everyone and is like none of them.",
    ],
  ],
  Pisces: [
    [
      "太阳在{sunIn}，你进屋先感觉到气氛，再看见人。",
      "With the Sun {sunIn}, you feel the mood of a room before you see who's in it.",
    ],
    [
      "{sunIn}的太阳让你看一部电影，替里面每个人都难过一遍。",
      "A Sun {sunIn} goes to the movies and feels sorry for every single character.",
    ],
  ],
};

/** Feelings, by that of the Moon. */
export const moonLines: Record<SunSign, readonly Pair[]> = {
  Aries: [
    [
      "月亮在{moonIn}，你的难过像阵雨，十分钟，天又晴了。",
      "With the Moon {moonIn}, sadness is a shower: ten minutes, and the sun's out.",
    ],
    [
      "{moonIn}的月亮受不了冷战，你宁可当场吵完，一起去吃饭。",
      "A Moon {moonIn} can't bear the silent treatment and would rather fight it out and go to dinner.",
    ],
  ],
  Taurus: [
    [
      "月亮在{moonIn}，你难过时要吃点熟悉的，盖上那条旧毯子。",
      "With the Moon {moonIn}, comfort is a familiar dish and the old blanket.",
    ],
    [
      "{moonIn}的月亮气得慢，消气也慢，催它，它就坐下了。",
      "A Moon {moonIn} is slow to anger and slow to forgive, and if you rush it, it sits down.",
    ],
  ],
  Gemini: [
    [
      "月亮在{moonIn}，你要把心事讲出来，才知道自己在想什么。",
      "With the Moon {moonIn}, you have to say it aloud to find out what you feel.",
    ],
    [
      "{moonIn}的月亮一边伤心，一边想出个笑话，两样都是真的。",
      "A Moon {moonIn} is heartbroken and thinks of a joke, and means them both.",
    ],
  ],
  Cancer: [
    [
      "月亮在{moonIn}，你的心情跟着家里的灯走，灯亮着，就不怕。",
      "With the Moon {moonIn}, your mood follows the lights at home, and while they're on, you're fine.",
    ],
    [
      "{moonIn}的月亮给人擦眼泪很在行，轮到自己，就说眼里进了沙子。",
      "A Moon {moonIn} is good at drying tears, and when it's your turn, you've got something in your eye.",
    ],
  ],
  Leo: [
    [
      "月亮在{moonIn}，你难过时也要体面，等门关上了才垮下来。",
      "With the Moon {moonIn}, you're sad with dignity, and fall apart after the door is shut.",
    ],
    [
      "{moonIn}的月亮要听见一句“你很重要”，听见了，能撑好久。",
      "A Moon {moonIn} needs to hear “You matter,” and can live on it for weeks.",
    ],
  ],
  Virgo: [
    [
      "月亮在{moonIn}，你一慌就收拾屋子，屋子干净了，人也稳了。",
      "With the Moon {moonIn}, you clean when you're worried, and by the time the floor shines, so do you.",
    ],
    [
      "{moonIn}的月亮把担心列成清单，划到最后一条，睡着了。",
      "A Moon {moonIn} makes a list of its worries and falls asleep at the last one.",
    ],
  ],
  Libra: [
    [
      "月亮在{moonIn}，桌上有人不高兴，你就吃不香。",
      "With the Moon {moonIn}, you can't enjoy a meal while somebody at the table is upset.",
    ],
    [
      "{moonIn}的月亮先替对方想好理由，自己的委屈排在后面。",
      "A Moon {moonIn} thinks up the other person's excuse first, and its own hurt has to wait in line.",
    ],
  ],
  Scorpio: [
    [
      "月亮在{moonIn}，你的感情像口深井，面上不起波，底下一直满着。",
      "With the Moon {moonIn}, your feelings are a deep well: not a ripple on top, and always full.",
    ],
    [
      "{moonIn}的月亮要么不说，要么从头说起，说到天亮。",
      "A Moon {moonIn} says nothing, or else it begins at the beginning and talks until dawn.",
    ],
  ],
  Sagittarius: [
    [
      "月亮在{moonIn}，你难过了就想出门，走到看不见家的地方，气就顺了。",
      "With the Moon {moonIn}, you deal with sadness on foot, and once home is out of sight, you can breathe.",
    ],
    [
      "{moonIn}的月亮爱把苦事讲成奇遇，讲着讲着，真的不苦了。",
      "A Moon {moonIn} tells its troubles as adventures, and somewhere in the telling, they turn into that.",
    ],
  ],
  Capricorn: [
    [
      "月亮在{moonIn}，你先把事情办完，再找个没人的时间难过。",
      "With the Moon {moonIn}, you finish what has to be done and then find a free hour to be sad in.",
    ],
    [
      "{moonIn}的月亮说“没事”，意思是：让我自己待一会儿。",
      "When a Moon {moonIn} says, “I'm fine,” it means, “Give me a minute.”",
    ],
  ],
  Aquarius: [
    [
      "月亮在{moonIn}，你难过时会先研究一下，自己为什么难过。",
      "With the Moon {moonIn}, you don't just feel sad; you look into the matter.",
    ],
    [
      "{moonIn}的月亮需要朋友，也需要朋友站开半步。",
      "A Moon {moonIn} needs its friends, half a step further away, please.",
    ],
  ],
  Pisces: [
    [
      "月亮在{moonIn}，别人的心情会漏进你这里，像隔壁的歌。",
      "With the Moon {moonIn}, other people's moods come through the wall like a neighbor's music.",
    ],
    [
      "{moonIn}的月亮要睡一觉、哭一场，或者泡个澡，就是别跟它讲道理。",
      "A Moon {moonIn} needs a nap, a cry, or a bath. What it doesn't need is an argument.",
    ],
  ],
};

/** Speech, by that of Mercury. */
export const mercuryLines: Record<SunSign, readonly Pair[]> = {
  Aries: [
    [
      "水星在{mercuryIn}，你的话跑在想法前面，好在多半是真心话。",
      "With Mercury {mercuryIn}, your words get there before your thoughts, and luckily, they're honest.",
    ],
    [
      "{mercuryIn}的水星喜欢短句，一条消息你能分成五条发。",
      "Mercury {mercuryIn} likes it short, and sends one message in five.",
    ],
  ],
  Taurus: [
    [
      "水星在{mercuryIn}，你想好了才开口，开了口就很少改。",
      "With Mercury {mercuryIn}, you speak when you're ready, and then you stand by it.",
    ],
    [
      "{mercuryIn}的水星记性好，你说过的话，隔十年还是那几个字。",
      "Mercury {mercuryIn} tells a story in exactly the same words ten years later.",
    ],
  ],
  Gemini: [
    [
      "水星在{mercuryIn}，你同时打开三个话头，每个都收得回来。",
      "With Mercury {mercuryIn}, you open three topics at once and find your way back to each.",
    ],
    [
      "{mercuryIn}的水星换个人就换种说法，谁都觉得你在跟他聊天。",
      "Mercury {mercuryIn} changes its tune with every listener, and each feels it was meant for them.",
    ],
  ],
  Cancer: [
    [
      "水星在{mercuryIn}，你说事情爱从那天的天气说起，说着说着就说到了人。",
      "With Mercury {mercuryIn}, you begin with the weather that day, and it always ends up being about people.",
    ],
    [
      "{mercuryIn}的水星听得出一句“随便”里，有几分是委屈。",
      "Mercury {mercuryIn} can hear how much hurt there is in “whatever you like.”",
    ],
  ],
  Leo: [
    [
      "水星在{mercuryIn}，你讲小事也讲得有开场、有高潮，别人忘了看手机。",
      "With Mercury {mercuryIn}, even a small story gets an opening and a climax, and people forget their phones.",
    ],
    [
      "{mercuryIn}的水星夸人大方，批评人也大声，后一样可以关上门做。",
      "Mercury {mercuryIn} is generous with praise and loud with criticism, and for the second, there's a door to close.",
    ],
  ],
  Virgo: [
    [
      "水星在{mercuryIn}，你的说明书写得好，连你奶奶都装得上。",
      "With Mercury {mercuryIn}, you write instructions that even your grandmother could follow.",
    ],
    [
      "{mercuryIn}的水星先改别人的标点，再看内容，看完又改了一处。",
      "Mercury {mercuryIn} fixes the comma, reads the letter, and fixes another comma.",
    ],
  ],
  Libra: [
    [
      "水星在{mercuryIn}，你把一句难听的话，说成了对方想听下去的话。",
      "With Mercury {mercuryIn}, you can say a hard thing so that people want to hear the rest.",
    ],
    [
      "{mercuryIn}的水星写一条回复要改三遍，最后发出去的是第一版。",
      "Mercury {mercuryIn} rewrites a reply three times and sends the first version.",
    ],
  ],
  Scorpio: [
    [
      "水星在{mercuryIn}，你问问题像剥洋葱，剥到里面，两个人都安静了。",
      "With Mercury {mercuryIn}, you ask questions the way one peels an onion, until you're both quiet.",
    ],
    [
      "{mercuryIn}的水星守得住话，也记得住谁没守住。",
      "Mercury {mercuryIn} keeps secrets, and remembers who didn't.",
    ],
  ],
  Sagittarius: [
    [
      "水星在{mercuryIn}，你举的例子比道理还长，也比道理好听。",
      "With Mercury {mercuryIn}, your examples are longer than your point, and better.",
    ],
    [
      "{mercuryIn}的水星先说结论，再说“当然我也可能错了”。",
      "Mercury {mercuryIn} announces the conclusion and adds, “Of course, I could be wrong.”",
    ],
  ],
  Capricorn: [
    [
      "水星在{mercuryIn}，你一句话能省下一场会。",
      "With Mercury {mercuryIn}, one sentence from you can save everybody a meeting.",
    ],
    [
      "{mercuryIn}的水星讲笑话时不笑，所以有人第二天才笑。",
      "Mercury {mercuryIn} tells jokes with a straight face, so some people laugh the next day.",
    ],
  ],
  Aquarius: [
    [
      "水星在{mercuryIn}，你常从旁边那条路绕进一个话题，绕进去，风景就不一样了。",
      "With Mercury {mercuryIn}, you come at a subject from the side, and the view is different from there.",
    ],
    [
      "{mercuryIn}的水星爱问“如果反过来呢”，问得大家把笔放下了。",
      "Mercury {mercuryIn} asks, “What if it's the other way around?” and everybody puts down their pen.",
    ],
  ],
  Pisces: [
    [
      "水星在{mercuryIn}，你说不清的时候就打比方，一打，人家全懂了。",
      "With Mercury {mercuryIn}, when you can't explain it, you find an image, and suddenly everyone gets it.",
    ],
    [
      "{mercuryIn}的水星会把话说到一半停住，懂你的人，自己接下去。",
      "Mercury {mercuryIn} stops in the middle of a sentence, and those who know you finish it.",
    ],
  ],
};

/** What takes long to learn, by that of Saturn. */
export const saturnLines: Record<SunSign, readonly Pair[]> = {
  Aries: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是不等人点头就动身。",
      "With Saturn {saturnIn}, what you learn slowly is to set out before anyone has nodded.",
    ],
    [
      "{saturnIn}的土星给你出的题是：头一个站起来，腿会抖，也站着。",
      "Saturn {saturnIn} sets you this task: be the first to stand up, shaky legs and all.",
    ],
  ],
  Taurus: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是相信够用就是够用。",
      "With Saturn {saturnIn}, what you learn slowly is that enough is enough.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把双手空出来一会儿，看看天会不会塌。",
      "Saturn {saturnIn} sets you this task: empty your hands for a while, and see if the sky stays up.",
    ],
  ],
  Gemini: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是把一个问题问到底。",
      "With Saturn {saturnIn}, what you learn slowly is to follow one question to the end.",
    ],
    [
      "{saturnIn}的土星给你出的题是：说“我不知道”，说得跟“我知道”一样响。",
      "Saturn {saturnIn} sets you this task: say “I don't know” as loudly as “I do.”",
    ],
  ],
  Cancer: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是让人照顾你，不急着还。",
      "With Saturn {saturnIn}, what you learn slowly is to be looked after without paying it back by Friday.",
    ],
    [
      "{saturnIn}的土星给你出的题是：自己成为那间亮着灯的屋子。",
      "Saturn {saturnIn} sets you this task: become the house with the light on.",
    ],
  ],
  Leo: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是没有掌声也照样演完。",
      "With Saturn {saturnIn}, what you learn slowly is to finish the play without applause.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把喜欢的事摆到人前，哪怕还不熟。",
      "Saturn {saturnIn} sets you this task: show people what you love, before you've mastered it.",
    ],
  ],
  Virgo: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是在九十分的地方停笔。",
      "With Saturn {saturnIn}, what you learn slowly is to put down the pen at ninety percent.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把挑错的眼力，也用来挑好。",
      "Saturn {saturnIn} sets you this task: use your eye for mistakes to find what's right.",
    ],
  ],
  Libra: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是得罪一个人，也睡得着。",
      "With Saturn {saturnIn}, what you learn slowly is to disappoint somebody and still sleep.",
    ],
    [
      "{saturnIn}的土星给你出的题是：先选，再解释，或者不解释。",
      "Saturn {saturnIn} sets you this task: choose first and explain later, or not at all.",
    ],
  ],
  Scorpio: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是松开手，看什么会自己留下。",
      "With Saturn {saturnIn}, what you learn slowly is to open your hand and see what stays.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把最怕被人知道的那件事，告诉一个人。",
      "Saturn {saturnIn} sets you this task: tell one person the thing you least want known.",
    ],
  ],
  Sagittarius: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是把远方走成每天的路。",
      "With Saturn {saturnIn}, what you learn slowly is to turn the horizon into a daily walk.",
    ],
    [
      "{saturnIn}的土星给你出的题是：信一件事，也给它留个改主意的门。",
      "Saturn {saturnIn} sets you this task: believe in something, and leave it a door for changing your mind.",
    ],
  ],
  Capricorn: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是爬到半山腰，坐下来吃个橘子。",
      "With Saturn {saturnIn}, what you learn slowly is to sit down halfway up and eat an orange.",
    ],
    [
      "{saturnIn}的土星给你出的题是：不靠做成什么，也觉得自己站得住。",
      "Saturn {saturnIn} sets you this task: feel solid without having achieved a thing today.",
    ],
  ],
  Aquarius: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是和大家不一样，还坐在大家中间。",
      "With Saturn {saturnIn}, what you learn slowly is to be different and still sit in the middle.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把一个怪主意，做成别人也用得上的东西。",
      "Saturn {saturnIn} sets you this task: turn an odd idea into something others can use.",
    ],
  ],
  Pisces: [
    [
      "土星在{saturnIn}，你要慢慢学会的，是给柔软的心装一扇门。",
      "With Saturn {saturnIn}, what you learn slowly is to give a soft heart a door.",
    ],
    [
      "{saturnIn}的土星给你出的题是：把梦里那点东西，醒着做出来一件。",
      "Saturn {saturnIn} sets you this task: take one thing from your dreams and make it while you're awake.",
    ],
  ],
};

/** The same lesson as a title. */
export const saturnTitles: Record<SunSign, readonly Pair[]> = {
  Aries: [["先动身", "Set Out First"]],
  Taurus: [["够用就好", "Enough Is Enough"]],
  Gemini: [["一个问题问到底", "One Question, Fully Asked"]],
  Cancer: [["让人照顾一回", "Being Looked After"]],
  Leo: [["没有掌声的一场", "A Play Without Applause"]],
  Virgo: [["在九十分停笔", "Stop at Ninety Percent"]],
  Libra: [["选一个", "Choose One"]],
  Scorpio: [["松开手", "Open Your Hand"]],
  Sagittarius: [["把远方走近", "Bring the Horizon Closer"]],
  Capricorn: [["半山腰的橘子", "An Orange Halfway Up"]],
  Aquarius: [["坐在大家中间", "Sit in the Middle"]],
  Pisces: [["给心装扇门", "A Heart's Front Door"]],
};

/** The rising sign as a guest at a party. */
export const guests: Record<SunSign, readonly Pair[]> = {
  Aries: [
    ["第一个到、第一个下舞池的那位", "the one who's first to arrive and first to dance"],
    ["打翻了杯子、自己先笑起来的那位", "the one who knocks over a glass and laughs first"],
    ["提议现在就比一局的那位", "the one who wants to race somebody, now"],
    ["问“还等什么”的那位", "the one who asks what everybody is waiting for"],
  ],
  Taurus: [
    ["守着那盘好菜不挪窝的那位", "the one who has found the good dish and isn't moving"],
    ["摸着沙发问在哪儿买的那位", "the one who strokes the couch and asks where you got it"],
    ["带来自己做的面包的那位", "the one who brought homemade bread"],
    ["坐下就不打算走的那位", "the one who sits down and means to stay"],
  ],
  Gemini: [
    ["一晚上认识了所有人的那位", "the one who has met everybody by ten"],
    ["把两拨人聊成一拨的那位", "the one who talks two groups into one"],
    ["知道每条新闻后半截的那位", "the one who knows the second half of every story"],
    ["同时在两个房间说话的那位", "the one who's in the middle of two conversations in two rooms"],
  ],
  Cancer: [
    ["在厨房帮忙洗杯子的那位", "the one who's in the kitchen, washing glasses"],
    ["记得你不吃什么的那位", "the one who remembers what you don't eat"],
    ["走时给没来的人打包一份的那位", "the one who takes some home for whoever couldn't come"],
    ["挨着主人家的猫坐下的那位", "the one who sits down next to the cat"],
  ],
  Leo: [
    ["一进门灯好像亮了一档的那位", "the one whose entrance seems to turn up the lights"],
    ["带头唱生日歌的那位", "the one who starts the birthday song"],
    ["给每个人都准备了礼物的那位", "the one with a present for every single guest"],
    ["讲故事要站起来讲的那位", "the one who has to stand up to tell a story"],
  ],
  Virgo: [
    ["顺手把歪了的画扶正的那位", "the one who straightens the picture in passing"],
    ["提前问过停车在哪儿的那位", "the one who asked about parking beforehand"],
    ["悄悄把空瓶子分好类的那位", "the one who quietly sorts the empty bottles"],
    ["包里带着创可贴的那位", "the one with a Band-Aid in their bag"],
  ],
  Libra: [
    ["把两个吵架的人请去看阳台的那位", "the one who takes two quarreling guests to see the balcony"],
    ["穿得刚好合适的那位", "the one who's dressed exactly right"],
    ["替冷场的人接上话的那位", "the one who rescues a dying conversation"],
    ["夸了花瓶、又夸了花的那位", "the one who praises the vase and then the flowers"],
  ],
  Scorpio: [
    ["坐在角落、什么都看见了的那位", "the one in the corner who has seen everything"],
    ["散场后还在门口说悄悄话的那位", "the one who's still whispering at the door when it's over"],
    ["只和一个人聊了一晚上的那位", "the one who talked with one person all evening"],
    ["问了一句、把人问愣的那位", "the one whose single question left somebody speechless"],
  ],
  Sagittarius: [
    ["刚下飞机就来了的那位", "the one who came straight from the airport"],
    ["把阳台当成看星星的山顶的那位", "the one who treats the balcony like a mountaintop"],
    ["约大家下个月去爬山的那位", "the one who signs everybody up for a hike"],
    ["笑得最响、也最早说真话的那位", "the one with the loudest laugh and the first honest word"],
  ],
  Capricorn: [
    ["准时到、准时走的那位", "the one who comes on time and leaves on time"],
    ["修好了你家门铃的那位", "the one who fixes your doorbell"],
    ["边喝茶边问你计划的那位", "the one who asks about your plans over tea"],
    ["最后一个走、锁好门的那位", "the one who leaves last and locks up"],
  ],
  Aquarius: [
    ["带来一个谁也没玩过的游戏的那位", "the one who brought a game that nobody knows"],
    ["和修空调的师傅聊得最久的那位", "the one who has the longest talk with the repairman"],
    ["穿着两只不一样袜子的那位", "the one with two different socks"],
    ["问“为什么一定要切蛋糕”的那位", "the one who asks why it always has to be a cake"],
  ],
  Pisces: [
    ["跟着音乐闭上眼睛的那位", "the one who closes their eyes when the music starts"],
    ["坐错了桌子却交到朋友的那位", "the one who sat at the wrong table and made a friend"],
    ["记不住路、记得住气味的那位", "the one who forgets the way and remembers the smell"],
    ["临走抱了每个人的那位", "the one who hugs everybody goodbye"],
  ],
};
