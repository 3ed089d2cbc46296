/*
 * Keeps the texts for the twelve sun signs in both languages: a name, a short epithet, and two
 * sets of lines meant to be shown in turn. Every table is keyed by the same sign type, so one sign
 * looks up all four, and the compiler rejects a table that lacks a sign or has an unknown one. It
 * doesn't check how long the lists are. Each sign has four pieces of advice but three tips, so an
 * index has to be reduced by the length of its own list: day 7 gives 7 % 4 = 3 for the advice and
 * 7 % 3 = 1 for the tip.
 */
import type { BilingualText, SunSign } from "#/contract/common";

/**
 * The keys are for looking up and the values for showing. They happen to match in English, but
 * rewording an English name leaves every lookup as it is, while a renamed key has to change in the
 * sign type and in each table here. The Chinese names come without the 座 that usually follows
 * them, 白羊 and not 白羊座, so a text that wants the full form has to add it, and one that already
 * adds it would double it if it were put in here.
 */
export const zodiacSignNames: Record<SunSign, BilingualText> = {
  Aries: { zh: "白羊", en: "Aries" },
  Taurus: { zh: "金牛", en: "Taurus" },
  Gemini: { zh: "双子", en: "Gemini" },
  Cancer: { zh: "巨蟹", en: "Cancer" },
  Leo: { zh: "狮子", en: "Leo" },
  Virgo: { zh: "处女", en: "Virgo" },
  Libra: { zh: "天秤", en: "Libra" },
  Scorpio: { zh: "天蝎", en: "Scorpio" },
  Sagittarius: { zh: "射手", en: "Sagittarius" },
  Capricorn: { zh: "摩羯", en: "Capricorn" },
  Aquarius: { zh: "水瓶", en: "Aquarius" },
  Pisces: { zh: "双鱼", en: "Pisces" },
};

/**
 * These are phrases to be set into a sentence, not sentences of their own: the English ones begin
 * with a small "the" and have no full stop, so a capital or a period here would show up in the
 * middle of a line. The Chinese ones all have eight characters, four before 的 and three after it,
 * as in 敢为人先的开路人. A new wording should keep that measure so that the signs still read as one set.
 */
export const zodiacArchetypes: Record<SunSign, BilingualText> = {
  Aries: { zh: "敢为人先的开路人", en: "the pathfinder who goes first" },
  Taurus: { zh: "不疾不徐的耕耘者", en: "the gardener who never hurries" },
  Gemini: { zh: "耳听八方的传信人", en: "the messenger who hears it all" },
  Cancer: { zh: "守着灯火的护家人", en: "the keeper of the lighted window" },
  Leo: { zh: "心有暖阳的领唱者", en: "the lead singer with a warm heart" },
  Virgo: { zh: "一丝不苟的修表匠", en: "the watchmaker who misses nothing" },
  Libra: { zh: "侧耳细听的调律师", en: "the tuner with an ear for harmony" },
  Scorpio: { zh: "潜入深水的采珠人", en: "the pearl diver of deep water" },
  Sagittarius: { zh: "望向远方的赶路人", en: "the traveler who loves far hills" },
  Capricorn: { zh: "步步登高的攀山人", en: "the climber who skips no step" },
  Aquarius: { zh: "想在前头的点灯人", en: "the lamplighter of tomorrow" },
  Pisces: { zh: "枕着潮声的造梦者", en: "the dreamer who sleeps by the sea" },
};

