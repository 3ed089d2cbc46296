import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// The hidden stems of a branch as things one might find in its room: at home as a child, on the desk, between
// two people, and in later years.

export type Room = "home" | "desk" | "pair" | "later";

export const things: Record<Room, Record<TenGod, readonly Pair[]>> = {
  home: {
    比肩: [
      ["一个和你抢枕头的伴", "a companion who wants the same pillow"],
      ["两双并排晾着的小鞋", "two pairs of small shoes drying side by side"],
    ],
    劫财: [
      ["一个爱翻你抽屉的人", "somebody who goes through your drawers"],
      ["一块掰成三份的糖", "a candy bar broken in three"],
    ],
    食神: [
      ["一碗留到很晚的饭", "a dinner kept warm until late"],
      ["一棵偷吃过果子的树", "a tree you stole fruit from"],
    ],
    伤官: [
      ["一句没忍住的顶嘴", "a bit of back talk that slipped out"],
      ["一面画花了的墙", "a wall somebody drew on"],
    ],
    偏财: [
      ["一位从不空手来的客人", "a visitor who never comes empty-handed"],
      ["一只装着外国硬币的盒子", "a tin of foreign coins"],
    ],
    正财: [
      ["一本记着菜价的小本子", "a little notebook full of grocery prices"],
      ["一口擦得发亮的旧锅", "an old pot scrubbed until it shines"],
    ],
    偏官: [
      ["一双管得严的眼睛", "a pair of strict eyes"],
      ["一段天黑不敢走的楼梯", "a staircase you didn't dare take in the dark"],
    ],
    正官: [
      ["一张贴在墙上的奖状", "a certificate taped to the wall"],
      ["一声准时喊吃饭的嗓门", "a voice that calls dinner at six sharp"],
    ],
    偏印: [
      ["一间没人去的阁楼", "an attic where nobody goes"],
      ["一本撕了封面的怪书", "a strange book without a cover"],
    ],
    正印: [
      ["一只摸你额头的手", "a hand on your forehead"],
      ["一件改小了给你穿的毛衣", "a sweater taken in to fit you"],
    ],
  },
  desk: {
    比肩: [
      ["一把和你一样高的椅子", "a chair set to exactly your height"],
      ["一个也在加班的背影", "another back still bent over a desk"],
    ],
    劫财: [
      ["一杯被人端错的咖啡", "a coffee that someone took by mistake"],
      ["一张挤了五个人的会议桌", "a conference table with one chair too few"],
    ],
    食神: [
      ["一包分着吃的点心", "a box of cookies going around"],
      ["一个哼着歌修东西的下午", "an afternoon of humming and fixing things"],
    ],
    伤官: [
      ["一支爱改稿子的红笔", "a red pen that loves to edit"],
      ["一个还没人敢提的点子", "an idea that nobody has dared to mention"],
    ],
    偏财: [
      ["一叠卷了角的名片", "a stack of business cards with bent corners"],
      ["一张明早出发的车票", "a ticket for tomorrow morning"],
    ],
    正财: [
      ["一份从没晚过的月报", "a monthly report that has never been late"],
      ["一排贴好标签的文件夹", "a row of labeled folders"],
    ],
    偏官: [
      ["一个响得很急的电话", "a phone that rings as if it meant it"],
      ["一行标红的截止日期", "a deadline in red"],
    ],
    正官: [
      ["一枚盖下去就算数的章", "a stamp that makes it official"],
      ["一块写着名字的门牌", "a door with a name on it"],
    ],
    偏印: [
      ["一张只有你看得懂的草图", "a sketch that only you can read"],
      ["一副隔开吵闹的耳机", "a pair of headphones against the noise"],
    ],
    正印: [
      ["一本翻旧了的手册", "a manual worn soft with use"],
      ["一位肯从头教起的前辈", "an old hand who's willing to start from the beginning"],
    ],
  },
  pair: {
    比肩: [
      ["两把一样的牙刷", "two identical toothbrushes"],
      ["一张谁也不让谁的棋盘", "a chessboard on which nobody gives way"],
    ],
    劫财: [
      ["一床总被卷走的被子", "a blanket that always ends up on one side"],
      ["一盘最后一块还没人动的点心", "a plate with one last cookie on it"],
    ],
    食神: [
      ["一锅刚好两人份的汤", "a pot of soup for exactly two"],
      ["一首两个人都会跑调的歌", "a song that you both sing off-key"],
    ],
    伤官: [
      ["一张写了又划掉的字条", "a note written and crossed out"],
      ["一个只有两个人懂的笑话", "a joke that only two people get"],
    ],
    偏财: [
      ["两张说走就走的车票", "two tickets bought on a whim"],
      ["一个写着“别问”的礼盒", "a present with “Don't ask” on the tag"],
    ],
    正财: [
      ["一只存零钱的罐子", "a jar for loose change"],
      ["一把刚配好的钥匙", "a newly cut key"],
    ],
    偏官: [
      ["一条谁也不肯先让的走廊", "a hallway in which neither steps aside"],
      ["一把在雨里往对方那边斜的伞", "an umbrella tilted toward the other side"],
    ],
    正官: [
      ["一本圈着纪念日的日历", "a calendar with anniversaries circled"],
      ["一句当着众人说的“这是我家人”", "the words “this is my family,” said in company"],
    ],
    偏印: [
      ["一扇轻轻带上的门", "a softly closed door"],
      ["一封放了很久才寄的信", "a letter that waited a long time to be mailed"],
    ],
    正印: [
      ["一条搭在肩上的毯子", "a blanket laid over somebody's shoulders"],
      ["一杯放到温了的茶", "a cup of tea left until it's just right"],
    ],
  },
  later: {
    比肩: [
      ["一个下棋不让子的老友", "an old friend who won't let you win at chess"],
      ["一双还能走远路的鞋", "shoes that are still good for a long walk"],
    ],
    劫财: [
      ["一桌吵吵闹闹的老同学", "a noisy table of old classmates"],
      ["一扇谁都能推开的院门", "a garden gate that anyone may push open"],
    ],
    食神: [
      ["一个慢慢下厨的下午", "an afternoon of slow cooking"],
      ["一门越做越香的手艺", "a craft that gets better with age"],
    ],
    伤官: [
      ["一把学到一半的琴", "a half-learned instrument"],
      ["一本迟早要写的书", "a book you'll have to write sooner or later"],
    ],
    偏财: [
      ["一张还有空白的地图", "a map with blanks on it"],
      ["一群住在别处的朋友", "friends who live elsewhere"],
    ],
    正财: [
      ["一块自己打理的小园子", "a small garden of your own"],
      ["一个装得整整齐齐的工具箱", "a toolbox in perfect order"],
    ],
    偏官: [
      ["一座想爬上去看看的山", "a mountain you'd like to have climbed"],
      ["一件别人说太难的事", "something that others say is too hard"],
    ],
    正官: [
      ["一块写着你名字的牌子", "a sign with your name on it"],
      ["一群等你开口的人", "people who wait for you to speak"],
    ],
    偏印: [
      ["一间堆满书的小屋", "a cabin full of books"],
      ["一门冷到没人争的学问", "a subject so obscure that nobody competes"],
    ],
    正印: [
      ["一把晒得到太阳的躺椅", "a deck chair in the sun"],
      ["一个常来问问题的学生", "a student who keeps coming by with questions"],
    ],
  },
};

