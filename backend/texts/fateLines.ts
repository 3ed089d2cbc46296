/*
 * Holds the short texts for a single day, sorted so that a few lists give many different days. An
 * air is looked up by element and an ending by blessing level, independently of each other, and
 * the two together make the day's saying. With 6 airs for wood and 10 endings for `middle`, a wood
 * day at that level has 60 possible sayings. Tips stand alone and are looked up by the element
 * that helps, which need not be the element of the day. The `Record` types make the compiler ask
 * for each element and level, but they accept an empty list.
 */
import type { ElementKey } from "#/contract/common";
import type { BlessingLevel } from "#/contract/dailySign";
import type { Pair } from "./choose";

/** The air of a day, by the element of its stem; any of the endings below can follow. */
export const airs: Record<ElementKey, readonly Pair[]> = {
  wood: [
    ["草木拔节的一天。", "A day of green shoots."],
    ["风里有树叶的声音。", "Leaves are talking in the wind."],
    ["今天像清晨刚推开的窗。", "A day like a window opened at dawn."],
    ["土里有粒种子在翻身。", "Somewhere a seed is turning over."],
    ["今天的气往上长。", "The day grows upward."],
    ["新枝总是弯着伸出去的。", "New branches reach out in curves."],
  ],
  fire: [
    ["灯火明亮的一天。", "A day with the lamps lit."],
    ["日头照进屋里三分。", "Sun falls a little way into the room."],
    ["锅里的水快开了。", "The kettle is close to singing."],
    ["今天的话说出口会带着热气。", "Words come out warm today."],
    ["今天像坐在灶台边上。", "Like sitting by the kitchen stove."],
    ["云缝里漏下一束光。", "A beam slips through the clouds."],
  ],
  earth: [
    ["脚下踏实的一天。", "A day with ground underfoot."],
    ["山不说话，也一直在。", "The mountain says nothing and stays."],
    ["今天像刚翻过的田。", "A day like a field just turned."],
    ["屋檐底下最好说话。", "Talk comes easily under the eaves."],
    ["今天适合慢慢来。", "The day likes a slow hand."],
    ["陶土在手里渐渐成形。", "Clay takes shape in the hand."],
  ],
  metal: [
    ["天高气清的一天。", "A clear, high sky."],
    ["今天像刚擦过的镜子。", "A day like a mirror just wiped."],
    ["钟声一下是一下。", "The bell strikes one note at a time."],
    ["风一过，话也短了。", "A breeze comes by and sentences grow short."],
    ["今天看事情，轮廓分明。", "Things have clean outlines today."],
    ["剪刀快，线头就少。", "Sharp scissors leave few loose ends."],
  ],
  water: [
    ["水往低处走，也走得很远。", "Water takes the low road and goes far."],
    ["今天像下过一场小雨。", "As if after light rain."],
    ["今天心思活。", "Thoughts run freely today."],
    ["河面平静，底下在流。", "The river looks still and keeps moving."],
    ["茶水清了，叶子才沉下去。", "The leaves have sunk and the tea is clear."],
    ["月亮照着井水。", "The moon looks into the well."],
  ],
};

/**
 * The level sets how much a line asks of the reader: `superior_plus` urges them to begin, `middle`
 * keeps to ordinary habits, and `inferior` advises rest and smaller steps without foretelling
 * anything bad. An ending can follow an air of any element, so it shouldn't mention wood, fire or
 * the like. Airs and endings are both whole sentences with their own full stops, so joining them
 * takes only a space in English and nothing in Chinese. The lists differ in length, 5, 8, 10 and
 * 8, so an index has to be worked out from the list it is used on: 9 exists under `middle` alone.
 */
export const endings: Record<BlessingLevel, readonly Pair[]> = {
  superior_plus: [
    ["想做的那件事，今天就动手。", "The thing you want to do, begin it today."],
    ["放开手脚，记得叫上同伴。", "Stretch out, and bring someone along."],
    ["把藏了很久的想法拿出来晒晒。", "Take out the idea you have kept so long."],
    ["顺的时候，替别人也留一盏灯。", "While it goes well, leave a lamp on for someone else."],
    ["你的步子和日子合拍，往前走一段。", "Your step and the day's agree; walk on a little."],
  ],
  superior: [
    ["适合开口，也适合开头。", "Good for speaking up, and for beginning."],
    ["把拖着的那件事往前推一步。", "Move the thing you have put off one step on."],
    ["见想见的人，说说近况。", "See someone you like and swap news."],
    ["手上的活会越做越顺。", "The work in your hands warms as you go."],
    ["试一次新的做法，不必一次就成。", "Try it a new way; it needn't work the first time."],
    ["答应自己的小事，今天兑现。", "Keep one small promise to yourself."],
    ["多走一站路，看看街上的样子。", "Walk one stop further and look at the street."],
    ["心里亮堂，说话就简单。", "With a bright mind, plain words will do."],
  ],
  middle: [
    ["照平常的样子过，就很好。", "Live it as usual, and that is plenty."],
    ["先做完手边这一件。", "Finish the one in front of you first."],
    ["不赶路，也不停下。", "No rush, and no standing still."],
    ["给自己泡杯茶，再看下一封邮件。", "Make tea, then open the next e-mail."],
    ["留一点时间收拾桌面和心情。", "Keep a little time to tidy the desk and the mood."],
    ["多听一句，少猜一句。", "Listen once more, guess once less."],
    ["把今天过成能睡好的一天。", "Make it a day you can sleep well after."],
    ["小事做细，大事不急。", "Small things with care, big ones in their time."],
    ["午饭后走十分钟，下午会清醒些。", "Ten minutes' walk after lunch clears the afternoon."],
    ["有一件好笑的事在等你发现。", "Somewhere there is something funny to notice."],
  ],
  inferior: [
    ["今天省着点力气，早些回家。", "Go easy on your strength and head home early."],
    ["大决定放一放，先睡个好觉。", "Let the big decision rest and sleep well first."],
    ["慢半拍，正好看清楚。", "Half a beat slower, and you see it clearly."],
    ["话少一点，水多喝一点。", "Fewer words, more water."],
    ["只做三件事，做完就收工。", "Three things only, then call it a day."],
    ["不顺手的时候，换件容易的先做。", "When it won't go, pick up something easier."],
    ["对自己说话，用对朋友的口气。", "Speak to yourself as you would to a friend."],
    ["把伞带上，把期待放轻。", "Bring an umbrella and travel light on hopes."],
  ],
};

