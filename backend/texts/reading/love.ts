/*
 * Holds the sentences about love, family and friends, in Chinese and English, grouped by the
 * strength of the day. A worth passes through tideOf in the tides module, the resulting word
 * selects one of the three lists here, and one pair from that list is a complete message. High
 * lines encourage reaching out, middle lines value everyday company, and low lines advise
 * distance, patience or a fresh start. No line refers to another, so each has to make sense alone.
 * The table is one shared constant, with no state that changes between readings.
 */
import type { Lines } from "./tides";

/**
 * A worth of 5 or 4 leads to the high list, 3 to the middle one, and 2, 1 or 0 to the low one.
 * With 2, for instance, tideOf returns "low" and loveLines["low"] holds 12 pairs. Keep new lines
 * open to any kind of tie, because nothing here records whether the reader has a partner; many
 * lines suit a friend or relative as well. Where the Chinese says 他, the English uses "they" or
 * avoids the pronoun. English lines that quote speech sit in single-quoted strings, so an
 * apostrophe inside them needs a backslash, as in "I\'m going to recharge."
 */
export const loveLines: Lines = {
  high: [
    [
      "你今天说话暖，想起谁就告诉谁，不用找理由。",
      "You're good company today. If somebody crosses your mind, let them know; no excuse needed.",
    ],
    [
      "道谢和道歉都送得到心里，挑一个说。",
      "Thank-yous and sorries both land today. You probably owe one of each.",
    ],
    ["约一顿饭，说好谁都不许谈正事。", "Have a meal with someone and ban one topic: work."],
    [
      "对方说到一半停住了，你问一句，后面才是重点。",
      "When they trail off, ask. The good part comes after the pause.",
    ],
    [
      "夸人往小处夸，比如他葱花切得真匀。",
      "Compliment something tiny and true, like the way they pour the coffee.",
    ],
    [
      "和你待着的人，今天都想多坐五分钟。",
      "People will stay five minutes longer than they planned. That's because of you.",
    ],
    ["把那个老掉牙的笑话再讲一遍，你们还是会笑。", "Tell that worn-out joke again. You'll both still laugh."],
    [
      "想说的话不用等气氛，厨房里、电梯口都可以。",
      "You don't need candles to say it. A kitchen will do, or an elevator.",
    ],
    [
      "家里最不爱说话的那位，今天有话要讲，坐近一点。",
      "The quiet one in the family has something to say. Sit close and don't hurry.",
    ],
    [
      "遇见聊得来的人，先约好下次，再说再见。",
      "If you click with someone, set the next time before you say goodbye.",
    ],
    [
      "并肩走一段路，什么都不谈，也算谈过了。",
      "Walk a few blocks side by side. It counts as a conversation.",
    ],
    [
      "你今天哄人很有一套，先用在自己人身上。",
      "You could charm a parking ticket off a windshield today. Spend it on the people at home.",
    ],
  ],
  middle: [
    ["一起买菜也算约会，西瓜归你拍。", "Grocery shopping is a date if you let them pick the ice cream."],
    [
      "问一句“今天怎么样”，然后真的听完。",
      "Ask how their day was, then do the rare thing and listen to the end.",
    ],
    ["感情像坐惯了的沙发，偶尔把垫子翻个面。", "Love is a good old couch. Flip the cushions now and then."],
    [
      "不用每句话都接上，一起安静也是一种聊天。",
      "You don't have to fill the quiet. Some people are best enjoyed without subtitles.",
    ],
    [
      "给家里打个电话，从“吃了什么”说起就行。",
      "Call home and open with the weather. It always gets better from there.",
    ],
    ["群里太热闹，挑一个人单独问声好。", "Skip the group chat for once and write to one person in it."],
    [
      "他忘了的事，你提醒一句就好，不算你输。",
      "If they forgot, remind them. Being remembered beats being right.",
    ],
    [
      "今天的甜不在礼物里，在顺手递过来的那杯水里。",
      "Romance today looks like somebody refilling your glass without being asked.",
    ],
    [
      "和小孩或者老人待一会儿，他们的钟走得比较准。",
      "Spend a few minutes with someone much older or much younger. They keep better time.",
    ],
    [
      "同一个故事又讲了一遍，让他讲，他是想再高兴一回。",
      "If they tell you that story again, let them. They liked being happy the first time.",
    ],
    ["想要什么就说出来，等人猜，得猜三天。", "Say what you'd like. Guessing takes people about three days."],
    ["各看各的手机也行，脚挨着就好。", "Two people, two phones, one blanket: still counts as together."],
    ["拌了嘴，就去做点吃的，端一半过去。", "After a squabble, make a snack and carry half of it over."],
    [
      "拍下眼前的东西发给惦记的人，不写字他也懂。",
      "Send someone a picture of what you're looking at. No caption needed.",
    ],
  ],
  low: [
    [
      "今天的话容易听重了，先问一句“你是说……”，多半是误会。",
      'Words land heavier than they were thrown. Ask "you mean?" before you mind.',
    ],
    [
      "想一个人待着，就说“我去充会儿电”，比关上门好听。",
      'If you need to be alone, say "I\'m going to recharge." It sounds nicer than a closed door.',
    ],
    ["旧账今天不翻，翻开也都是灰。", "Leave the old argument in its box. It's mostly dust by now."],
    ["消息回得慢，多半只是在洗澡。", "They're not ignoring you. They're in the shower, or asleep."],
    ["道理讲不通的时候，切盘水果端过去。", "When reason fails, a plate of cut fruit has been known to work."],
    ["两个人都困的时候，不谈感情。", "Never hold a summit when both sides are tired."],
    [
      "今天不猜别人的心思，猜中了也没奖。",
      "Take a day off from mind reading. Even the right guess wins nothing.",
    ],
    [
      "气上来了就先去倒垃圾，走回来气就消了一半。",
      "Getting heated? Take out the trash. You'll come back half as angry, to a cleaner kitchen.",
    ],
    ["有些人今天适合隔着一点距离喜欢。", "Some people are best loved from a slight distance today."],
    [
      "孤单来敲门，就给它搬把椅子，它坐不久。",
      "If loneliness drops by, offer it a chair. It rarely stays for dinner.",
    ],
    [
      "你不用负责让每个人都高兴，今天放个假。",
      "It's not your job to keep everybody happy. Take the day off from it.",
    ],
    [
      "话说坏了，就说“刚才那句重来”，大人也可以重来。",
      'Said it wrong? Try "let me start over." Grown-ups get retakes too.',
    ],
  ],
};
