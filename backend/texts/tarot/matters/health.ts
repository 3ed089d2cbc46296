/*
 * Answers questions about health with one everyday suggestion for each theme, looked up directly
 * in a constant table. Two kinds of advice share it. Themes such as `nurture`, `order` and
 * `steady` stay with habits: sleep, food, movement and rest. Where a complaint, a checkup or a
 * treatment comes up, as in `guide`, `shake`, `fog`, `call` and `choose`, the line leads to a
 * doctor or an examination. The theme alone selects the line, so the text can't take account of
 * what the reader actually suffers from.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Because a line is shown without knowledge of the reader's condition, the wording keeps to modest
 * steps and names no diagnosis or drug. `shake` tells the reader not to guess at a sudden
 * complaint, and `heal` keeps the follow-up appointments even while things improve; dropping those
 * halves would turn the lines into advice to sit it out. Amounts are small and match in both
 * languages: 一成 in `excess` is a tenth, so 60 minutes of training become 54. In `doubt` two missed
 * days lead to the third, so those two numbers have to change together.
 */
export const healthLines: Record<Theme, Pair> = {
  begin: [
    "从一个小得不好意思拒绝的习惯开始养身体，比如饭后走十分钟。",
    "Begin with a healthy habit too small to refuse, such as a ten-minute walk after meals.",
  ],
  skill: [
    "懂自己的身体也是本领，记一周的睡眠和饮食，就有眉目。",
    "Knowing your own body is a skill, and a week's notes on sleep and food will show a pattern.",
  ],
  inner: [
    "身体小声说话的时候就听，别等它喊。",
    "Listen while your body whispers, and don't wait until it shouts.",
  ],
  nurture: [
    "一顿热饭、一觉睡足，是最便宜的补药。",
    "A hot meal and a full night's sleep are the cheapest tonic.",
  ],
  order: [
    "给睡觉定一个钟点，身体比你更守约。",
    "Fix an hour for bed, and your body will keep the appointment better than you do.",
  ],
  guide: [
    "身体不舒服就去看医生，把症状写在纸上带着去。",
    "If something feels wrong, see a doctor, and bring your symptoms on paper.",
  ],
  union: ["找个人一起运动，偷懒的借口就少一半。", "Exercise with somebody, and half your excuses disappear."],
  drive: [
    "精神好的时候多动一动，也给明天留两分力。",
    "Move while you feel lively, and keep a little strength for tomorrow.",
  ],
  gentle: [
    "对身体温和一点，慢走也是走，少吃一口也是进步。",
    "Be gentle with your body: a slow walk is a walk, and one bite less is progress.",
  ],
  alone: [
    "少赴两个局，安静的晚上最能把人补回来。",
    "Skip two gatherings, because quiet evenings put a body back together.",
  ],
  turn: [
    "身体的状态有高有低，低的那几天少做决定，多喝水。",
    "Your condition has its highs and lows, and on the low days decide less and drink more water.",
  ],
  fair: ["欠身体的觉要还，先还一小时。", "Lost sleep must be repaid, so return one hour."],
  pause: [
    "停下来养一养不会落后，躺着看天花板也算休息。",
    "A pause for your health sets nobody back, and even looking at the ceiling is rest.",
  ],
  end: [
    "有一样伤身的习惯可以告别了，就从这一次不碰开始。",
    "One unhealthy habit can go now, beginning with leaving it alone this once.",
  ],
  bound: [
    "停不下来的那样东西最伤身，换个手够不着的地方放。",
    "What you can't stop reaching for wears out the body, so put it where your hand won't find it.",
  ],
  shake: [
    "突然的不适别自己猜，早检查，早安心。",
    "Don't guess at a sudden complaint, since an early check brings early peace of mind.",
  ],
  hope: [
    "身体好转，往往先露在睡眠和胃口上，留意这些小信号。",
    "Improvement tends to show first in sleep and appetite, so watch for these small signs.",
  ],
  fog: [
    "网上搜来的病都比真的吓人，关掉页面，挂个号。",
    "Illnesses found online are scarier than real ones, so close the page and make an appointment.",
  ],
  joy: [
    "笑和晒太阳都该写进药方，每天各来一点。",
    "Laughter and sunlight belong in the prescription, a little of each every day.",
  ],
  call: [
    "该做的检查别再往后推，挑个日子约上。",
    "Stop postponing the checkup you are due, and pick a day for it.",
  ],
  whole: [
    "身和心是一件衣服的两面，心事说完，肩膀也会松。",
    "Body and mind are two sides of one coat, and when the worry is told, the shoulders loosen.",
  ],
  load: ["累是身体递来的假条，批了它。", "Tiredness is your body's request for leave, so approve it."],
  strife: [
    "别跟身体赌气，它输了，就是你输了。",
    "Don't pick a fight with your body, because if it loses, so do you.",
  ],
  hurt: [
    "难过会住进胃里和后背，给它一条出路：哭、说，或者走路。",
    "Sorrow settles in the stomach and the back, so give it a way out by crying, talking, or walking.",
  ],
  worry: [
    "越怕睡不着越睡不着，起来坐十分钟，再躺下。",
    "The fear of a sleepless night keeps you awake, so get up for ten minutes and lie down again.",
  ],
  lack: [
    "身体最先缺的是觉、水和阳光，先补这三样。",
    "What a body runs out of first is sleep, water, and daylight, so refill these three.",
  ],
  hold: [
    "把绷着的肩膀放下来，每隔一小时深呼吸三次。",
    "Drop the shoulders you are holding up, and take three deep breaths every hour.",
  ],
  wait: ["身体恢复有自己的钟表，催它只会更慢。", "Recovery has its own clock, and hurrying only slows it."],
  past: [
    "旧伤和老毛病先照看好，它们最爱在换季时敲门。",
    "Look after old injuries first, since they like to knock when the season changes.",
  ],
  choose: [
    "两种治法拿不准时，听医生的，也问清各自的代价。",
    "Between two treatments, listen to your doctor, and ask what each one costs you.",
  ],
  speak: [
    "哪里疼、疼了多久，说得越准，帮你的人越使得上劲。",
    "Say exactly where and how long it hurts, so that those who help can help.",
  ],
  offer: [
    "有人愿意陪你去看医生，或者替你做顿饭，就让他做。",
    "If somebody offers to come along to the doctor or to cook for you, let them.",
  ],
  excess: [
    "补过头、练过头，都会反过来耗身体，减一成。",
    "Too many supplements or too much training turn against the body, so take away a tenth.",
  ],
  doubt: [
    "断了两天锻炼，不等于没毅力，第三天接上就是。",
    "Two missed workouts don't prove a weak will, and the third day is there to pick it up.",
  ],
  heal: [
    "身体正在修补自己，给它时间，也按时复查。",
    "Your body is mending itself, so give it time and keep your follow-up appointments.",
  ],
  steady: [
    "每天同一个钟点起床，比什么猛药都养人。",
    "Getting up at the same hour each day does more than any strong medicine.",
  ],
};