/** Small things to do with an element that helps. */
export const dayTips: Record<ElementKey, readonly Pair[]> = {
  wood: [
    ["把想学的那样东西，今天学五分钟。", "Give five minutes to the thing you want to learn."],
    ["换一条有行道树的路走。", "Take the street with the trees."],
    ["吃一口当季的菜，尝尝今年的味道。", "Taste something in season."],
    ["把头发、衣领或一盆花理一理。", "Trim something: hair, a collar, a pot of flowers."],
    ["想添点力气，就去有树的地方站一会儿。", "For a little strength, stand among trees for a while."],
    ["今天的小药方：伸个懒腰，吃点绿叶菜。", "Today's small remedy: a good stretch and something leafy."],
    ["穿一点绿，或者给植物浇浇水。", "Wear a touch of green, or water a plant."],
    ["翻开一本新书的第一页也算数。", "Opening the first page of a new book counts."],
    ["写一个只有开头的计划就好。", "A plan with only a beginning will do."],
  ],
  fire: [
    ["给朋友发一张今天的天空。", "Send a friend a picture of today's sky."],
    ["中午出去走走，让脸晒到一点光。", "Go out at noon and let some light reach your face."],
    ["放一首能跟着哼的歌。", "Play a song you can hum along to."],
    ["夸一个人，夸得具体些。", "Praise someone, and be specific."],
    ["想暖一点，就晒十分钟太阳。", "For some warmth, ten minutes of sun."],
    ["今天的小药方：喝口热汤，讲个笑话。", "Today's small remedy: hot soup and a joke."],
    ["把屋里的灯开亮一盏。", "Turn on one more lamp in the room."],
    ["动到微微出汗，心里会松快。", "Move until you sweat a little; the mind loosens."],
    ["对谁笑一下，先从镜子里的开始。", "Smile at someone, beginning with the one in the mirror."],
  ],
  earth: [
    ["买点实在的东西：米、鸡蛋、一束葱。", "Buy something plain: rice, eggs, spring onions."],
    ["坐下来，把一杯水喝完再起身。", "Sit down and finish a glass of water before you get up."],
    ["把明天要穿的衣服今晚叠好。", "Fold tomorrow's clothes tonight."],
    ["摸一摸木头、棉布或猫。", "Touch something real: wood, cotton, a cat."],
    ["想安稳一点，就按时吃饭。", "To feel steadier, eat on time."],
    [
      "今天的小药方：赤脚踩踩地，收拾一个角落。",
      "Today's small remedy: bare feet on the floor and one tidy corner.",
    ],
    ["走路慢一点，脚跟先着地。", "Walk slower, heel first."],
    ["煮一锅粥，等它自己变稠。", "Cook some porridge and let it thicken by itself."],
    ["守住一个小约定，心就不飘。", "Keep one small promise and you stop drifting."],
  ],
  metal: [
    ["把手机桌面清掉一排图标。", "Clear one row of icons from your phone."],
    ["站直一点，肩膀往后收一收。", "Stand a little straighter, shoulders back."],
    ["给一件拖着的事定一个确切的日子。", "Give the thing you keep putting off an exact date."],
    ["听见自己的呼吸，就算休息过了。", "Hear your own breath once; that counts as rest."],
    ["想清爽一点，就删掉十张旧照片。", "To feel clearer, delete ten old photos."],
    [
      "今天的小药方：开窗，深呼吸，擦一面镜子。",
      "Today's small remedy: open the window, breathe, wipe a mirror.",
    ],
    ["把一句话改短，再发出去。", "Shorten one sentence before you send it."],
    ["听一会儿没有歌词的曲子。", "Listen to something without words."],
    ["做完一件，划掉一件，很解气。", "Finish one, cross it off; it feels good."],
  ],
  water: [
    ["洗个热水澡，什么也别带进去想。", "Take a warm shower and leave your thoughts outside."],
    ["想不通就换个姿势，或者换个房间。", "Stuck? Change your posture, or the room."],
    ["晚上把灯调暗一格，早点安静下来。", "Dim the lights a notch tonight and let it grow quiet early."],
    ["问问自己渴不渴，再问自己累不累。", "Ask yourself if you are thirsty, then if you are tired."],
    ["想松一点，就多喝水，泡泡脚。", "To loosen up, drink water and soak your feet."],
    ["今天的小药方：早睡半小时。", "Today's small remedy: half an hour more sleep."],
    ["沿着河，或者沿着一首歌，走一段。", "Follow a river for a while, or a song."],
    ["写下三行心事，合上本子。", "Write three lines of what's on your mind and close the book."],
    ["有些事先放着，让它自己沉一沉。", "Leave some things standing until they settle."],
  ],
};
