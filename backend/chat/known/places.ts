/*
 * Answers how something in the app is done or where it is found. placeAnswer tries the doings
 * first; when none fits, it masks each place's names with § and looks for a question of where
 * around them. It returns undefined when neither matches.
 */
import { doings, places } from "#/backend/texts/chat/places";
import { inLang } from "#/backend/texts/choose";
import type { Asker } from "./asker";

const asksHow =
  /[?？]|怎么|如何|哪|吗|会不会|么$|什么|为什么|能不能|可以|多少|谁|忘|错|想|要|补签|闪退|卡死|打不开|加载|白屏|bug|崩|坏|客服|投诉|不知道|不清楚|不记得|漏|断|\b(how|where|what|why|who|can|do|does|is|are|want|need|forgot|lost|missed|crash\w*|freez\w*|froze|bug|won't|wrong|broke|support|don't|no idea)\b/;

/** Where § stands for the thing. */
const asksWhere =
  /§.{0,6}(在哪|哪里|哪儿|入口|怎么(找|看|打开|进|用|点|玩)|找不到|打不开|不见了)|(在哪(里|儿|能|可以)?(?![步个一段年])|哪里|哪儿|怎么|如何|从哪)(能|可以)?(找|看|打开|进|点|抽|用|写|排|做)?(到|出)?.{0,4}§|(找不到|没看到|打开).{0,4}§|\bhow (do|does) §.{0,6}work|\b(where|how do i (find|open|get to|see|use|read|draw)|can't find|can i (find|see|read|open|draw))\b.{0,20}§/;

const found = places.map(([zhNames, enNames, ...way]) => ({
  names: new RegExp(`${zhNames}|\\b(?:${enNames})\\b`, "g"),
  way,
}));

/** How something in the app is done, or where it is. */
export function placeAnswer({ text, lang }: Asker) {
  // Both tests must pass, so a doing named without a question word falls through to the places.
  const doing = asksHow.test(text) && doings.find(([words]) => words.test(text));
  if (doing) return inLang(doing[1], lang);
  const place = found.find(({ names }) => asksWhere.test(text.replace(names, "§")));
  return place && inLang(place.way, lang);
}
