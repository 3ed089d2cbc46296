/*
 * Picks one of 48 short sayings for a seed and a day, in Chinese or English. The pick is computed,
 * not stored: pickFortuneIdiom turns the seed and the day's key into a number, and the remainder
 * by the list's length is the place in fortuneIdioms. The same seed and day therefore lead to the
 * same entry on each call, with no cache to keep or clear. Each entry carries both languages, so a
 * reader who switches sees the same idiom in other words. Wording can be edited freely within the
 * card's bounds, while adding, removing or moving an entry shifts the picks.
 */
import { dayKey } from "#/lore/days";
import { pickSeed } from "#/lore/seeds";

/**
 * In the list, `word` and `meaning` are Chinese; in an English result they hold English, so a card
 * can show these two fields without asking for the language. The test keeps the texts to the
 * card's size: `word` has exactly 4 characters, `meaning` 13 to 18 with its punctuation, `wordEn`
 * at most 4 words and `meaningEn` at most 60 characters. “温和的话最入心，今天慢慢说” is at the lower bound: 7
 * characters, the comma, then 5. Neither `word` nor `wordEn` may occur twice in the list.
 */
export type FortuneIdiom = { word: string; meaning: string; wordEn: string; meaningEn: string };

// The daily pick is a place in this list: a changed order or length changes everybody's day.
export const fortuneIdioms: readonly FortuneIdiom[] = [
  {
    word: "春风化雨",
    meaning: "温和的话最入心，今天慢慢说",
    wordEn: "Gentle Spring Rain",
    meaningEn: "Soft rain sinks in deepest — say it gently",
  },
  {
    word: "水到渠成",
    meaning: "水还没来的时候，先把渠挖一段",
    wordEn: "Where Water Flows",
    meaningEn: "Water needs a way in — dig a yard of the channel",
  },
  {
    word: "柳暗花明",
    meaning: "眼前的路不通，换条小路试试看",
    wordEn: "Past the Dark Willows",
    meaningEn: "The lane bends and flowers appear — try the side road",
  },
  {
    word: "胸有成竹",
    meaning: "动手以前，先在心里从头走一遍",
    wordEn: "Bamboo in Mind",
    meaningEn: "See the whole bamboo first — then pick up the brush",
  },
  {
    word: "一帆风顺",
    meaning: "先把帆补好，风来了就走得远",
    wordEn: "Fair Wind",
    meaningEn: "Mend the sail first — then any wind will do",
  },
  {
    word: "花好月圆",
    meaning: "惦记着谁，就问他一声吃了没有",
    wordEn: "Full Moon, Full Bloom",
    meaningEn: "Someone is on your mind — ask if they have eaten",
  },
  {
    word: "厚积薄发",
    meaning: "想学会的东西，今天先练十分钟",
    wordEn: "Stored Strength",
    meaningEn: "Add to your store — practice for ten minutes today",
  },
  {
    word: "海阔天空",
    meaning: "心里堵的时候，找个高处看看远方",
    wordEn: "Wide Sea, Open Sky",
    meaningEn: "When you feel boxed in — go where you can see far",
  },
  {
    word: "事半功倍",
    meaning: "先理清顺序再动手，能省一半力气",
    wordEn: "Half the Effort",
    meaningEn: "Ten minutes of planning saves an hour of work",
  },
  {
    word: "喜上眉梢",
    meaning: "再小的好事，今天也说给人听听",
    wordEn: "Joy in Your Eyes",
    meaningEn: "However small the good news — tell somebody",
  },
  {
    word: "滴水穿石",
    meaning: "不用做很多，今天也做一点就好",
    wordEn: "Water Wears Stone",
    meaningEn: "Drop by drop — do a little again today",
  },
  {
    word: "紫气东来",
    meaning: "早起十分钟，先看一眼窗外的天",
    wordEn: "Purple Dawn",
    meaningEn: "Get up ten minutes early — see the sky before the news",
  },
  {
    word: "珠联璧合",
    meaning: "你不拿手的那一半，请人搭把手",
    wordEn: "Pearls and Jade",
    meaningEn: "Do the half you are good at — ask for help with the other",
  },
  {
    word: "枯木逢春",
    meaning: "放下许久的爱好，今天捡起来试试",
    wordEn: "Old Tree, New Buds",
    meaningEn: "Dry branches turn green — pick up an old hobby",
  },
  {
    word: "云开见日",
    meaning: "猜来猜去的事，找当事的人问一句",
    wordEn: "Sun Through Clouds",
    meaningEn: "Stop guessing — ask the one who knows",
  },
  {
    word: "锦上添花",
    meaning: "要送出去的东西，附上一句手写的话",
    wordEn: "Flowers on Brocade",
    meaningEn: "The gift is fine as it is — add a line in your own hand",
  },
  {
    word: "气定神闲",
    meaning: "先深呼吸三次，再回那条消息",
    wordEn: "Calm and Clear",
    meaningEn: "Still water shows its bed — take three breaths, then reply",
  },
  {
    word: "马到成功",
    meaning: "行李今天备好，马一到就能走",
    wordEn: "Swift Success",
    meaningEn: "Pack today — when the horse comes, you can leave",
  },
  {
    word: "饮水思源",
    meaning: "你会的一样本事，谢谢教你的那个人",
    wordEn: "Remember the Spring",
    meaningEn: "Every cup has a source — thank someone who taught you",
  },
  {
    word: "渐入佳境",
    meaning: "才看了个开头，再翻十页下结论",
    wordEn: "Better and Better",
    meaningEn: "Don't judge by the first page — read ten more",
  },
  {
    word: "五谷丰登",
    meaning: "睡前数一数，今天做成了哪几件",
    wordEn: "Full Harvest",
    meaningEn: "Count the sheaves tonight — one is a harvest, too",
  },
  {
    word: "左右逢源",
    meaning: "一个人帮不上忙，就再问第二个",
    wordEn: "Springs on Every Side",
    meaningEn: "If one spring is dry — try the next",
  },
  {
    word: "妙笔生花",
    meaning: "想到什么先记下，写得难看也行",
    wordEn: "Blossoming Brush",
    meaningEn: "Write it down badly — you can make it pretty later",
  },
  {
    word: "知足常乐",
    meaning: "手边已有的，今天好好享用一回",
    wordEn: "Enough Is Plenty",
    meaningEn: "Your cup is not empty — enjoy what is in it",
  },
  {
    word: "旗开得胜",
    meaning: "先做最有把握的那件，士气就来了",
    wordEn: "First Win",
    meaningEn: "Start with the task you know you can finish",
  },
  {
    word: "春暖花开",
    meaning: "太阳出来的时候，去外面站十分钟",
    wordEn: "Spring Is Out",
    meaningEn: "When the sun comes out — go and stand in it",
  },
  {
    word: "金石为开",
    meaning: "说不出口的真心话，先写在纸上",
    wordEn: "Sincerity Opens Stone",
    meaningEn: "If you can't say it yet — put it on paper first",
  },
  {
    word: "从容不迫",
    meaning: "事情多也一件件来，先喝口热茶",
    wordEn: "Unhurried",
    meaningEn: "The river never rushes — one thing at a time, tea first",
  },
  {
    word: "吉星高照",
    meaning: "提前十分钟出门，路上就不用跑",
    wordEn: "Lucky Star Above",
    meaningEn: "Leave ten minutes early — and look up on the way",
  },
  {
    word: "推陈出新",
    meaning: "清掉一样旧东西，给新的腾地方",
    wordEn: "Room for the New",
    meaningEn: "An empty shelf is an invitation — clear one thing away",
  },
  {
    word: "高朋满座",
    meaning: "久没联系的朋友，今天问候一声",
    wordEn: "A Full Table",
    meaningEn: "Good friends warm a room — call one you have missed",
  },
  {
    word: "苦尽甘来",
    meaning: "难的事做完一段，就吃一口甜的",
    wordEn: "Sweet After Bitter",
    meaningEn: "After each hard stretch — have something sweet",
  },
  {
    word: "画龙点睛",
    meaning: "交出去以前，从头到尾再看一遍",
    wordEn: "The Dragon's Eyes",
    meaningEn: "Before you hand it over — check the dragon has its eyes",
  },
  {
    word: "和气生财",
    meaning: "语气软一分，事情就好谈一分",
    wordEn: "Kindness Pays",
    meaningEn: "A warm tone opens doors — bargain with a smile",
  },
  {
    word: "豁然开朗",
    meaning: "想不通就去散步，答案常在路上",
    wordEn: "Sudden Clearing",
    meaningEn: "The cave opens onto fields — walk, and let the answer come",
  },
  {
    word: "集腋成裘",
    meaning: "零碎时间也算数，今天攒一点进度",
    wordEn: "Many Small Pieces",
    meaningEn: "Scraps make a warm coat — use the spare ten minutes",
  },
  {
    word: "心想事成",
    meaning: "把心愿写成一句话，再走出第一步",
    wordEn: "Wishes Take Shape",
    meaningEn: "Put the wish in one sentence — then take one step",
  },
  {
    word: "游刃有余",
    meaning: "没把握的时候，先做最熟的那样",
    wordEn: "Light Hands",
    meaningEn: "Start with what your hands know — the rest can wait",
  },
  {
    word: "雪中送炭",
    meaning: "问问身边的人，有没有要搭手的事",
    wordEn: "Charcoal in Snow",
    meaningEn: "It's cold out there — ask who could use a hand",
  },
  {
    word: "鹏程万里",
    meaning: "想去的地方再远，也先定下第一站",
    wordEn: "Ten Thousand Miles",
    meaningEn: "However far you want to go — choose the first stop",
  },
  {
    word: "风调雨顺",
    meaning: "三顿饭都按时吃，别的慢慢安排",
    wordEn: "Kind Weather",
    meaningEn: "Eat and sleep on time — the rest will find its place",
  },
  {
    word: "志同道合",
    meaning: "约一位聊得来的人，谈谈新点子",
    wordEn: "Kindred Minds",
    meaningEn: "A shared road feels shorter — talk an idea over",
  },
  {
    word: "否极泰来",
    meaning: "不顺的时候，先把这顿饭吃好",
    wordEn: "The Tide Turns",
    meaningEn: "When the tide is out — eat well and rest",
  },
  {
    word: "步步高升",
    meaning: "楼梯一级一级地上，累了就站一站",
    wordEn: "Stair by Stair",
    meaningEn: "One stair at a time — stop on the landing if you like",
  },
  {
    word: "年年有余",
    meaning: "好东西别一次用完，留一点给明天",
    wordEn: "Something to Spare",
    meaningEn: "Don't finish it all today — leave some for tomorrow",
  },
  {
    word: "锲而不舍",
    meaning: "卡住的地方，换个角度再试一次",
    wordEn: "Keep Carving",
    meaningEn: "Stuck? Turn the stone around — try from the other side",
  },
  {
    word: "百尺竿头",
    meaning: "觉得已经到头了，再问一个问题",
    wordEn: "One Step Higher",
    meaningEn: "You think that's the top — ask one more question",
  },
  {
    word: "福至心灵",
    meaning: "忽然冒出的主意，记下来明天再看",
    wordEn: "A Lucky Thought",
    meaningEn: "A bright idea — see if it still shines tomorrow",
  },
];

