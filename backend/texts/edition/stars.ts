import type { Pair } from "#/backend/texts/choose";
import type { StarKey } from "#/contract/extension";

// Small stars that stand in the chart, each with its one habit.

export const starHabits: Partial<Record<StarKey, readonly Pair[]>> = {
  yi_ma: [
    ["驿马一看见列车时刻表就抬头", "the Post Horse, which looks up at every timetable"],
    ["驿马出门前一晚睡不着", "the Post Horse, which can't sleep the night before a trip"],
    ["驿马爱坐靠窗的位子", "the Post Horse, which always takes the window seat"],
  ],
  hua_gai: [
    ["华盖撑着一把只够一个人的伞", "the Canopy Star, with its umbrella for one"],
    ["华盖聚会到一半会去阳台站站", "the Canopy Star, which steps out on the balcony halfway through a party"],
    ["华盖收着几样没人看得懂的宝贝", "the Canopy Star, with a few treasures that nobody understands"],
  ],
  jiang_xing: [
    ["将星在人群乱的时候清清嗓子", "the General Star, which clears its throat when a crowd gets confused"],
    ["将星走路总在前面半步", "the General Star, always half a step ahead"],
    ["将星分得清谁该往左、谁该往右", "the General Star, which knows who goes left and who goes right"],
  ],
  lu_shen: [
    ["禄神记得每一家好吃的馆子", "the Prosperity Star, which remembers every good restaurant"],
    ["禄神出门从不忘带零食", "the Prosperity Star, which never leaves without a snack"],
    ["禄神总能找到最后一张空桌子", "the Prosperity Star, which finds the last free table"],
  ],
  hong_luan: [
    ["红鸾听见谁家办喜事就走得快些", "the Red Phoenix, which walks faster when it hears of a wedding"],
    ["红鸾记得住每一对是怎么认识的", "the Red Phoenix, which knows how every couple met"],
    ["红鸾写贺卡从不照抄", "the Red Phoenix, which never copies a line into a card"],
  ],
  tian_xi: [
    ["天喜专爱凑别人的热闹", "Heavenly Joy, which turns up wherever people are laughing"],
    ["天喜拍照时喊得最响", "Heavenly Joy, which shouts “cheese” the loudest"],
    ["天喜能把等车等成一场聚会", "Heavenly Joy, which turns a bus stop into a party"],
  ],
};

/** `{stars}` are the ones in the chart. */
export const starLines: readonly Pair[] = [
  ["盘里还住着几颗小星：{stars}。", "A few small stars live in your chart as well: {stars}."],
  ["角落里也有人：{stars}。", "There's somebody in the corners, too: {stars}."],
  ["再看看盘里的小星，{stars}。", "And among the small stars of your chart, there's {stars}."],
];

export const noStars: readonly Pair[] = [
  [
    "那些有名字的小星，没有一颗落在{day}日的盘里，你的故事不用跟谁重名。",
    "None of the small stars with names stands in the chart of your {day} day, so your story shares its title with nobody.",
  ],
  [
    "{day}日的盘里没有别的小星，清静，抬头看得见整片夜空。",
    "There are no small stars in the chart of your {day} day, which leaves a clear view of the whole sky.",
  ],
];