/** `{branch}` holds `{stems}`, which are like `{things}`. */
export const rooms: Record<Room, readonly Pair[]> = {
  home: [
    [
      "年支{in}里还藏着{stems}，像{things}。",
      "Tucked away in the year branch {in}, you'll find {stems}, like {things}.",
    ],
    [
      "推开年支{in}，里面是{stems}，好比{things}。",
      "Open the year branch {in}, and there's {stems}, like {things}.",
    ],
    [
      "年支{in}是老家的柜子，里面收着{stems}，像{things}。",
      "The year branch {in} is the cupboard of the old house, and it holds {stems}, like {things}.",
    ],
    [
      "你是从年支{in}里出来的，那儿还留着{stems}，好比{things}。",
      "You came out of the year branch {in}, where they still keep {stems}, like {things}.",
    ],
  ],
  desk: [
    [
      "月支{in}的抽屉里有{stems}，像{things}。",
      "The drawer of the month branch {in} holds {stems}, like {things}.",
    ],
    [
      "再看月支{in}，里面是{stems}，好比{things}。",
      "Look into the month branch {in}, and there's {stems}, like {things}.",
    ],
    [
      "月支{in}是你干活的屋子，靠墙放着{stems}，像{things}。",
      "The month branch {in} is your workroom, with {stems} along the wall, like {things}.",
    ],
    [
      "从月支{in}的门缝看进去，有{stems}，好比{things}。",
      "Through the door of the month branch {in}, you can see {stems}, like {things}.",
    ],
  ],
  pair: [
    ["{in}里藏着{stems}，像{things}。", "Inside {in}, there's {stems}, like {things}."],
    ["{in}这间屋子里住着{stems}，好比{things}。", "The room called {in} is home to {stems}, like {things}."],
    ["{in}的窗台上摆着{stems}，像{things}。", "On the windowsill of {in}, there's {stems}, like {things}."],
    [
      "两个人住进{in}，也就住进了{stems}，好比{things}。",
      "Move into {in} with someone, and you move in with {stems}, like {things}.",
    ],
  ],
  later: [
    [
      "时支{in}替以后的你留着{stems}，像{things}。",
      "For later, the hour branch {in} has saved {stems}, like {things}.",
    ],
    [
      "时支{in}是往后的日子，里面有{stems}，好比{things}。",
      "The hour branch {in} is about later years and holds {stems}, like {things}.",
    ],
    [
      "时支{in}的阁楼上存着{stems}，像{things}，都是给以后的。",
      "In the attic of the hour branch {in}, there's {stems} for later, like {things}.",
    ],
    [
      "往后的日子看时支{in}，等在那里的是{stems}，好比{things}。",
      "Later years belong to the hour branch {in}, where {stems} will be waiting, like {things}.",
    ],
  ],
};