/** The same idiom all day for the same seed; in English, `word` and `meaning` hold the English texts. */
export function pickFortuneIdiom(seed: string, date: Date, isEn: boolean): FortuneIdiom {
  // The day's key leaves out the time, so 00:05 and 23:55 of one day give the same number. The
  // remainder brings it into the range 0 to 47: a number of 86 would give 38, 雪中送炭. With a 49th
  // entry the same 86 would give 37, 游刃有余, even if the new one stood at the end. The cast tells
  // the compiler that the place exists, which holds as long as the list isn't empty and pickSeed
  // gives a whole number that isn't negative. Two days in a row may land on the same idiom.
  const idiom = fortuneIdioms[pickSeed(seed, dayKey(date)) % fortuneIdioms.length] as FortuneIdiom;
  // In English the entry is copied first and then `word` and `meaning` are replaced; with the
  // spread last, the Chinese would come back. Place 38 thus has “Charcoal in Snow” in both `word`
  // and `wordEn`, and the Chinese is no longer in the result. In Chinese the list's own object is
  // returned, which the test checks with toBe, so a caller must not write to it: the change would
  // stay in the list for later picks. Each English call makes a new object, so compare two results
  // by their `word`, not by identity.
  return isEn ? { ...idiom, word: idiom.wordEn, meaning: idiom.meaningEn } : idiom;
}
