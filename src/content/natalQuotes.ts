/*
 * Holds a fixed list of short bilingual quotes and picks from it without storing what anybody was
 * shown. Both exported functions turn a nickname and a moment into a seed, and the seed into a
 * position in the list; they differ only in the moment, a calendar day for one and a sign-in time
 * for the other. The language is applied last and has no part in the seed, so a person who
 * switches languages sees the same quote in the other one. The picks stay the same only as long as
 * the list keeps its order and length.
 */
import type { BilingualText } from "#/contract/common";
import { dayKey } from "#/lore/days";
import { pickByLang } from "#/lore/language";
import { pickSeed } from "#/lore/seeds";

/** Seeds select by position: change lines in place, never their number or order. */
export const splashQuotes: readonly BilingualText[] = [
  {
    zh: "记一周晚上几点关灯，你就看得见自己有多累。",
    en: "Note for a week when your light goes out, and you'll see how tired you are.",
  },
  {
    zh: "河水绕开石头往前走，想想你这周绕开了什么。",
    en: "A river goes around its stones; what did you go around this week?",
  },
  {
    zh: "潮水退了才看得见礁石，等气消了再看那句话。",
    en: "Rocks show at low tide; read that message again when your anger has gone down.",
  },
  {
    zh: "种子也要挑一块土，记下你在哪儿坐得最久。",
    en: "Even a seed is choosy about soil; notice where you can sit the longest.",
  },
  {
    zh: "照镜子只看得见脸，翻翻相册看你常为谁笑。",
    en: "A mirror shows your face; your photos show who makes you laugh.",
  },
  {
    zh: "灯举高了照不到脚下，先问问自己今天吃好没有。",
    en: "A lamp held high leaves your feet in the dark; have you eaten properly today?",
  },
  {
    zh: "罗盘放平了才指得准，睡一觉再决定要不要去。",
    en: "A compass has to lie level; sleep first, and then decide whether to go.",
  },
  {
    zh: "帆看风向才知道怎么转，你看看几点做事最顺。",
    en: "Sails are set by the wind; find out at what hour your work goes best.",
  },
  {
    zh: "雾里看山总是少一半，困的时候别给自己打分。",
    en: "Fog hides half the mountain, so don't grade yourself when you're sleepy.",
  },
  {
    zh: "窗户一格一格地擦才亮，烦心事也一件一件写。",
    en: "Windows get clean pane by pane; write your worries down one by one.",
  },
  {
    zh: "旧书里夹着当年的车票，找张去年的照片比一比。",
    en: "Old books keep old tickets; find a photo from last year and see what's changed.",
  },
  {
    zh: "月亮没圆也照样升起来，没把握的事先做十分钟。",
    en: "The moon comes up before it's full; give what you're unsure of ten minutes.",
  },
  {
    zh: "井有多深放下绳子才知道，连问自己三个为什么。",
    en: "A rope tells you how deep the well is; ask yourself “why” three times in a row.",
  },
  {
    zh: "树的年轮有宽也有窄，写下你哪一年长得最多。",
    en: "Some tree rings are wide, some narrow; in which year did you grow the most?",
  },
  {
    zh: "湿衣服摊开了才干得快，心里的事说给一个人听。",
    en: "Laundry dries faster when it's spread out; tell somebody what's on your mind.",
  },
  {
    zh: "大雁到了日子就动身，留意你几点开始想回家。",
    en: "Wild geese know when to leave; notice at what hour you'd like to go home.",
  },
  {
    zh: "茶泡几分钟得自己试，要睡几个小时也是一样。",
    en: "You learn by trying how long tea should steep, and how much sleep you need.",
  },
  {
    zh: "雪地里回头看得见脚印，想想这周你常去找谁。",
    en: "Snow shows where you've been; who did you go to see most often this week?",
  },
  {
    zh: "鞋合不合脚走远了才知道，新习惯先试上七天。",
    en: "It takes a long walk to know a shoe; try a new habit for seven days.",
  },
  {
    zh: "海浪没有两道一样高，连着几天给心情记个分。",
    en: "No two waves are the same height; score your mood for a few days in a row.",
  },
  {
    zh: "石头沾了水才显花纹，留意谁在场时你话最多。",
    en: "A wet stone shows its pattern; notice who's there when you talk the most.",
  },
  {
    zh: "向阳那边的草先绿，看看你在谁身边更有精神。",
    en: "Grass turns green on the sunny side first; whose company wakes you up?",
  },
  {
    zh: "出门前看一眼天色，开口前看一眼自己累不累。",
    en: "Check the sky before you go out, and check if you're tired before you argue.",
  },
  {
    zh: "等船的人隔一会儿就看表，你在等什么写下来。",
    en: "People waiting for a boat keep checking the time; write down what you wait for.",
  },
  {
    zh: "云过一会儿就换了样子，生气的时候先数十朵。",
    en: "Clouds don't keep their shape for long; when you're angry, count ten of them.",
  },
  {
    zh: "风筝线绷紧了要放一放，肩膀发硬就起来走走。",
    en: "A tight kite string needs slack; when your shoulders get stiff, get up and walk.",
  },
  {
    zh: "一碗水端稳了才照人，先坐两分钟再想那件事。",
    en: "Water shows your face when it's still; sit for two minutes, and then think.",
  },
  {
    zh: "竹子头几年都在长根，写下没人催你也练的事。",
    en: "Bamboo spends years on its roots; what do you practice without being told?",
  },
  {
    zh: "钥匙总是丢在老地方，看看你在哪几天常忘事。",
    en: "Keys get lost in the same few places; on which days do you forget things?",
  },
  {
    zh: "麦子熟了会低下头，你累了先从哪里看得出来。",
    en: "Ripe wheat hangs its head; what's the first sign that you're tired?",
  },
  {
    zh: "桥的两头都得有岸，答应别人以前也问一声自己。",
    en: "A bridge needs two banks; before you say yes to others, ask yourself, too.",
  },
  {
    zh: "露水要赶早才看得见，醒来的第一个念头记下来。",
    en: "You have to be early to see the dew; write down your first thought of the day.",
  },
  {
    zh: "渔夫听风就知道要变天，你发火以前有什么兆头。",
    en: "A fisherman can hear a storm coming; what do you notice before you get angry?",
  },
  {
    zh: "星图年年都有人添新星，你的拿手事也添上一条。",
    en: "Star maps get new stars every year; add a line to the list of what you can do.",
  },
  {
    zh: "炉子塞得太满反而不旺，划掉一件事看松不松。",
    en: "A stove packed full won't burn; cross out one thing and see if you feel lighter.",
  },
  {
    zh: "口袋里常有忘了的东西，问问朋友你帮过他什么。",
    en: "Pockets hold forgotten things; ask a friend when you were a help.",
  },
  {
    zh: "走夜路的人会哼起歌来，听听你紧张时爱说什么。",
    en: "People hum when it's dark; listen to what you say when you're nervous.",
  },
  {
    zh: "树到了秋天会放掉叶子，看看哪件衣服不像你了。",
    en: "Trees let go of their leaves; which of your clothes no longer look like you?",
  },
  {
    zh: "花浇多了水也会发蔫，看看你一周见几次人正好。",
    en: "You can water a flower too often; how many evenings with people are right for you?",
  },
  {
    zh: "旧船票上都印着日子，给明年生日的自己写封信。",
    en: "Old tickets have a date on them; write a letter to open on your next birthday.",
  },
  {
    zh: "蜗牛去哪儿都背着壳，看看你出门总带着哪三样。",
    en: "A snail takes its shell along; which three things do you always carry?",
  },
  {
    zh: "湖上没有风才照得出山，关掉声音再问想去哪儿。",
    en: "A lake shows the hills when the wind drops; turn off the sound and ask what you want.",
  },
  {
    zh: "蒲公英落在哪儿都行，你先写下哪些地方不想去。",
    en: "A dandelion will land anywhere; begin by writing down where you don't want to go.",
  },
  {
    zh: "天黑了看得见哪扇窗亮着，有难处时你先找谁。",
    en: "After dark you see whose window is lit; who do you call first when things are hard?",
  },
  {
    zh: "书签夹在停下来的地方，看看你常在哪一步停。",
    en: "A bookmark shows where you stopped reading; at which step do you tend to stop?",
  },
  {
    zh: "到了岔路口先看看两边，拿不定就写下各怕什么。",
    en: "At a fork, look both ways; if you're torn, write down what worries you about each.",
  },
  {
    zh: "日晷到了阴天就停下来，看看下雨天你慢不慢。",
    en: "A sundial stops when it's cloudy; notice whether rain slows you down, too.",
  },
  {
    zh: "夜里的船会对一对星星，每周问自己一次忙什么。",
    en: "Ships check their course by the stars; once a week, ask what you're so busy with.",
  },
];

/**
 * The remainder folds a seed of any size into the list: with 48 quotes, seed 100 gives 100 % 48 =
 * 4, the quote about the mirror. With 49 it would give 2, the one about the tide, which is why a
 * line can't simply be added. The seed has to be a whole number of zero or more, since a negative
 * remainder is no position. Equal nicknames with equal suffixes get equal quotes. The default
 * times of the two callers are read anew at each call, so a sign-in keeps its quote only if its
 * own time is passed in.
 */
const pick = (nickname: string, suffix: string, language: string) =>
  pickByLang(splashQuotes[pickSeed(nickname, suffix) % splashQuotes.length], language);

/** A person's quote of the day. */
export const pickNatalQuote = (nickname: string, language: string, date = new Date()) =>
  pick(nickname, dayKey(date), language);

/** Another one for each sign-in, the same however often its splash is opened. */
export const pickSplashQuote = (nickname: string, language: string, signedInAt = Date.now()) =>
  pick(nickname, `${signedInAt}_`, language);
