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
    [
      "你的太阳落在{sunIn}，说好一起去的事，别人还在穿鞋，你已经在电梯口按着门了。",
      "Your Sun is {sunIn}, and while the others put on their shoes, you're holding the elevator.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你喜欢头一个试新菜，不好吃也不后悔。",
      "Born with the Sun {sunIn}, you're the first to try a new dish, and have no regrets if it's awful.",
    ],
    [
      "{sunIn}的太阳输了会说“再来一局”，赢了也这么说。",
      "A Sun {sunIn} says, “One more round,” when it loses, and also when it wins.",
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
    [
      "你的太阳落在{sunIn}，菜单翻来翻去，最后还是点上回那道。",
      "Your Sun is {sunIn}, and after a good look at the menu, you order what you had last time.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你买件外套要想很久，买了，能穿到朋友都认得它。",
      "Born with the Sun {sunIn}, you take forever to buy a coat, and then your friends know you by it.",
    ],
    [
      "{sunIn}的太阳不爱搬家，搬了，头一件事是把床铺好。",
      "A Sun {sunIn} hates to move, and when it has to, it makes the bed first.",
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
    [
      "你的太阳落在{sunIn}，书架上有一半的书，书签停在第三章。",
      "Your Sun is {sunIn}, and half the books on your shelf have a bookmark in chapter three.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你等一趟车的工夫，就知道了旁边那位要去哪儿。",
      "Born with the Sun {sunIn}, you know by the time the bus comes where the person next to you is going.",
    ],
    [
      "{sunIn}的太阳，同一件事能讲三个版本，每个都不假。",
      "A Sun {sunIn} has three versions of every story, all of them true.",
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
    [
      "你的太阳落在{sunIn}，旧车票、旧钥匙，抽屉里总有一格舍不得清。",
      "Your Sun is {sunIn}, and there's one drawer of old tickets and keys that you never clear out.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你跟人熟得慢，熟了，连他妈妈的生日都记得。",
      "Born with the Sun {sunIn}, you warm up slowly, and then you remember even the birthday of somebody's mother.",
    ],
    [
      "{sunIn}的太阳出门三天，就开始想自己的枕头。",
      "A Sun {sunIn} is away for three days and starts missing its own pillow.",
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
    [
      "你的太阳落在{sunIn}，朋友有喜事，你鼓掌鼓得最响。",
      "Your Sun is {sunIn}, and when a friend has good news, you clap the loudest.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你请客会多点两个菜，怕谁没吃好。",
      "Born with the Sun {sunIn}, you order two dishes too many, in case anybody goes home hungry.",
    ],
    [
      "{sunIn}的太阳肯认错，只要不是当着一屋子人。",
      "A Sun {sunIn} can admit a mistake, though not in front of a full room.",
    ],
  ],
  Virgo: [
    [
      "太阳在{sunIn}，你一眼看见那个错别字，也一眼看见谁昨晚没睡好。",
      "With the Sun {sunIn}, you spot the typo at once, and also who slept badly.",
    ],
    ["{sunIn}的太阳让你把“差不多”当成还没做完。", "To a Sun {sunIn}, “more or less” means it isn't done."],
    [
      "你的太阳落在{sunIn}，出门前你要摸三样东西：钥匙，手机，炉子的开关。",
      "Your Sun is {sunIn}, and before you leave, you check three things: keys, phone, and stove.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你帮人收拾箱子，能多装进两双鞋。",
      "Born with the Sun {sunIn}, you can repack anybody's suitcase so that two more pairs of shoes fit.",
    ],
    [
      "{sunIn}的太阳听见夸奖，先想起没做好的那一处。",
      "A Sun {sunIn} hears a compliment and thinks of the one spot that isn't right.",
    ],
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
    [
      "你的太阳落在{sunIn}，挂一幅画，你要退后看四回。",
      "Your Sun is {sunIn}, and when you hang a picture, you step back four times to look at it.",
    ],
    [
      "生在太阳走到{sunIn}的时候，蛋糕由你来切，谁也挑不出大小。",
      "Born with the Sun {sunIn}, you cut a cake so that nobody can find the bigger piece.",
    ],
    [
      "{sunIn}的太阳一个人看电影也行，只是看完很想找人聊。",
      "A Sun {sunIn} can go to the movies alone, and then badly needs somebody to talk to about it.",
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
    [
      "你的太阳落在{sunIn}，侦探小说看到一半，你已经盯上了那个人。",
      "Your Sun is {sunIn}, and halfway through a mystery, you've got your eye on the right person.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你要么不做，要做，就做到别人说“可以了”以后。",
      "Born with the Sun {sunIn}, you either leave a thing alone or go on after everyone else says it's done.",
    ],
    [
      "{sunIn}的太阳不爱说自己的事，别人却愿意把秘密告诉它。",
      "A Sun {sunIn} keeps its own business to itself, and people tell it theirs.",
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
    [
      "你的太阳落在{sunIn}，行李你十分钟就收好，只是没带袜子。",
      "Your Sun is {sunIn}, and you can pack in ten minutes, without socks.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你总觉得下一个路口更有意思，所以常常多走一个路口。",
      "Born with the Sun {sunIn}, you think it must get better around the next corner, so you usually walk one corner further.",
    ],
    [
      "{sunIn}的太阳学什么都先问有什么用，问完，又学了件没用的。",
      "A Sun {sunIn} asks what a thing is good for, and then learns something useless, for fun.",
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
    [
      "你的太阳落在{sunIn}，约好七点，你六点五十就在门口看表。",
      "Your Sun is {sunIn}, and for dinner at seven, you're outside at ten to, looking at your watch.",
    ],
    [
      "生在太阳走到{sunIn}的时候，别人在庆祝做完了，你已经在想明年怎么做。",
      "Born with the Sun {sunIn}, you're thinking about next year while the others celebrate that it's done.",
    ],
    [
      "{sunIn}的太阳买双好鞋要犹豫一个月，然后穿上八年。",
      "A Sun {sunIn} thinks about a good pair of shoes for a month and then wears them for eight years.",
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
    [
      "你的太阳落在{sunIn}，大家拍合照，你在看镜头后面那只鸟。",
      "Your Sun is {sunIn}, and in the group photo, you're the one looking at a bird.",
    ],
    [
      "生在太阳走到{sunIn}的时候，你会为一个没见过面的人争道理。",
      "Born with the Sun {sunIn}, you'll stand up for people you've never met.",
    ],
    [
      "{sunIn}的太阳，家里总有一样东西，客人见了要问是干什么用的。",
      "A Sun {sunIn} owns at least one thing that makes every guest ask what it's for.",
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
    [
      "你的太阳落在{sunIn}，你坐车会坐过站，因为窗外的云很好看。",
      "Your Sun is {sunIn}, and you miss your stop because the clouds are so good today.",
    ],
    [
      "生在太阳走到{sunIn}的时候，旁边有人难过，你会不知不觉放低声音。",
      "Born with the Sun {sunIn}, you lower your voice around sad people without noticing it.",
    ],
    [
      "{sunIn}的太阳，梦记得清楚，约会的时间倒要查一查。",
      "A Sun {sunIn} remembers its dreams in detail and has to look up when dinner is.",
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
    [
      "你的月亮落在{moonIn}，心里一急，就要马上做点什么，哪怕是擦窗。",
      "Your Moon is {moonIn}, and when you're upset, you have to do something at once, even if it's only washing the windows.",
    ],
    [
      "{moonIn}的月亮想念谁，等不到周末，当晚就去敲门。",
      "A Moon {moonIn} can't wait until the weekend to see somebody it misses, and knocks on the door tonight.",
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
    [
      "你的月亮落在{moonIn}，有人把热汤放到你手边，比说十句都管用。",
      "Your Moon is {moonIn}, and a hot bowl of soup does more for you than ten kind sentences.",
    ],
    [
      "{moonIn}的月亮喜欢每天差不多的早晨，杯子放在同一个地方。",
      "A Moon {moonIn} likes one morning to be like the next, with the cup where it always is.",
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
    [
      "你的月亮落在{moonIn}，睡不着的时候，你在脑子里给人写信。",
      "Your Moon is {moonIn}, and when you can't sleep, you write people letters in your head.",
    ],
    [
      "{moonIn}的月亮一难过就想聊点别的，聊完，难过也小了一号。",
      "A Moon {moonIn} would rather talk about something else when it's sad, and by the end, the sadness is a size smaller.",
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
    [
      "你的月亮落在{moonIn}，下雨的晚上，你要在心里数一遍，谁到家了。",
      "Your Moon is {moonIn}, and on a rainy night, you count in your mind who's home.",
    ],
    [
      "{moonIn}的月亮收着一些小纸条，写的人早就忘了。",
      "A Moon {moonIn} keeps little notes that whoever wrote them has long forgotten.",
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
    [
      "你的月亮落在{moonIn}，心里沉的那天，你会换件好看的衣服出门。",
      "Your Moon is {moonIn}, and when your heart's heavy, you put on something nice and go out.",
    ],
    [
      "{moonIn}的月亮疼起人来很大方，也盼着有人记得它的生日。",
      "A Moon {moonIn} spoils the people it loves, and hopes that somebody remembers its birthday.",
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
    [
      "你的月亮落在{moonIn}，你心疼一个人，会先看看他的鞋湿了没有。",
      "Your Moon is {moonIn}, and when you worry about people, you ask if their shoes are wet.",
    ],
    [
      "{moonIn}的月亮难过了不说，只是把同一件衬衫熨了两遍。",
      "A Moon {moonIn} doesn't say that it's sad, and irons the same shirt twice.",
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
    [
      "你的月亮落在{moonIn}，屋里的灯光不对，你的心情也不对。",
      "Your Moon is {moonIn}, and in the wrong light, you're in the wrong mood.",
    ],
    [
      "{moonIn}的月亮一个人难过一会儿，就想找个人一起难过。",
      "A Moon {moonIn} can be sad alone for a while, and then would like to be sad with somebody.",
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
    [
      "你的月亮落在{moonIn}，别人说“没事”，你听得出后面还有一句。",
      "Your Moon is {moonIn}, and when people say they're fine, you can hear the sentence after that.",
    ],
    [
      "{moonIn}的月亮哭的时候关着门，门外谁在等，它心里有数。",
      "A Moon {moonIn} cries behind a closed door, and knows very well who's waiting outside.",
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
    [
      "你的月亮落在{moonIn}，心里闷了，你就把窗全打开，放一首很远的地方的歌。",
      "Your Moon is {moonIn}, and when you feel shut in, you open every window and put on music from far away.",
    ],
    [
      "{moonIn}的月亮不爱被问“你在想什么”，爱被问“我们去哪儿”。",
      "A Moon {moonIn} doesn't like “What are you thinking?” and does like “Where shall we go?”",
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
    [
      "你的月亮落在{moonIn}，你安慰自己的办法，是把明天的事一样样写好。",
      "Your Moon is {moonIn}, and you comfort yourself by writing the list for tomorrow.",
    ],
    [
      "{moonIn}的月亮很少开口要抱，有人先抱了它，它能高兴好几天。",
      "A Moon {moonIn} seldom asks for a hug, and lives for days on one that it didn't have to ask for.",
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
    [
      "你的月亮落在{moonIn}，你心里热，脸上淡，熟人都学会了看你的耳朵红没红。",
      "Your Moon is {moonIn}, so you're warm inside and cool on the surface, and old friends look at your ears to see if they're red.",
    ],
    [
      "{moonIn}的月亮难过时会去帮一个不认识的人，帮完就好多了。",
      "A Moon {moonIn} gets over its sadness by helping a stranger.",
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
    [
      "你的月亮落在{moonIn}，听见别人哭，你的鼻子也酸了。",
      "Your Moon is {moonIn}, and when somebody cries, your own eyes sting.",
    ],
    [
      "{moonIn}的月亮白天收下太多，晚上要关了灯，慢慢倒出来。",
      "A Moon {moonIn} takes in too much by day, and lets it out slowly, with the lights off.",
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
    [
      "你的水星落在{mercuryIn}，会上冷场三秒，开口的多半是你。",
      "Your Mercury is {mercuryIn}, and when a meeting goes quiet for three seconds, it's usually you who speaks.",
    ],
    [
      "水星走在{mercuryIn}，说明书你只读第一行，就动手拼。",
      "Thanks to Mercury {mercuryIn}, you read the first line of the instructions and start building.",
    ],
    [
      "{mercuryIn}的水星说话带感叹号，连一声“早”都像发令枪。",
      "Mercury {mercuryIn} speaks in exclamation points, and even its “good morning” sounds like a starting gun.",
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
    [
      "你的水星落在{mercuryIn}，新东西学得慢，学会了，二十年后还会。",
      "Your Mercury is {mercuryIn}, so you learn slowly, and you'll still know it in twenty years.",
    ],
    [
      "水星走在{mercuryIn}，你讲起吃的，听的人都饿了。",
      "Thanks to Mercury {mercuryIn}, people get hungry when you talk about food.",
    ],
    [
      "{mercuryIn}的水星不爱换话题，别人说到下一件了，它还在想上一件。",
      "Mercury {mercuryIn} is still thinking about the last subject when everybody else is on the next.",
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
    [
      "你的水星落在{mercuryIn}，一个词有两个意思，你先想到好笑的那个。",
      "Your Mercury is {mercuryIn}, and if a word has two meanings, you think of the funny one first.",
    ],
    [
      "水星走在{mercuryIn}，你本来在查一个字，半小时后在看企鹅。",
      "Thanks to Mercury {mercuryIn}, you look up a word, and half an hour later you're reading about penguins.",
    ],
    [
      "{mercuryIn}的水星学口音很快，跟谁聊久了，就有点像谁。",
      "Mercury {mercuryIn} picks up accents, and after an hour, you sound a little like whoever you're with.",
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
    [
      "你的水星落在{mercuryIn}，接起电话，你先听声音，再听内容。",
      "Your Mercury is {mercuryIn}, and on the phone, you listen to the voice before the words.",
    ],
    [
      "水星走在{mercuryIn}，老照片上谁站在谁旁边，你都说得出缘故。",
      "Thanks to Mercury {mercuryIn}, you know why everyone in an old photo stands where they stand.",
    ],
    [
      "{mercuryIn}的水星聊到一半，会插一句“你冷不冷”。",
      "Mercury {mercuryIn} interrupts a good discussion to ask if you're cold.",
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
    [
      "你的水星落在{mercuryIn}，祝酒的话由你来说，说完有人擦眼睛。",
      "Your Mercury is {mercuryIn}, and when you give the toast, somebody has to find a tissue.",
    ],
    [
      "水星走在{mercuryIn}，你念菜单也念得像在宣布得奖名单。",
      "Thanks to Mercury {mercuryIn}, you read out a menu as if it were a list of winners.",
    ],
    [
      "{mercuryIn}的水星不怕话筒，怕的是说完没人出声。",
      "Mercury {mercuryIn} isn't afraid of a microphone, only of the silence afterward.",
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
    [
      "你的水星落在{mercuryIn}，别人说“十来个”，你说“十二个”。",
      "Your Mercury is {mercuryIn}, and where others say “about ten,” you say “twelve.”",
    ],
    [
      "水星走在{mercuryIn}，你的购物单是按货架的顺序写的。",
      "Thanks to Mercury {mercuryIn}, your shopping list is in the order of the aisles.",
    ],
    [
      "{mercuryIn}的水星问一句“具体哪天”，空话就成了计划。",
      "Mercury {mercuryIn} wants to know which day exactly, and talk turns into a plan.",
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
    [
      "你的水星落在{mercuryIn}，说“我不同意”之前，你会先同意三句。",
      "Your Mercury is {mercuryIn}, and before you disagree, you agree three times.",
    ],
    [
      "水星走在{mercuryIn}，两个人说拧了，你替他们各说一句，就说通了。",
      "Thanks to Mercury {mercuryIn}, you can explain two people to each other in one sentence each.",
    ],
    [
      "{mercuryIn}的水星，连请假条都写得让人想留着。",
      "Mercury {mercuryIn} writes even a sick note so that people want to keep it.",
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
    [
      "你的水星落在{mercuryIn}，人家说了一大段，你问的是他跳过去的那一句。",
      "Your Mercury is {mercuryIn}, and after a long speech, you ask about the one thing that was left out.",
    ],
    [
      "水星走在{mercuryIn}，合同你会看到最小的那行字。",
      "Thanks to Mercury {mercuryIn}, you read the fine print, and then the finer print.",
    ],
    [
      "{mercuryIn}的水星说一声“有意思”，对方最好再想一想。",
      "Mercury {mercuryIn} says, “Interesting,” and people do well to think again.",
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
    [
      "你的水星落在{mercuryIn}，有人问你车站怎么走，你会顺便推荐一座城市。",
      "Your Mercury is {mercuryIn}, and if people ask you the way to the station, you recommend a city, too.",
    ],
    [
      "水星走在{mercuryIn}，外语你敢说，错了也说得很大声。",
      "Thanks to Mercury {mercuryIn}, you speak foreign languages bravely, mistakes included.",
    ],
    [
      "{mercuryIn}的水星今天说“肯定”，明天补一句“大概”。",
      "Mercury {mercuryIn} says “definitely” and adds a “probably” the next day.",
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
    [
      "你的水星落在{mercuryIn}，你的邮件只有三行，第三行是日期。",
      "Your Mercury is {mercuryIn}, and your emails have three lines, the third of which is a date.",
    ],
    [
      "水星走在{mercuryIn}，别人越聊越热闹，你在纸上记下了谁做什么。",
      "Thanks to Mercury {mercuryIn}, while the others get carried away, you write down who does what.",
    ],
    [
      "{mercuryIn}的水星不爱说“马上”，说了就真的是马上。",
      "Mercury {mercuryIn} rarely says “right away,” and when it does, it means it.",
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
    [
      "你的水星落在{mercuryIn}，你打的比方里，有章鱼、卫星和电饭锅。",
      "Your Mercury is {mercuryIn}, and your comparisons involve octopuses, satellites, and rice cookers.",
    ],
    [
      "水星走在{mercuryIn}，散会前你问了一个没人想过的问题，会又开了半小时。",
      "Thanks to Mercury {mercuryIn}, you ask something new just as a meeting ends, and it goes on for another half hour.",
    ],
    [
      "{mercuryIn}的水星爱给东西起外号，起完全家都跟着叫。",
      "Mercury {mercuryIn} gives things nicknames, and soon the whole family uses them.",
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
    [
      "你的水星落在{mercuryIn}，听人讲话你会走神，回来时带着答案。",
      "Your Mercury is {mercuryIn}, and your mind wanders off while people talk, and comes back with the answer.",
    ],
    [
      "水星走在{mercuryIn}，歌你听一遍就会，电话号码听五遍也记不住。",
      "Thanks to Mercury {mercuryIn}, you know a song after hearing it once, and forget a phone number after hearing it five times.",
    ],
    [
      "{mercuryIn}的水星写张生日卡要想很久，写出来两行，人家看了很久。",
      "Mercury {mercuryIn} takes an hour over two lines on a birthday card, and people take their time reading them.",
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
    [
      "你的土星落在{saturnIn}，开头总比别人慢半拍，开了头，就很少回头。",
      "Your Saturn is {saturnIn}, so you start half a beat late, and rarely turn back once you have.",
    ],
    [
      "{saturnIn}的土星要你练的是生气，练到说得出为什么，也说得出要什么。",
      "Saturn {saturnIn} has you practice being angry, until you can say what it's about and what you want.",
    ],
    [
      "土星守在{saturnIn}，总把没人带路的事交给你，一回比一回，你敢多走几步。",
      "Saturn keeps watch {saturnIn} and hands you the jobs that nobody can explain, and every time, you dare a little more.",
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
    [
      "你的土星落在{saturnIn}，冰箱里总要多备一点，过些年你会发现，少一半也够。",
      "Your Saturn is {saturnIn}, so you like to keep the fridge full, and find out over the years that half would do.",
    ],
    [
      "{saturnIn}的土星要你练的是享受，先把好杯子拿出来，平常日子就用。",
      "Saturn {saturnIn} has you practice enjoying things, beginning with the good cups on a plain weekday.",
    ],
    [
      "土星守在{saturnIn}，盼着你相信，什么都不带，人家也高兴你来。",
      "Saturn keeps watch {saturnIn}, hoping you'll believe that people are glad to see you even if you bring nothing.",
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
    [
      "你的土星落在{saturnIn}，小时候怕被点名的那个人，后来大家等着听他说。",
      "Your Saturn is {saturnIn}, and the child who was afraid of being called on becomes somebody people wait to hear.",
    ],
    [
      "{saturnIn}的土星要你练的是关掉别的窗口，只留一个，读完。",
      "Saturn {saturnIn} has you practice closing all the tabs but one, and reading that one through.",
    ],
    [
      "土星守在{saturnIn}，盼着你少说一句聪明话，多问一句“后来呢”。",
      "Saturn keeps watch {saturnIn}, hoping you'll say one clever thing less and ask once more what happened then.",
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
    [
      "你的土星落在{saturnIn}，你很早就会照顾家里，后来才学会在家里撒个娇。",
      "Your Saturn is {saturnIn}, so you learned early to take care of things at home, and only later to be a little spoiled there.",
    ],
    [
      "{saturnIn}的土星要你练的是说一句“我想家了”，说给一个肯听的人。",
      "Saturn {saturnIn} has you practice saying “I'm homesick” to somebody who'll listen.",
    ],
    [
      "土星守在{saturnIn}，家该是什么样，让你自己一件一件地添。",
      "Saturn keeps watch {saturnIn} and lets you furnish your idea of home yourself, one piece at a time.",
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
    [
      "你的土星落在{saturnIn}，别人夸你，你会退半步，年头多了，也站得住说声谢谢。",
      "Your Saturn is {saturnIn}, so praise makes you step back, and with the years, you learn to stand there and say thank you.",
    ],
    [
      "{saturnIn}的土星要你练的是玩，认真地玩，玩到忘了好不好看。",
      "Saturn {saturnIn} has you practice playing, seriously, until you forget what it looks like.",
    ],
    [
      "土星守在{saturnIn}，盼着你自己会开灯，不用等别人来开。",
      "Saturn keeps watch {saturnIn}, hoping you'll find your own light switch instead of waiting for somebody to turn it on.",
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
    [
      "你的土星落在{saturnIn}，抽屉要理到最里面才安心，过些年，你会放过最里面那一格。",
      "Your Saturn is {saturnIn}, and you'd like every drawer tidy to the very back, until one day you let the back be.",
    ],
    [
      "{saturnIn}的土星要你练的是找人帮忙，趁事情还小的时候。",
      "Saturn {saturnIn} has you practice asking for help while the problem's still small.",
    ],
    [
      "土星守在{saturnIn}，盼着你认真对待每件小事，也这样对待休息。",
      "Saturn keeps watch {saturnIn}, hoping you'll take rest as seriously as you take every little thing.",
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
    [
      "你的土星落在{saturnIn}，你总替两个人着想，慢慢会先想到其中一个，就是你。",
      "Your Saturn is {saturnIn}, so you always think for two, and slowly learn to start with one of them, yourself.",
    ],
    [
      "{saturnIn}的土星要你练的是好好吵一架，吵完还坐在一张桌上。",
      "Saturn {saturnIn} has you practice a proper argument, after which you both stay at the table.",
    ],
    [
      "土星守在{saturnIn}，让你答应人之前想很久，想好了的，你多半守得住。",
      "Saturn keeps watch {saturnIn}, so you think for a long time before you promise, and then you usually keep it.",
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
    [
      "你的土星落在{saturnIn}，你进门先看出口在哪儿，后来有一间屋子，让你忘了看。",
      "Your Saturn is {saturnIn}, so you look for the exit first, and one day there's a room where you forget to.",
    ],
    [
      "{saturnIn}的土星要你练的是借东西，借给人，也跟人借。",
      "Saturn {saturnIn} has you practice lending things, and borrowing them, too.",
    ],
    [
      "土星守在{saturnIn}，看你一个人扛过不少事，盼着你下回叫上谁。",
      "Saturn keeps watch {saturnIn}, has seen you get through a lot alone, and hopes you'll call somebody next time.",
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
    [
      "你的土星落在{saturnIn}，有些道理你懂得很早，真的信它，又过了好几年。",
      "Your Saturn is {saturnIn}, so you understood some things early, and took a few more years to believe them.",
    ],
    [
      "{saturnIn}的土星要你练的是读完一本厚书，一天两页也行。",
      "Saturn {saturnIn} has you practice finishing a thick book, at two pages a day if need be.",
    ],
    [
      "土星守在{saturnIn}，知道你想去的地方远，盼着你今天走到哪儿，就在哪儿好好吃饭。",
      "Saturn keeps watch {saturnIn}, knows how far you want to go, and hopes you'll have a proper dinner wherever today's road ends.",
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
    [
      "你的土星落在{saturnIn}，从小管钥匙的总是你，慢慢也敢把钥匙交给别人。",
      "Your Saturn is {saturnIn}, so you've always been the one with the keys, and slowly you dare to hand them over.",
    ],
    [
      "{saturnIn}的土星要你练的是早走一次，什么理由也不编。",
      "Saturn {saturnIn} has you practice leaving early once, without inventing a reason.",
    ],
    [
      "土星守在{saturnIn}，盼着你修路的时候抬抬头，看看路边开了什么花。",
      "Saturn keeps watch {saturnIn}, hoping you'll look up from building the road and see what's blooming beside it.",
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
    [
      "你的土星落在{saturnIn}，你在人群边上站过很久，后来发现，边上也有一群人。",
      "Your Saturn is {saturnIn}, so you stood at the edge of the crowd for years, and then found that there's a crowd at the edge, too.",
    ],
    [
      "{saturnIn}的土星要你练的是麻烦朋友，半夜的电话也算。",
      "Saturn {saturnIn} has you practice being a nuisance to your friends, phone calls at midnight included.",
    ],
    [
      "土星守在{saturnIn}，不管你守不守旧规矩，只盼你自己立一条，守得住。",
      "Saturn keeps watch {saturnIn} and doesn't mind if you break old rules, as long as you make one of your own and keep it.",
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
    [
      "你的土星落在{saturnIn}，别人的难处，你容易背回家，慢慢会送到门口就好。",
      "Your Saturn is {saturnIn}, so you tend to carry other people's troubles home, and slowly learn to see them only to the door.",
    ],
    [
      "{saturnIn}的土星要你练的是给发呆定个闹钟，响了就起来。",
      "Saturn {saturnIn} has you practice daydreaming by the clock, and getting up when it rings.",
    ],
    [
      "土星守在{saturnIn}，劝你把直觉写下来，过一个月再对一对。",
      "Saturn keeps watch {saturnIn}, and suggests writing down your hunches and checking them in a month.",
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
