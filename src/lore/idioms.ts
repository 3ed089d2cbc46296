/*
 * Holds the list of idioms in Chinese and English and picks one of them for a seed and a day.
 * Nothing is stored: the caller's seed and the key of the date are turned into a number, and that
 * number into a place in the list, so the pick can be worked out again at any time. The language
 * plays no part in the choice. It only decides which pair of texts the caller finds in `word` and
 * `meaning`, so that a reader who switches language keeps the same idiom.
 */
import { dayKey } from "./days";
import { pickSeed } from "./seeds";

/**
 * The type serves both for the entries of the list and for what `pickFortuneIdiom` returns, and
 * `word` and `meaning` differ between the two. In the list they are Chinese; in a result for
 * English readers they repeat `wordEn` and `meaningEn`, and the Chinese is no longer in the
 * object. `wordEn` is the same either way, so it is the field to use for recognising an idiom
 * across languages. All four fields are required, so an entry that lacks its translation doesn't
 * compile.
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
    meaning: "功夫已经下足，今天顺势收尾就好",
    wordEn: "Where Water Flows",
    meaningEn: "The channel is dug — let the work find its way",
  },
  {
    word: "柳暗花明",
    meaning: "眼前的路不通，换条小路试试看",
    wordEn: "Past the Dark Willows",
    meaningEn: "The lane bends and flowers appear — try the side road",
  },
  {
    word: "胸有成竹",
    meaning: "腹稿已经打好，今天放心开口讲",
    wordEn: "Bamboo in Mind",
    meaningEn: "You can see the whole picture — draw the first line",
  },
  {
    word: "一帆风顺",
    meaning: "顺风的日子，把搁置的事往前推",
    wordEn: "Fair Wind",
    meaningEn: "The sail is full — move what you had put on hold",
  },
  {
    word: "花好月圆",
    meaning: "今晚适合和家人吃饭，聊点闲话",
    wordEn: "Full Moon, Full Bloom",
    meaningEn: "A round moon over flowers — eat with someone you love",
  },
  {
    word: "厚积薄发",
    meaning: "攒了许久的本事，今天拿出来用",
    wordEn: "Stored Strength",
    meaningEn: "Years of quiet practice — let a little of it show",
  },
  {
    word: "海阔天空",
    meaning: "适合抬头看远处，别为小事纠结",
    wordEn: "Wide Sea, Open Sky",
    meaningEn: "Small worries shrink under a big sky — look up",
  },
  {
    word: "事半功倍",
    meaning: "先理清顺序再动手，能省一半力气",
    wordEn: "Half the Effort",
    meaningEn: "Ten minutes of planning saves an hour of work",
  },
  {
    word: "喜上眉梢",
    meaning: "有好消息别藏着，说给朋友听听",
    wordEn: "Joy in Your Eyes",
    meaningEn: "Good news grows when shared — tell a friend",
  },
  {
    word: "滴水穿石",
    meaning: "不用做很多，今天也做一点就好",
    wordEn: "Water Wears Stone",
    meaningEn: "Drop by drop — do a little again today",
  },
  {
    word: "紫气东来",
    meaning: "清晨头脑最清亮，要紧事放在上午",
    wordEn: "Purple Dawn",
    meaningEn: "Good air comes with the morning — do what matters first",
  },
  {
    word: "珠联璧合",
    meaning: "适合两个人一起做，各出所长",
    wordEn: "Pearls and Jade",
    meaningEn: "Two strengths, one string — team up today",
  },
  {
    word: "枯木逢春",
    meaning: "放下许久的爱好，今天捡起来试试",
    wordEn: "Old Tree, New Buds",
    meaningEn: "Dry branches turn green — pick up an old hobby",
  },
  {
    word: "云开见日",
    meaning: "心里的疑问，今天适合当面问清",
    wordEn: "Sun Through Clouds",
    meaningEn: "The haze is thinning — ask the question you saved",
  },
  {
    word: "锦上添花",
    meaning: "事情已经不错，再添一点小心意",
    wordEn: "Flowers on Brocade",
    meaningEn: "It is already good — add one thoughtful touch",
  },
  {
    word: "气定神闲",
    meaning: "先深呼吸三次，再回那条消息",
    wordEn: "Calm and Clear",
    meaningEn: "Still water shows its bed — take three breaths, then reply",
  },
  {
    word: "马到成功",
    meaning: "想好的事今天就动手，越早越顺",
    wordEn: "Swift Success",
    meaningEn: "The horse is saddled — begin while the day is young",
  },
  {
    word: "饮水思源",
    meaning: "今天适合道谢，从教过你的人开始",
    wordEn: "Remember the Spring",
    meaningEn: "Every cup has a source — thank someone who taught you",
  },
  {
    word: "渐入佳境",
    meaning: "开头慢一点没关系，越往后越有味",
    wordEn: "Better and Better",
    meaningEn: "It sweetens toward the middle — give it one more hour",
  },
  {
    word: "五谷丰登",
    meaning: "做完的事值得清点，记下三样收获",
    wordEn: "Full Harvest",
    meaningEn: "The barn is fuller than you think — count three gains",
  },
  {
    word: "左右逢源",
    meaning: "需要帮手就开口，身边有人愿意",
    wordEn: "Springs on Every Side",
    meaningEn: "Help is nearer than it looks — just ask",
  },
  {
    word: "妙笔生花",
    meaning: "灵感来得轻快，随手写下来别丢",
    wordEn: "Blossoming Brush",
    meaningEn: "Ideas land lightly — note them before they fly",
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
    meaning: "适合出门走走，晒十分钟太阳",
    wordEn: "Spring Is Out",
    meaningEn: "The warmth is outside — take ten minutes of sun",
  },
  {
    word: "金石为开",
    meaning: "诚心最有分量，把真话说给对方听",
    wordEn: "Sincerity Opens Stone",
    meaningEn: "Even stone gives way to an honest word — say yours",
  },
  {
    word: "从容不迫",
    meaning: "事情多也一件件来，先喝口热茶",
    wordEn: "Unhurried",
    meaningEn: "The river never rushes — one thing at a time, tea first",
  },
  {
    word: "吉星高照",
    meaning: "好运偏爱早到的人，今天提前出门",
    wordEn: "Lucky Star Above",
    meaningEn: "The star is high — leave home a little early",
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
    meaning: "熬过的辛苦，今天给自己一点甜",
    wordEn: "Sweet After Bitter",
    meaningEn: "The hard part is behind you — have something sweet",
  },
  {
    word: "画龙点睛",
    meaning: "差的只是最后一笔，检查一遍再交",
    wordEn: "The Dragon's Eyes",
    meaningEn: "One last stroke brings it to life — check it once more",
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
    meaning: "熟悉的活儿做起来轻快，别赶时间",
    wordEn: "Light Hands",
    meaningEn: "Skill needs no force — work at your own pace",
  },
  {
    word: "雪中送炭",
    meaning: "有人正缺个帮手，你去搭把手很暖",
    wordEn: "Charcoal in Snow",
    meaningEn: "Someone near you could use a hand — yours is warm",
  },
  {
    word: "鹏程万里",
    meaning: "适合想一想明年，把目标写大一点",
    wordEn: "Ten Thousand Miles",
    meaningEn: "Great wings need a long sky — plan a year ahead",
  },
  {
    word: "风调雨顺",
    meaning: "节奏刚刚好，照原来的计划走下去",
    wordEn: "Kind Weather",
    meaningEn: "The season is steady — keep to your plan",
  },
  {
    word: "志同道合",
    meaning: "约一位聊得来的人，谈谈新点子",
    wordEn: "Kindred Minds",
    meaningEn: "A shared road feels shorter — talk an idea over",
  },
  {
    word: "否极泰来",
    meaning: "低谷不会一直在，先好好吃顿饭",
    wordEn: "The Tide Turns",
    meaningEn: "The ebb never lasts long — eat well and rest",
  },
  {
    word: "步步高升",
    meaning: "今天只求比昨天好一点，就够了",
    wordEn: "Stair by Stair",
    meaningEn: "Each stair is small — one better than yesterday will do",
  },
  {
    word: "年年有余",
    meaning: "适合理一理钱包，给以后留一点",
    wordEn: "Something to Spare",
    meaningEn: "Leave a little in the jar — put some money aside",
  },
  {
    word: "锲而不舍",
    meaning: "卡住的地方，换个角度再试一次",
    wordEn: "Keep Carving",
    meaningEn: "The stone is giving way — try again from another side",
  },
  {
    word: "百尺竿头",
    meaning: "已经做得不错，再往前挪一小步",
    wordEn: "One Step Higher",
    meaningEn: "You have climbed well — there is room for one step more",
  },
  {
    word: "福至心灵",
    meaning: "第一个念头往往很准，不妨信它",
    wordEn: "A Lucky Thought",
    meaningEn: "A bright idea knocks softly — trust the first one",
  },
];

/** The same idiom all day for the same seed; in English, `word` and `meaning` hold the English texts. */
export function pickFortuneIdiom(seed: string, date: Date, isEn: boolean): FortuneIdiom {
  // The remainder turns the seed's number into a place from 0 to 47. With 50 it is 50 % 48 = 2,
  // which is 柳暗花明; with one more idiom in the list, 50 % 49 = 1 would give 水到渠成 instead, even if
  // the new one stood at the very end. The cast only quiets the compiler about a possibly missing
  // entry. It relies on `pickSeed` giving a whole number that isn't negative, because a negative
  // one would leave a negative remainder and find nothing. The date counts only through `dayKey`,
  // so whatever that key leaves out can't change the pick.
  const idiom = fortuneIdioms[pickSeed(seed, dayKey(date)) % fortuneIdioms.length] as FortuneIdiom;
  // English gets a copy with two fields replaced, because the entries are shared by all callers
  // and writing into one would change the list for later Chinese readers too. The order inside the
  // braces matters: the spread comes first, so that the English texts overwrite the Chinese ones.
  // For 水到渠成 the copy has "Where Water Flows" in both `word` and `wordEn`. Otherwise the entry of
  // the list itself is returned. The `readonly` on the list protects its places but not the fields
  // of an entry, so callers must treat the result as read-only.
  return isEn ? { ...idiom, word: idiom.wordEn, meaning: idiom.meaningEn } : idiom;
}