/** One a day, in turn. */
export const zodiacActivityAdvice: Record<SunSign, readonly BilingualText[]> = {
  Aries: [
    {
      zh: "适合晨跑、开个新头、先说难说的话",
      en: "Go for a morning run, start something, say the hard part",
    },
    { zh: "适合骑车出城、报名比赛、试一道辣菜", en: "Bike out of town, enter a race, try a spicy dish" },
    { zh: "适合整理工具、修好坏椅子、早点收工", en: "Tidy the toolbox, mend the wobbly chair, stop early" },
    { zh: "适合约老对手打球、输赢都请喝茶", en: "Play an old rival, buy the drinks whoever wins" },
  ],
  Taurus: [
    { zh: "适合慢炖一锅汤、换新床单、早早睡", en: "Simmer a soup, change the sheets, go to bed early" },
    {
      zh: "适合逛菜市场、给花换盆、算清月账",
      en: "Visit the farmers market, repot a plant, go over the budget",
    },
    { zh: "适合听一张老唱片、把衣柜理整齐", en: "Play an old record to the end, put the closet in order" },
    { zh: "适合赤脚走走草地、买一块好面包", en: "Walk barefoot on grass, buy a loaf of really good bread" },
  ],
  Gemini: [
    { zh: "适合给老朋友打电话、学三个新词", en: "Call an old friend, learn three new words" },
    {
      zh: "适合逛书店、换条路回家、写张明信片",
      en: "Browse a bookstore, take a new way home, write a postcard",
    },
    { zh: "适合把想法说出来、请人挑挑毛病", en: "Say the idea out loud, ask someone to find its flaws" },
    { zh: "适合关掉多余的窗口、一次做一件事", en: "Close the spare tabs, do one thing at a time" },
  ],
  Cancer: [
    { zh: "适合给家里打个电话、包一顿饺子", en: "Call home, fold a batch of dumplings" },
    {
      zh: "适合翻翻老相册、晒被子、早点回家",
      en: "Leaf through an old album, air the quilts, be home early",
    },
    { zh: "适合去水边坐坐、把心事写进日记", en: "Sit by the water, put what weighs on you in your journal" },
    { zh: "适合请朋友来家里坐、端出拿手菜", en: "Have friends over, serve the dish you cook best" },
  ],
  Leo: [
    { zh: "适合当众讲几句、穿上喜欢的颜色", en: "Say a few words in public, wear the color you love" },
    { zh: "适合夸夸同伴、拍张照片、晒晒太阳", en: "Praise a teammate, take a picture, sit in the sun" },
    { zh: "适合唱歌、看一场戏、给孩子讲故事", en: "Sing, go to a play, tell a child a story" },
    { zh: "适合把功劳分一半、请大家喝杯茶", en: "Share the credit, treat everyone to a cup of tea" },
  ],
  Virgo: [
    { zh: "适合清空抽屉、列张单子、擦亮窗户", en: "Empty a drawer, write a list, polish the windows" },
    {
      zh: "适合校对文稿、约个体检、煮清淡的菜",
      en: "Proofread the draft, book a checkup, cook something light",
    },
    {
      zh: "适合教人一个窍门、允许自己潦草一次",
      en: "Teach someone a trick, let yourself be untidy for once",
    },
    { zh: "适合备好明天的衣服、十点放下工作", en: "Lay out tomorrow's clothes, put work down at ten" },
  ],
  Libra: [
    { zh: "适合看展览、插一瓶花、约人喝下午茶", en: "See an exhibition, arrange some flowers, meet for tea" },
    { zh: "适合替两边传句好话、把账算公平", en: "Carry a kind word both ways, split the bill fairly" },
    {
      zh: "适合挑一幅画、定下拖了很久的选择",
      en: "Pick out a picture, make the choice you keep putting off",
    },
    { zh: "适合听弦乐、散步、说一次干脆的不", en: "Listen to strings, take a walk, say one clear no" },
  ],
  Scorpio: [
    { zh: "适合读一本厚书、独自看一场电影", en: "Read a thick book, see a movie on your own" },
    { zh: "适合查清一笔旧账、删掉旧聊天记录", en: "Settle an old account, delete the chats you outgrew" },
    { zh: "适合泡个热水澡、把秘密告诉一个人", en: "Take a hot bath, tell one person one secret" },
    { zh: "适合专心做一件事、关掉所有提醒", en: "Give one task your whole mind, switch off every alert" },
  ],
  Sagittarius: [
    { zh: "适合查一张地图、订票、学句外语", en: "Study a map, book a ticket, learn a foreign phrase" },
    { zh: "适合爬山、射箭、跟陌生人聊几句天", en: "Climb a hill, try archery, chat with a stranger" },
    { zh: "适合借本游记、走到没去过的那条街", en: "Borrow a travel book, walk down a street new to you" },
    { zh: "适合兑现一个随口许下的约定、早睡", en: "Keep a promise you made in passing, go to bed early" },
  ],
  Capricorn: [
    { zh: "适合定一个小目标、先做最难的一件", en: "Set one small goal, do the hardest thing first" },
    { zh: "适合爬楼梯、整理证书、给长辈问安", en: "Take the stairs, file the papers, check in on an elder" },
    { zh: "适合存一笔钱、修好家里的一样东西", en: "Put some money aside, repair one thing at home" },
    { zh: "适合准时下班、陪家人吃一顿热饭", en: "Leave work on time, eat a hot meal with the family" },
  ],
  Aquarius: [
    { zh: "适合拆开旧收音机、跟邻居借本书", en: "Take an old radio apart, borrow a neighbor's book" },
    { zh: "适合看星星、提一个没人提过的问题", en: "Look at the stars, ask what no one has asked yet" },
    { zh: "适合做半天义工、试用一件新工具", en: "Volunteer for half a day, try out a new tool" },
    { zh: "适合约上同好、把空想画成一张图", en: "Gather the like-minded, turn a daydream into a drawing" },
  ],
  Pisces: [
    {
      zh: "适合听雨、画水彩、下午发一会儿呆",
      en: "Listen to the rain, paint in watercolor, daydream a while",
    },
    { zh: "适合游泳、写一首诗、关了灯听音乐", en: "Go for a swim, write a poem, play music in the dark" },
    { zh: "适合陪朋友坐坐、认真记下昨夜的梦", en: "Keep a friend company, write down last night's dream" },
    { zh: "适合把账单付清、再去海边或湖边走", en: "Pay the bills, then walk by the sea or a lake" },
  ],
};

