/*
 * Supplies the bilingual health sentences for a day, sorted into three lists by how strong the day
 * is. The module holds data and nothing that runs: the tide names the list, and the list offers
 * interchangeable sentences. High lines invite effort, middle lines keep to habits, and low lines
 * cut effort down, so the tide must be worked out before a line is picked. The import brings in a
 * type alone and is erased on compiling, so loading this module doesn't load the tides module.
 * Code that needs a tide from a number has to import tideOf from there itself.
 */
import type { Lines } from "./tides";

/**
 * The lists differ in length: 11 high, 14 middle and 12 low. An index has to be bounded by the
 * list it goes into, since 13 is the last middle line but lies past the end of the other two. The
 * annotation makes the compiler demand all three keys, yet an empty list would still satisfy it,
 * so keep at least one pair in each. Every pair puts Chinese first and English second, with
 * position as the only mark of language. The halves share a thought, not a wording: one centimetre
 * in Chinese is half an inch in English.
 */
export const healthLines: Lines = {
  high: [
    [
      "腿脚有劲，早一站下车，看看那条总是坐过的街。",
      "Your legs are game today. Get off a stop early and see what's on that street.",
    ],
    [
      "精神足，给晚上留一点，它也有安排。",
      "Plenty in the tank. Save some for the evening; it has plans too.",
    ],
    ["胃口好就吃点脆的，嚼出声来也没关系。", "You're hungry in the good way. Eat something that crunches."],
    ["伸展五分钟，你会觉得自己高了一厘米。", "Stretch for five minutes and enjoy being half an inch taller."],
    [
      "今天适合出点汗，擦地板擦得起劲也算。",
      "Work up a sweat, even if it's just some very ambitious mopping.",
    ],
    ["气色不错，有人会问你最近用了什么。", "You look rested. Let them think it's the moisturizer."],
    ["身上轻快，学个新动作，倒立先算了。", "A good day to learn one new move. Maybe not the headstand."],
    [
      "浇点水、见点光、透口气，你今天像棵好养的植物。",
      "Water, light, a bit of air: you're an easy plant to keep today.",
    ],
    [
      "身体心情好，问问它想要什么，别光使唤它。",
      "Your body is in a good mood. For once, ask what it wants instead of what it can do.",
    ],
    ["放首歌，穿着袜子在厨房跳完它。", "Kitchens were made for dancing. One song, sock feet."],
    [
      "力气有富余，帮人搬点东西，记得先蹲下再起身。",
      "You've got strength to lend. Help someone carry something, and lift with your knees.",
    ],
  ],
  middle: [
    [
      "坐满一个钟头就去窗边站站，看什么都行。",
      "Once an hour, get up and look out the window. No report required.",
    ],
    ["晚饭少吃一口，枕头会谢你。", "Stop one bite before full. Your pillow will notice."],
    [
      "肩膀又悄悄爬到耳朵边了，放它下来。",
      "Check your shoulders. They've crept up to your ears again; let them down.",
    ],
    ["把水杯放在手本来就会去的地方。", "Keep a glass of water where your hand already goes."],
    ["照平常的钟点睡下，就是今天的补品。", "Going to bed at your usual time is today's vitamin."],
    ["牙别咬那么紧，今天没有比赛。", "Unclench your jaw. There, that was a workout."],
    ["电话站着打，话会短，腰会谢你。", "Take your calls standing up. You'll be healthier, and briefer."],
    [
      "眼睛看了一天近处，找棵最远的树给它看。",
      "Your eyes have been reading all day. Show them the farthest tree you can find.",
    ],
    ["饭后出去走走，走到想回来为止。", "Walk after dinner until you feel like coming back."],
    [
      "零食挑最爱的一样，坐下来吃，强过站着吃三样。",
      "Pick one treat and sit down for it. It beats three eaten standing.",
    ],
    [
      "包里多带一件衣服，用得上是聪明，用不上是从容。",
      "Bring the extra layer. You'll either need it or get to be smug about it.",
    ],
    ["到处找钥匙？好，今天的步数有一半了。", "Can't find your keys? Good, that's half your steps."],
    ["嚼慢一点，菜里有个味道你一直没尝出来。", "Chew slower. There's a flavor in there you've been missing."],
    ["打哈欠是身体在举手，请它发言。", "A yawn is your body raising its hand. Call on it."],
  ],
  low: [
    ["今天电量不高，能坐着做的就别站着。", "Low battery today. If it can be done sitting down, sit."],
    [
      "午后眯一刻钟，闹钟放到够不着的地方。",
      "Close your eyes for fifteen minutes after lunch, with the alarm across the room.",
    ],
    ["少一杯咖啡，多一条毯子。", "One coffee less, one blanket more."],
    [
      "腰在跟你说话，换把椅子回答它。",
      "Your back is trying to tell you something. Answer with a better chair.",
    ],
    [
      "胃今天想被当小孩哄，给它点热的、软的。",
      "Eat something warm and soft. Your stomach wants to be babied.",
    ],
    ["眼睛酸了就闭一会儿，世界还在原地。", "Rest your eyes. The world will be right where you left it."],
    [
      "哪里不对劲有些日子了，就去看医生，这不叫娇气。",
      "If something's been bothering you for a while, see a doctor. That's not fussing, that's sense.",
    ],
    ["早点躺下吧，被窝里不开会。", "Lie down early. No meetings are held under the covers."],
    [
      "跑步改成散步，散步改成在阳台站一分钟，都算。",
      "Trade the workout for a walk, or the walk for a minute on the porch. All of it counts.",
    ],
    ["头沉沉的，先喝杯水，再怪天气。", "Heavy head? Drink a glass of water first, blame the weather second."],
    ["穿最舒服的那件，对，就是洗得发白的那件。", "Wear the comfortable one. Yes, that one."],
    ["困不是懒，是前几天寄来的账单。", "Being tired isn't laziness. It's last week sending its bill."],
  ],
};
