import type { CardText } from "./card";

/** From the ace to the king. */
export const cups: readonly CardText[] = [
  {
    image: ["杯子满了，水从边上漫出来。", "The cup is full and runs over."],
    upright: [
      "心动、善意、感情的开端",
      "a full heart, kindness, a feeling that begins",
      "心里有暖意，就让它流出去。一句夸奖、一通电话，都算数。",
      "If there is warmth in you, let it flow. A word of praise counts, and so does a phone call.",
      "offer begin",
    ],
    reversed: [
      "心门关着、压住的情绪、空杯",
      "a closed heart, held-back feelings, an empty cup",
      "不是没有感觉，是一直没有地方放下来。今晚先哭一场，或者写一页。",
      "The feelings are there but have had nowhere to go. Tonight, cry for a while or fill a page.",
      "lack inner",
    ],
  },
  {
    image: ["两只杯子碰在一起，高低一样。", "Two cups meet at the same height."],
    upright: [
      "相互吸引、对等、约定",
      "mutual attraction, equality, a promise",
      "你给一分，对方也还一分，这样的往来才走得远。",
      "You give a little and receive as much, and that kind of exchange goes far.",
      "union offer",
    ],
    reversed: [
      "一头热、误会、失衡",
      "one-sided warmth, a misunderstanding, imbalance",
      "一只杯子总在倒，另一只总在接。停一天不倒，看谁先问。",
      "One cup always pours, and the other always receives. Stop pouring for a day and see who asks.",
      "hurt fair",
    ],
  },
  {
    image: ["三只杯子举得高高的。", "Three cups are raised high."],
    upright: [
      "聚会、朋友、共同的喜事",
      "a gathering, friends, shared joy",
      "好事要有人一起笑才算完整。约两个人，不用选日子。",
      "Good news is complete only when somebody laughs with you. Call two people; any day will do.",
      "joy union",
    ],
    reversed: [
      "热闹过头、闲话、被排在外面",
      "too much revelry, gossip, being left out",
      "散场以后觉得更空，就是这一局不必再去了。",
      "If you feel emptier after the party, you needn't go to the next one.",
      "excess lack",
    ],
  },
  {
    image: [
      "面前三只杯子，第四只递来了也没人看。",
      "Three cups in front, and nobody looks at the fourth being offered.",
    ],
    upright: [
      "倦怠、不满足、错过的好意",
      "weariness, discontent, an overlooked offer",
      "你不是什么都没有，是看腻了。抬一下头，递到手边的那只先尝一口。",
      "You don't lack everything; you are tired of looking at it. Raise your head and take a sip from the cup within reach.",
      "pause offer",
    ],
    reversed: [
      "回过神、重新有兴趣、接受邀请",
      "waking up, fresh interest, an accepted invitation",
      "胃口回来了。昨天推掉的那件事，今天可以再问一句还算不算。",
      "Your appetite is back. Ask today if yesterday's offer still stands.",
      "begin heal",
    ],
  },
  {
    image: ["三只杯子倒了，身后还立着两只。", "Three cups have spilled, and behind you two still stand."],
    upright: [
      "失落、遗憾、只看见失去的",
      "loss, regret, eyes only for what is gone",
      "洒了就是洒了，可以难过。难过完记得转身，那两只是满的。",
      "What is spilled is spilled, and you may grieve. Then remember to turn around: the other two are full.",
      "hurt heal",
    ],
    reversed: [
      "走出来、原谅、重新拾起",
      "moving on, forgiveness, picking up again",
      "你已经能转身了。把剩下的两只端平，往前走。",
      "You are able to turn around now. Hold the remaining two level and walk on.",
      "heal hope",
    ],
  },
  {
    image: ["六只杯子里，种着小时候的花。", "Six cups hold the flowers of childhood."],
    upright: [
      "旧情、童年、单纯的善意",
      "old times, childhood, simple kindness",
      "有个从前的人，或者从前的爱好，能帮上现在的忙。去翻一翻那个抽屉。",
      "Somebody or something you once loved can help you now. Go and look in that drawer.",
      "past offer",
    ],
    reversed: [
      "困在过去、美化的回忆、该长大了",
      "a long look back, rosy memories, time to grow up",
      "回忆把边角都磨圆了。想念可以，别照着旧图纸盖新房。",
      "Memory rounds off the corners. Miss the old days, but don't build a new house from the old plans.",
      "past end",
    ],
  },
  {
    image: ["七只杯子都冒着烟，每只里都像有宝贝。", "Seven cups smoke, and each seems to hold a treasure."],
    upright: [
      "选项太多、幻想、眼花",
      "too many options, fantasy, dazzle",
      "样样都像真的，伸手一捞却是空的。先划掉四样，再谈喜欢。",
      "Each looks real until you reach for it. Cross out four, then talk about which you like.",
      "fog choose",
    ],
    reversed: [
      "清醒、定下一样、梦醒",
      "a clear head, one thing settled, waking from a dream",
      "烟散了，留下来的那只不最漂亮，但是有底。",
      "The smoke has cleared. The cup that remains isn't the prettiest, but it has a bottom.",
      "choose speak",
    ],
  },
  {
    image: ["八只杯子码得整整齐齐，人却走了。", "Eight cups are neatly stacked, and their owner has left."],
    upright: [
      "离开、不够满足、去找更真的",
      "leaving, not enough, the search for something truer",
      "你走不是因为它坏，是因为它再也填不满你。轻轻带上门就好。",
      "You leave because it no longer fills you, and not because it is bad. Just close the door softly.",
      "end alone",
    ],
    reversed: [
      "走不开、反复、怕空手",
      "unable to leave, back and forth, fear of empty hands",
      "脚走了三次，又回来三次。别再问走不走，问你在等谁开口。",
      "Three times your feet left, and three times they came back. Ask whose word you are waiting for.",
      "hold wait",
    ],
  },
  {
    image: [
      "九只杯子排成一道弯，坐在中间的人笑着。",
      "Nine cups in a curve, and a smiling person in the middle.",
    ],
    upright: [
      "心愿达成、满足、享受",
      "a wish granted, contentment, enjoyment",
      "想要的正在靠近。收下它，不用立刻去想下一个。",
      "What you want is coming closer. Accept it, and leave the next wish for another day.",
      "joy whole",
    ],
    reversed: [
      "不知足、表面的满、贪杯",
      "never enough, hollow plenty, overindulgence",
      "杯子都满了，心里还空，说明缺的不是酒。",
      "If the cups are full and the heart is empty, wine isn't what is missing.",
      "excess lack",
    ],
  },
  {
    image: ["十只杯子挂成一道虹，底下是一家人。", "Ten cups hang like a rainbow over a family."],
    upright: [
      "和美、归属、长久的暖意",
      "harmony, belonging, lasting warmth",
      "在意的人都在，就是最难得的那种日子。停下来看一眼，别只顾忙。",
      "When those you care about are all there, it is the rarest kind of day. Stop and look before you rush on.",
      "union joy",
    ],
    reversed: [
      "没说的话、太完美的画面、貌合神离",
      "unspoken words, a too-perfect picture, distance",
      "合影照得太端正了。挑一个人，单独说十分钟真话。",
      "Everybody stands too straight in this picture. Choose one person and talk honestly for ten minutes.",
      "speak hurt",
    ],
  },
  {
    image: ["侍从往杯里看，一条小鱼探出头来。", "The Page looks into his cup, and a small fish looks back."],
    upright: [
      "意外的好意、敏感、想象力",
      "a sweet surprise, tenderness, imagination",
      "别笑自己幼稚，那个冒出来的念头是真心话。",
      "Don't laugh at yourself for being childish: the thought that popped up is what you really feel.",
      "offer begin",
    ],
    reversed: [
      "玻璃心、赌气、不切实际",
      "thin skin, sulking, unreality",
      "一句话能让你难过三天。先问一句“你是这个意思吗”。",
      "One remark can hurt you for three days. Ask first, “Is that what you meant?”",
      "hurt speak",
    ],
  },
  {
    image: ["骑士端着杯子慢慢走来，一滴也不肯洒。", "The Knight rides slowly so as not to spill a drop."],
    upright: [
      "邀请、表白、浪漫",
      "an invitation, a declaration, romance",
      "带着诚意去，走慢一点没关系。心意在手里，不在嘴上。",
      "Go with a sincere heart, and take your time. What you feel is in your hands and not on your lips.",
      "offer union",
    ],
    reversed: [
      "甜言蜜语、忽冷忽热、空头许诺",
      "sweet talk, hot and cold, empty promises",
      "话很美，日期却总没有。只看做到的那一件。",
      "The words are lovely, but there is never a date. Count only what has been done.",
      "fog speak",
    ],
  },
  {
    image: ["王后捧着杯子，先听，后说。", "The Queen holds her cup and listens before she speaks."],
    upright: [
      "体贴、共情、准的直觉",
      "tenderness, empathy, sure instinct",
      "你听得懂别人没说的部分。也给自己留一个这样的听众。",
      "You hear what others leave unsaid. Keep somebody who listens to you like that.",
      "nurture inner",
    ],
    reversed: [
      "情绪淹没、替人操心、没有边界",
      "flooded feelings, other people's worries, no boundaries",
      "别人的雨下进了你的屋子。关上一扇窗，不是无情。",
      "Other people's rain is falling into your house. Closing one window isn't heartless.",
      "load excess",
    ],
  },
  {
    image: ["海浪起伏，国王的杯子端得很平。", "The waves rise and fall, and the King holds his cup level."],
    upright: [
      "沉稳、宽厚、心里有数",
      "composure, generosity, steady feelings",
      "别人乱的时候你不乱，这就是眼下最有用的本事。",
      "You stay calm when others don't, and nothing is more useful right now.",
      "gentle order",
    ],
    reversed: [
      "压抑、冷处理、拿情绪逼人",
      "bottled feelings, coldness, emotional pressure",
      "平静是装的，水都闷在底下。找个安全的人，漏一点出来。",
      "The calm is an act, and the water is shut in below. Find somebody safe and let a little out.",
      "hold inner",
    ],
  },
];