/** One a day, in turn. */
export const zodiacLuckyTips: Record<SunSign, readonly BilingualText[]> = {
  Aries: [
    { zh: "朱红提神，上午九点最有劲", en: "Vermilion wakes you up, and nine a.m. is your hour" },
    { zh: "橘色添胆气，出门先往东走", en: "Orange lends you nerve, and luck begins to the east" },
    { zh: "白色让人冷静，球场是今天的福地", en: "White cools the head, and luck waits on a sports field" },
  ],
  Taurus: [
    { zh: "草绿安神，厨房里有好兆头", en: "Grass green calms you, and the kitchen brings luck" },
    { zh: "奶白色守得住财，往南多走几步", en: "Cream guards the purse, and luck lies a little south" },
    { zh: "大地色添底气，傍晚六点宜谈事", en: "Earth brown steadies you, and six p.m. suits a talk" },
  ],
  Gemini: [
    { zh: "明黄让话更顺，书店是福地", en: "Bright yellow frees the tongue, and bookstores are lucky" },
    { zh: "天蓝理清思路，上午十点宜动笔", en: "Sky blue clears the mind, and ten a.m. is for writing" },
    { zh: "银灰带来新消息，往西走一站路", en: "Silver gray brings news, and luck is one stop west" },
  ],
  Cancer: [
    { zh: "月白让人安心，水边有好兆头", en: "Moon white sets you at ease, and luck sits by the water" },
    { zh: "银色护着心情，晚上八点宜谈心", en: "Silver guards your mood, and eight p.m. is for real talk" },
    { zh: "海蓝添温柔，在朝北的窗边坐坐", en: "Sea blue makes you gentle, and north windows are lucky" },
  ],
  Leo: [
    { zh: "金色聚来人气，正午时分最亮眼", en: "Gold draws people to you, and noon is when you shine" },
    { zh: "橙红添自信，舞台边就是福地", en: "Flame orange builds confidence, and luck is near a stage" },
    { zh: "紫色让人信服，座位选在南边", en: "Purple makes people listen, and the south seat is yours" },
  ],
  Virgo: [
    { zh: "灰绿让头脑清楚，书桌是福地", en: "Sage green clears the head, and your desk brings luck" },
    { zh: "米白带来秩序，早上七点宜规划", en: "Off-white brings order, and seven a.m. is for planning" },
    { zh: "藏青添分寸，往西南方走走", en: "Navy lends you tact, and luck is to the southwest" },
  ],
  Libra: [
    { zh: "粉蓝缓和气氛，画廊是福地", en: "Powder blue softens the air, and galleries are lucky" },
    { zh: "浅粉招来好人缘，下午四点宜见面", en: "Pale pink wins friends, and four p.m. is for meeting" },
    { zh: "象牙白让选择变简单，往西边坐", en: "Ivory makes choosing easy, and the west seat is yours" },
  ],
  Scorpio: [
    { zh: "酒红添定力，夜里九点最专注", en: "Wine red steadies you, and nine p.m. is for deep work" },
    { zh: "墨黑收住锋芒，靠墙的座位有利", en: "Ink black hides your edge, and a seat by the wall helps" },
    { zh: "深蓝让人看得更深，往北边走走", en: "Deep blue sharpens your eye, and luck is to the north" },
  ],
  Sagittarius: [
    { zh: "紫色打开眼界，车站是福地", en: "Purple widens the view, and stations are lucky places" },
    { zh: "孔雀蓝添远见，清晨六点宜出发", en: "Peacock blue lends foresight, and six a.m. is for leaving" },
    { zh: "藤黄带来笑声，朝东南方走", en: "Warm yellow brings laughter, and luck is southeast" },
  ],
  Capricorn: [
    { zh: "墨绿添耐心，高处的视野最好", en: "Dark green lends patience, and luck likes high places" },
    { zh: "深棕让人踏实，上午八点宜开工", en: "Deep brown grounds you, and eight a.m. is for starting" },
    { zh: "炭灰带来信任，往东北方坐", en: "Charcoal wins trust, and the northeast seat is yours" },
  ],
  Aquarius: [
    { zh: "电光蓝带来灵感，天台是福地", en: "Electric blue brings ideas, and rooftops are lucky" },
    { zh: "银白让想法清亮，夜里十点宜记录", en: "Silver white clears ideas, and ten p.m. is for notes" },
    { zh: "青绿招来同路人，往西北方走", en: "Teal draws kindred spirits, and luck is northwest" },
  ],
  Pisces: [
    { zh: "海绿养灵感，雨后的街最美", en: "Sea green feeds the muse, and luck walks in wet streets" },
    { zh: "淡紫带来好梦，黄昏时分宜散步", en: "Lavender brings good dreams, and dusk is for a walk" },
    { zh: "珍珠白让心清明，坐在水的东边", en: "Pearl white clears the heart, and east of water is lucky" },
  ],
};
