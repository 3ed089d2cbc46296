/*
 * Holds a fixed list of short sayings, each in Chinese and English, and hands out one according to
 * the current day. The day's number, wrapped to the length of the list, picks the entry, and the
 * language then picks the text. Nothing is drawn at random or stored, so the order of the list is
 * the schedule. Putting a saying in the middle moves all that follow it by one place, and any
 * change in the number of sayings also changes where the list wraps round.
 */
import type { BilingualText } from "#/contract/common";
import { dayOfYear } from "#/lore/days";
import { pickByLang } from "#/lore/language";

/** One a day, in this order. */
export const dailyQuotes: readonly BilingualText[] = [
  { zh: "茶要趁热喝，话不妨凉一凉再说", en: "Drink the tea while it is hot. Let the words cool first." },
  {
    zh: "灯只照三步，三步也就够走了",
    en: "A lantern lights three steps, and three steps are enough to walk by.",
  },
  { zh: "行到水穷处，坐看云起时", en: "Walk to where the water ends, then sit and watch the clouds rise." },
  { zh: "想不通的事，先睡一觉", en: "What you cannot solve tonight, sleep on." },
  { zh: "山不催人，人自己走得急", en: "The mountain hurries no one. We bring the hurry ourselves." },
  { zh: "把窗开一条缝，风会自己进来", en: "Open the window a crack. The wind knows the way in." },
  {
    zh: "花开有早晚，没有哪朵是迟到的",
    en: "Some flowers open early and some late. None of them is behind.",
  },
  { zh: "心里有事，就扫一扫地", en: "When something weighs on you, sweep the floor." },
  { zh: "月亮缺的时候，也照样升起来", en: "The moon still rises on the nights when it is not full." },
  {
    zh: "一把伞两个人，各湿半边肩，也不觉冷",
    en: "Two people under one umbrella: each gets a wet shoulder, and neither feels cold.",
  },
  { zh: "千里之行，始于足下", en: "A journey of a thousand miles begins beneath your feet." },
  {
    zh: "走慢一点，路边的花就有了名字",
    en: "Walk a little slower, and the flowers by the road begin to have names.",
  },
  {
    zh: "问路不丢人，走错了不肯回头才费鞋",
    en: "Asking the way costs nothing. Refusing to turn back costs shoes.",
  },
  { zh: "猫从不为午睡道歉", en: "A cat never apologizes for its nap." },
  {
    zh: "井水打了又满，力气用了会回来",
    en: "The well fills again after every bucket. So will your strength.",
  },
  { zh: "说了改天，就把那天写进日历", en: 'If you say "some other day," write that day in the calendar.' },
  { zh: "一锅粥要熬，急火只会糊底", en: "Porridge takes its time. A high flame only burns the bottom." },
  { zh: "风大的时候，草比树会过日子", en: "In a strong wind, the grass manages better than the tree." },
  { zh: "知人者智，自知者明", en: "To know others is wisdom. To know yourself is light." },
  { zh: "旧衣裳最懂你的肩膀", en: "An old coat knows your shoulders best." },
  {
    zh: "信写好了就寄，别等更好的句子",
    en: "Once the letter is written, send it. The better sentence can go in the next one.",
  },
  { zh: "鞋里有沙，就停下来倒一倒", en: "There is sand in your shoe. Stop and shake it out." },
  { zh: "今天的太阳，不收昨天的账", en: "Today's sun does not collect yesterday's debts." },
  { zh: "远山总是淡的，走近了才有树", en: "Far hills are always pale. Go closer, and there are trees." },
  { zh: "潮水退了还会来，趁这工夫修船", en: "The tide will be back. Mend the boat while it is out." },
  { zh: "屋里乱，先收一张桌子", en: "The room is a mess? Begin with one table." },
  {
    zh: "石榴一肚子话，熟了才开口",
    en: "The pomegranate is full of words, and opens its mouth only when it is ripe.",
  },
  {
    zh: "生气时先喝半杯水，再决定要不要生气",
    en: "Angry? Drink half a glass of water, then decide whether you still are.",
  },
  {
    zh: "采菊东篱下，悠然见南山",
    en: "Picking chrysanthemums by the eastern fence, I catch sight of the southern hills.",
  },
  { zh: "一粒种子不看日历，它看天气", en: "A seed does not read the calendar. It reads the weather." },
  { zh: "谢谢这两个字，当天说最新鲜", en: '"Thank you" is freshest on the same day.' },
  { zh: "夜路走多了，星星就成了熟人", en: "Walk often at night, and the stars become acquaintances." },
  {
    zh: "桥修在水窄的地方，话说在气平的时候",
    en: "Build the bridge where the river is narrow. Talk it over when tempers are low.",
  },
  { zh: "书读不进去，就给它掸掸灰", en: "If you cannot read the book today, at least dust it." },
  { zh: "根往下长的时候，谁也看不见", en: "No one is watching while the roots grow down." },
  {
    zh: "朋友不必常见，见了能接着上次的话说",
    en: "Good friends need not meet often. They go on from the last sentence.",
  },
  {
    zh: "趁晴天晒被子，夜里睡的是太阳",
    en: "Air the quilt on a bright day, and at night you sleep in sunshine.",
  },
  { zh: "苦瓜也有喜欢它的人", en: "Even bitter melon has people who love it." },
  { zh: "小事记在纸上，心里就宽敞了", en: "Write the small things down, and the mind has room again." },
  { zh: "三人行，必有我师", en: "Of any three people on the road, one has something to teach me." },
  { zh: "弓拉满了要松，人也一样", en: "A bow that has been drawn must be loosened. So must you." },
  { zh: "有些答案，走路的时候才肯出来", en: "Some answers only come out when you are walking." },
  {
    zh: "盐少了可以添，多了只好加水",
    en: "You can always add salt. After too much, all you can add is water.",
  },
  {
    zh: "给别人留的那盏灯，也照着自己的门",
    en: "The lamp you leave on for others lights your own door too.",
  },
  { zh: "雪落得轻，一夜也能白了山", en: "Snow falls lightly, and still it whitens the mountain overnight." },
  { zh: "放下手机吃一顿饭，菜会香一点", en: "Put the phone away for one meal. The food will taste better." },
  { zh: "钓鱼的人，一半是在看水", en: "Half of fishing is looking at the water." },
  {
    zh: "海内存知己，天涯若比邻",
    en: "With one true friend in the world, the far end of the earth is next door.",
  },
  { zh: "雷声最大的那片云，不一定下雨", en: "The loudest cloud is not always the one that rains." },
  { zh: "先把自己的杯子倒满，才有茶敬人", en: "Fill your own cup first. Then you have tea to offer." },
  {
    zh: "鸟飞走了，枝头还要晃一会儿",
    en: "After the bird has flown, the branch goes on swaying for a while.",
  },
  {
    zh: "选了左边的路，就好好看左边的风景",
    en: "You took the road on the left. Enjoy the view on the left.",
  },
  { zh: "手上有活，心里就不慌", en: "Busy hands make a quiet heart." },
  {
    zh: "别人的表快五分钟，你不必跟着拨",
    en: "Someone else's watch runs five minutes fast. Leave yours alone.",
  },
  {
    zh: "一年里最暗的那天，也是光回来的那天",
    en: "The darkest day of the year is the day the light turns back.",
  },
  { zh: "话少说一句，汤多喝一碗", en: "One remark less, one bowl of soup more." },
  {
    zh: "窗上起了雾，擦一小块就看得见外面",
    en: "The window has fogged up. Wipe one small patch, and you can see out.",
  },
  { zh: "笨办法走到底，也是好办法", en: "A clumsy method, carried to the end, is a good method." },
  {
    zh: "明月松间照，清泉石上流",
    en: "A bright moon shines between the pines, and a clear spring runs over the stones.",
  },
  { zh: "借来的书，最容易读完", en: "Borrowed books are the ones we finish." },
  { zh: "难过的时候，先给自己煮碗面", en: "On a sad day, first cook yourself a bowl of noodles." },
  {
    zh: "走散了就站到亮处，好让人找到你",
    en: "If you lose each other, stand where it is light, so that you can be found.",
  },
  {
    zh: "风筝飞得高，是因为有人肯放线",
    en: "A kite climbs because someone is willing to let out the string.",
  },
  { zh: "蜗牛到了，也不提自己走了多久", en: "The snail arrives, and says nothing about how long it took." },
  { zh: "今天做完一件事，就给自己盖个章", en: "One thing done today? Give yourself a stamp for it." },
  {
    zh: "拿不定主意，就选那个让你睡得着的",
    en: "When you cannot decide, choose the one that lets you sleep.",
  },
  { zh: "老房子会响，那是它在伸懒腰", en: "Old houses creak. They are only stretching." },
  { zh: "说得清楚的烦恼，已经小了一半", en: "A worry put into plain words is already half its size." },
  { zh: "春种一粒粟，秋收万颗子", en: "Plant one grain in spring, and gather ten thousand in autumn." },
  {
    zh: "杯子碎了，手没事就好",
    en: "The cup is broken, but your hand is fine. That is the part that matters.",
  },
  { zh: "水缸是一瓢一瓢满的", en: "A water jar fills one ladle at a time." },
  { zh: "坐错了车，也许能看见没见过的街", en: "The wrong bus may show you a street you never knew." },
  { zh: "把对不起说短，把改正做长", en: "Keep the apology short and the mending long." },
  {
    zh: "人在屋檐下，正好听听雨",
    en: "Waiting under someone else's eaves? A good place to listen to the rain.",
  },
  { zh: "蜜蜂不解释蜜是怎么来的", en: "The bee does not explain its honey." },
  { zh: "好天气不必有用处", en: "Fine weather need not be useful for anything." },
  {
    zh: "行李里最重的，是怕忘了带什么",
    en: "The heaviest thing in the suitcase is the fear of having forgotten something.",
  },
  {
    zh: "早饭吃热的，事情就没那么难",
    en: "After a hot breakfast, things are seldom as hard as they looked.",
  },
  { zh: "结了冰的河面下，鱼还在游", en: "Under the frozen river, the fish are still swimming." },
  {
    zh: "知足不辱，知止不殆",
    en: "Know what is enough, and nothing shames you. Know when to stop, and nothing harms you.",
  },
  { zh: "不知道往哪走时，先把鞋带系好", en: "When you do not know where to go, begin by tying your shoes." },
  { zh: "冬天剪掉的枝，春天不会想念", en: "The branch you prune in winter is not missed in spring." },
  {
    zh: "听得见自己的脚步，说明路很安静",
    en: "You can hear your own footsteps. That is how quiet the road is.",
  },
  { zh: "天黑得早，饭就早点吃", en: "If it gets dark early, eat early." },
  { zh: "一个人吃饭，也把碗摆正", en: "Even when you eat alone, set the bowl straight." },
  {
    zh: "柿子树顶上那几个，是留给鸟的",
    en: "The last few persimmons at the top of the tree are left for the birds.",
  },
  { zh: "声音放低，道理走得更远", en: "Lower your voice, and your reasons travel farther." },
  {
    zh: "上善若水，水善利万物而不争",
    en: "The highest good is like water: it helps all things and competes with none.",
  },
  { zh: "等车的十分钟，也是自己的十分钟", en: "The ten minutes at the bus stop belong to you as well." },
  { zh: "花盆小，根就先学会转弯", en: "In a small pot, the roots learn to turn." },
  { zh: "走过的弯路，后来都成了认得的路", en: "Every detour ends up as a road you know." },
  { zh: "向人请教时，把椅子搬近一点", en: "When you ask for advice, move your chair a little closer." },
  {
    zh: "太阳天天落山，没有一次算输",
    en: "The sun goes down every evening, and has never once called it losing.",
  },
  {
    zh: "山重水复疑无路，柳暗花明又一村",
    en: "Hills fold, rivers bend, the road seems lost. Then willows, blossoms, and another village.",
  },
  { zh: "一天写一行，一年就是一本小书", en: "One line a day is a small book by the end of the year." },
  { zh: "欠自己的觉，早点还", en: "Pay back the sleep you owe yourself, and soon." },
  {
    zh: "鸭子过河，上面平静，脚下不停",
    en: "The duck crosses smoothly. Under the water, its feet never stop.",
  },
  { zh: "雾散得慢，可还没有不散的雾", en: "Fog lifts slowly, but no fog has ever stayed." },
  {
    zh: "糖化在茶里看不见，喝的人知道",
    en: "You cannot see the sugar in the tea, but whoever drinks it knows.",
  },
  {
    zh: "路窄就让一让，自己也喘口气",
    en: "Where the path is narrow, step aside. You get to catch your breath too.",
  },
  {
    zh: "墙角数枝梅，凌寒独自开",
    en: "A few sprays of plum in the corner of the wall, blooming alone in the cold.",
  },
  {
    zh: "鱼不觉得有水，人常忘了平安",
    en: "Fish do not notice the water, and we forget to notice the peace.",
  },
  { zh: "河肯拐弯，所以到得了海", en: "The river was willing to bend, and so it reached the sea." },
  { zh: "有了好消息，先告诉做饭的人", en: "Tell the good news first to whoever is cooking." },
  { zh: "旧相片里的风，还吹着那天的头发", en: "In the old photograph, the wind is still in your hair." },
  {
    zh: "听雨的人，不问雨什么时候停",
    en: "Someone who is listening to the rain does not ask when it will stop.",
  },
  { zh: "修好滴水的龙头，夜就静了", en: "Fix the dripping faucet, and the night is quiet." },
  { zh: "秤砣虽小，能压千斤", en: "The weight on the scale is small, and it balances a thousand pounds." },
  { zh: "给一天留点空白，像画里的云", en: "Leave a little of the day blank, like the clouds in a painting." },
  { zh: "晚风谁也不认识，吹谁都凉快", en: "The evening breeze knows no one, and cools everyone alike." },
  { zh: "进门前抖抖伞，别把雨带进屋", en: "Shake out the umbrella at the door. The rain can stay outside." },
  { zh: "欲穷千里目，更上一层楼", en: "To see a thousand miles farther, climb one more flight of stairs." },
  { zh: "针脚细，衣裳才经得住穿", en: "Small stitches make a coat that lasts." },
  {
    zh: "写错了就擦，铅笔本来就带着橡皮",
    en: "Erase it and write it again. That end of the pencil is there to be used.",
  },
  {
    zh: "两棵树隔开一点，才都长得直",
    en: "Two trees grow straight because there is a little room between them.",
  },
  { zh: "先笑的那个人，不吃亏", en: "Whoever smiles first loses nothing." },
  { zh: "树一年只添一圈，也就长高了", en: "A tree adds one ring a year, and grows tall on it." },
  { zh: "关上门，屋里才暖得起来", en: "A room warms up once the door is shut." },
  {
    zh: "别急着回答，让问题多坐一会儿",
    en: "Do not rush the answer. Let the question sit with you for a while.",
  },
  { zh: "影子长了，就该收工了", en: "When the shadows grow long, it is time to put down the tools." },
  { zh: "没人看见的那颗螺丝，也请拧紧", en: "Tighten the screw that no one will ever see." },
  { zh: "抬头看一眼天，眉头就松一点", en: "Look up at the sky, and the brow lets go a little." },
  {
    zh: "把钥匙放回老地方，明早就省一刻钟",
    en: "Put the keys back where they live, and tomorrow morning is fifteen minutes longer.",
  },
  {
    zh: "肯把一句话听完的人，到哪儿都有朋友",
    en: "Whoever hears a sentence to its end will find friends anywhere.",
  },
  {
    zh: "雨停了先别走，抬头找找虹",
    en: "The rain has stopped. Before you hurry on, look up for the rainbow.",
  },
  { zh: "承认不会，就已经开始学了", en: 'Say "I don\'t know how," and you have begun to learn.' },
  { zh: "回家的路，脚比脑子记得牢", en: "Your feet remember the way home better than your head does." },
  { zh: "你管浇水，花管开花", en: "You do the watering. The flower does the blooming." },
  { zh: "夜深了，把今天的事留在门外", en: "It is late. Leave the day's business outside the door." },
  {
    zh: "淋过几场雨的人，最认得好天气",
    en: "Those who have been caught in the rain know good weather when it comes.",
  },
];

/**
 * The remainder keeps the index inside the list however far the day's number runs: in a list of 5,
 * day number 7 would give index 2, the third saying. The real list is shorter than a year, so
 * sayings come round again within one. The length is read from the list itself, so adding a saying
 * needs no change here, but the list must not be empty, because a remainder by zero is NaN and
 * finds no entry. The day is worked out anew on each call, so a text that is kept on screen stays
 * as it is until this is called again.
 */
export const getDailyQuote = (language: string) =>
  pickByLang(dailyQuotes[dayOfYear() % dailyQuotes.length], language);
