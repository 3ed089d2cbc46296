import type { BilingualText } from "#/contract/common";
import { dayKey } from "./days";
import { pickByLang } from "./language";
import { pickSeed } from "./seeds";

/** Seeds select by position: change lines in place, never their number or order. */
export const splashQuotes: readonly BilingualText[] = [
  {
    zh: "夜里赶路的人都认得一颗星，你也有你的那一颗。",
    en: "Everyone who travels by night knows one star, and one of them is yours.",
  },
  {
    zh: "河流拐了许多弯才到海边，绕路也是你的路。",
    en: "The river bends many times before the sea; your detours are part of the road.",
  },
  {
    zh: "潮水退去才看得见礁石，静下来才看得见自己。",
    en: "Low tide shows the rocks, and a quiet hour shows you who you are.",
  },
  {
    zh: "种子不问哪天开花，它只管记得自己是什么。",
    en: "A seed never asks when it will bloom; it only remembers what it is.",
  },
  {
    zh: "玄鉴里没有一个陌生人，都是你一路走来的样子。",
    en: "There are no strangers in the Mirror, only the selves you have walked through.",
  },
  {
    zh: "灯放低一点能照见脚下，心放低一点能照见来路。",
    en: "Hold the lamp lower to see your feet, and the heart lower to see how you came.",
  },
  {
    zh: "罗盘要放平了才肯指路，人也要先把自己放平。",
    en: "A compass points true only when it lies level, and so does a person.",
  },
  {
    zh: "帆不必和风争论对错，认得风向便能走得很远。",
    en: "A sail doesn't have to argue with the wind; knowing where it blows is enough to go far.",
  },
  {
    zh: "山在雾里也还是那座山，看不清自己就先坐一坐。",
    en: "A mountain in fog is still that mountain; when you can't see yourself, sit a while.",
  },
  {
    zh: "每天擦一擦窗上的灰，玄鉴里的你会清楚一点。",
    en: "Wipe a little dust off the window each day, and the Mirror shows you more clearly.",
  },
  {
    zh: "旧书卷要慢慢地展开，自己这一卷更不能着急。",
    en: "Old scrolls are opened slowly, and your own deserves the most patience.",
  },
  {
    zh: "月亮缺着也照样赶夜路，你不必圆满才肯出发。",
    en: "The moon sets out before it is full; you don't have to be whole to begin.",
  },
  {
    zh: "井水映得出整片星空，安静的心也装得下一生。",
    en: "A still well holds the whole night sky, and a still heart can hold a life.",
  },
  {
    zh: "树把四季写进年轮里，你把来路写在眉眼之间。",
    en: "Trees keep the seasons in their rings; you carry your road in your face.",
  },
  {
    zh: "把心事摊开晾在风里，晚上再来玄鉴前坐一坐。",
    en: "Hang your worries in the wind by day, and sit before the Mirror at night.",
  },
  {
    zh: "候鸟不看地图也能到家，你心里也有一处南方。",
    en: "Wild geese get home without a map, and there is a south somewhere in you too.",
  },
  {
    zh: "茶凉了可以再续上热水，走岔了可以再认一次路。",
    en: "Cold tea can be topped up, and a lost road can be learned again.",
  },
  {
    zh: "雪把小路都盖住的时候，正好看清自己要去哪里。",
    en: "When snow covers every path, it gets easier to see where you want to go.",
  },
  {
    zh: "灯火先照亮自己的屋檐，玄鉴先照见你的本心。",
    en: "A lamp lights its own eaves first, and the Mirror first shows you your own heart.",
  },
  {
    zh: "没有两道海浪长得一样，你也不必活得像谁。",
    en: "No two waves are alike, so you don't have to live like anybody else.",
  },
  {
    zh: "石头在溪里磨了很多年，才肯露出自己的花纹。",
    en: "A stone lies in the stream for years before it shows its own pattern.",
  },
  {
    zh: "春天从不早到也不迟到，它只认自己的那一天。",
    en: "Spring is never early and never late; it knows its own day, as you will yours.",
  },
  {
    zh: "玄鉴照不出明天的天气，却照得见你带没带伞。",
    en: "The Mirror can't show tomorrow's weather, only whether you packed an umbrella.",
  },
  {
    zh: "渡口的船总会等到风来，你等的那个人是你自己。",
    en: "The ferry always gets its wind, and the one you are waiting for is you.",
  },
  {
    zh: "云来云去天空不曾留人，你也可以放过昨天的你。",
    en: "The sky lets every cloud go by; you may let yesterday's self go too.",
  },
  {
    zh: "风筝飞得再高也有根线，那根线握在你自己手里。",
    en: "However high the kite, there is a string, and the hand that holds it is yours.",
  },
  {
    zh: "玄鉴像一碗清清的井水，端稳了才看得见自己。",
    en: "The Mirror is a bowl of well water: hold it steady and you will see yourself.",
  },
  {
    zh: "竹子默默扎了几年的根，你的沉默也是在生长。",
    en: "Bamboo works on its roots for years unseen; your quiet years are growth as well.",
  },
  {
    zh: "井绳放得够长才打得到水，问得够深才见得到自己。",
    en: "A long rope reaches the water, and a deep question reaches yourself.",
  },
  {
    zh: "麦子低头是因为饱满了，你低头是在听自己说话。",
    en: "Wheat bows because it is full; you bow your head to hear yourself speak.",
  },
  {
    zh: "玄鉴是一座小小的桥，这头是你那头也是你。",
    en: "The Mirror is a small bridge: you stand at this end, and you wait at the other.",
  },
  {
    zh: "露水只在清晨照见天光，趁早上先问问自己的心。",
    en: "Dew holds the sky only at dawn, so ask your heart its question early.",
  },
  {
    zh: "渔夫认得每一阵海风，你也会认得每一种心情。",
    en: "A fisherman knows every wind by name; you will come to know your moods as well.",
  },
  {
    zh: "星图画了几千年还在添新星，你也没有被写完。",
    en: "After thousands of years star maps still gain new stars, and you aren't finished either.",
  },
  {
    zh: "火要留一点空才烧得旺，日子也要给自己留点空。",
    en: "A fire needs gaps to burn well, and a day needs a gap left for yourself.",
  },
  {
    zh: "钥匙常常就在自己口袋里，玄鉴陪你再翻一遍。",
    en: "The key is often in your own pocket; the Mirror helps you look once more.",
  },
  {
    zh: "走夜路不妨唱一首歌吧，听见自己就不怕黑了！",
    en: "Sing when you walk in the dark: hear your own voice, and the night grows smaller!",
  },
  {
    zh: "落叶知道该往哪里去，你松开手时也就知道了。",
    en: "Falling leaves know where to go, and once you let go, you will too.",
  },
  {
    zh: "种花的人常常来看看土，你也常来玄鉴看看自己。",
    en: "Gardeners often look in on their soil; come and look in on yourself in the Mirror.",
  },
  {
    zh: "旧船票上写着出发的日子，生辰也是一张船票。",
    en: "An old ticket shows the day a ship set sail, and your birthday is a ticket too.",
  },
  {
    zh: "蜗牛走得慢却从不迷路，因为它把家带在身上。",
    en: "The snail is slow but never lost, because it carries its home along.",
  },
  {
    zh: "湖面无风才映得出山影，玄鉴等你静下来再开口。",
    en: "A lake shows the hills when the wind drops; the Mirror speaks when you are still.",
  },
  {
    zh: "风把蒲公英送去远方，你的天赋也会找到它的土。",
    en: "Wind carries dandelions far, and your gifts will find their soil too.",
  },
  {
    zh: "夜越深星星越是清楚，难的时候最看得见本心。",
    en: "The deeper the night, the clearer the stars; hard days show you your own heart.",
  },
  {
    zh: "一页一页地翻到今天，玄鉴替你夹了一枚书签。",
    en: "Page by page you have come to today, and the Mirror has kept a bookmark for you.",
  },
  {
    zh: "山路的转弯处多有风景，你的犹豫里也有答案。",
    en: "Mountain roads hide their views around the bend, and your doubts hide their answers.",
  },
  {
    zh: "日晷只记晴天的时辰，玄鉴也记得你的阴雨天。",
    en: "A sundial counts only sunny hours; the Mirror remembers your rainy ones too.",
  },
  {
    zh: "海上的人靠星星认方向，你靠认得自己找到岸。",
    en: "Sailors find their way by the stars; you find the shore by knowing yourself.",
  },
];

const pick = (nickname: string, suffix: string, language: string) =>
  pickByLang(splashQuotes[pickSeed(nickname, suffix) % splashQuotes.length], language);

/** A person's quote of the day. */
export const pickNatalQuote = (nickname: string, language: string, date = new Date()) =>
  pick(nickname, dayKey(date), language);

/** Another one for each sign-in, the same however often its splash is opened. */
export const pickSplashQuote = (nickname: string, language: string, signedInAt = Date.now()) =>
  pick(nickname, `${signedInAt}_`, language);
