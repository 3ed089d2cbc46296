/*
 * Turns a table of small finds into the flat gift records that the drift contract expects. Each
 * entry of the table holds its texts three times over, in simplified Chinese, English and
 * traditional Chinese, and the export at the end spreads them into separate fields once, when the
 * module loads. To add a find, it is enough to add an entry to the table.
 */
import type { DriftCurio } from "#/contract/drift";

/**
 * Position carries the meaning here: index 0 is read as the name and index 1 as the note. Both are
 * strings, so the compiler won't notice if they are swapped.
 */
type Side = readonly [name: string, note: string];

/** Small things that wash ashore with a bottle. */
const things: Record<string, readonly [zh: Side, en: Side, hant: Side]> = {
  glass_marble: [
    ["玻璃弹珠", "小时候输掉的那一颗，它自己滚回来了。"],
    ["Glass Marble", "The one you lost as a kid. It rolled back by itself."],
    ["玻璃彈珠", "小時候輸掉的那一顆，它自己滾回來了。"],
  ],
  paper_star: [
    ["纸星星", "拆开是半张课程表，星期三下午没有课。"],
    ["Paper Star", "Unfolded, it's half a class schedule. Nothing on Wednesday afternoon."],
    ["紙星星", "拆開是半張課表，星期三下午沒有課。"],
  ],
  sea_shell: [
    ["贝壳", "贴近耳朵，能听见隔壁海湾在收网。"],
    ["Seashell", "Hold it to your ear: in the next bay, they're hauling in the nets."],
    ["貝殼", "貼近耳朵，能聽見隔壁海灣在收網。"],
  ],
  brass_key: [
    ["铜钥匙", "忘了是哪扇门的，它倒一直没生锈。"],
    ["Brass Key", "Nobody remembers which door. It never rusted, just in case."],
    ["銅鑰匙", "忘了是哪扇門的，它倒一直沒生鏽。"],
  ],
  old_stamp: [
    ["旧邮票", "邮戳盖歪了，信还是到了。"],
    ["Old Stamp", "The postmark is crooked. The letter got there anyway."],
    ["舊郵票", "郵戳蓋歪了，信還是到了。"],
  ],
  white_feather: [
    ["白羽毛", "海鸥落下的，它说不用还。"],
    ["White Feather", "A gull dropped it and doesn't want it back."],
    ["白羽毛", "海鷗落下的，牠說不用還。"],
  ],
  porcelain_button: [
    ["瓷纽扣", "来自一件穿了很多年的毛衣，从上往下数第二颗。"],
    ["Porcelain Button", "From a cardigan worn for years, second from the top."],
    ["瓷鈕扣", "來自一件穿了很多年的毛衣，從上往下數第二顆。"],
  ],
  pressed_leaf: [
    ["书里的叶子", "在字典里过了一个冬天，还带着九月的颜色。"],
    ["Pressed Leaf", "It spent the winter in a dictionary and is still the color of September."],
    ["書裡的葉子", "在字典裡過了一個冬天，還帶著九月的顏色。"],
  ],
  bottle_cap: [
    ["汽水瓶盖", "翻过来，里面写着“再来一瓶”。"],
    ["Bottle Cap", "Turn it over. It says, “One more, on us.”"],
    ["汽水瓶蓋", "翻過來，裡面寫著「再來一瓶」。"],
  ],
  sugar_paper: [
    ["糖纸", "对着灯看，整个房间都是橘子色的。"],
    ["Candy Wrapper", "Hold it up to the lamp and the whole room turns orange."],
    ["糖果紙", "對著燈看，整個房間都是橘子色的。"],
  ],
  river_stone: [
    ["河石", "被水磨了很多年，握在手心里刚刚好。"],
    ["River Stone", "The water worked on it for years. It fits your palm exactly."],
    ["河石", "被水磨了很多年，握在手心裡剛剛好。"],
  ],
  matchbox: [
    ["火柴盒", "还剩三根，够一个停电的晚上。"],
    ["Matchbox", "Three left. Enough for one night without power."],
    ["火柴盒", "還剩三根，夠一個停電的晚上。"],
  ],
  guitar_string: [
    ["吉他弦", "断在副歌前一句，那首歌还是唱完了。"],
    ["Guitar String", "It snapped just before the chorus. They finished the song anyway."],
    ["吉他弦", "斷在副歌前一句，那首歌還是唱完了。"],
  ],
  lantern_tassel: [
    ["灯笼穗子", "元宵节的风吹下来的，凑近还能闻到一点烛火。"],
    ["Lantern Tassel", "The wind took it on the night of the lanterns. It still smells a little of candles."],
    ["燈籠穗子", "元宵節的風吹下來的，湊近還能聞到一點燭火。"],
  ],
};

/**
 * The table's key becomes gift_key, so renaming a key changes the record's identity and not just
 * its label. Simplified Chinese goes to the fields without a suffix. For brass_key, name is "铜钥匙",
 * name_en "Brass Key" and name_hant "銅鑰匙". The list keeps the order of the table.
 */
export const keepsakes: readonly DriftCurio[] = Object.entries(things).map(([gift_key, [zh, en, hant]]) => ({
  kind: "gift",
  gift_key,
  name: zh[0],
  name_en: en[0],
  name_hant: hant[0],
  note: zh[1],
  note_en: en[1],
  note_hant: hant[1],
}));
