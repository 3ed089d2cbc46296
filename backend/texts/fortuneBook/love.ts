import type { SideLines } from "./sides";

// What a month under each ten god is like among those one is close to: partners, family, friends. Every line
// also suits somebody who lives alone.

export const loveLines: SideLines = {
  比肩: {
    bright: [
      [
        "{when}一张沙发，两本书，话可以少说，晚上照样是满的。",
        "{when}two books and one couch make a full evening, with hardly a word.",
      ],
      [
        "{when}给老朋友打个电话，你们一开口就接得上，隔几年都不要紧。",
        "{when}call an old friend; the two of you can pick up mid-sentence, however many years it's been.",
      ],
      [
        "你一个人也过得挺好，所以你开口约谁，谁都特别高兴。",
        "You're fine on your own, which is why people are so pleased when you ask.",
      ],
      [
        "{when}留意谁和你为同一件小事笑出声，坐过去聊两句。",
        "{when}notice who laughs at the same small things as you, and go sit with them.",
      ],
      [
        "吵完不到五分钟，两只手同时伸向了冰箱门。",
        "Five minutes after the quarrel, you both reach for the refrigerator door.",
      ],
      [
        "你说“我也是”的时候，两把椅子好像近了一点。",
        'The moment you say "me too," the chairs seem closer together.',
      ],
      [
        "{when}在镜子里碰上谁的眼睛，就做个鬼脸。",
        "{when}if you catch somebody's eye in a mirror, make a face.",
      ],
      [
        "{when}一个人去看个展，出来时想想，要把哪一幅讲给谁听。",
        "{when}go to a museum alone, and think of whom you'd tell about which picture.",
      ],
      [
        "{when}一起走路的时候，看看谁累了，把步子放慢一点。",
        "{when}on a walk, notice who's getting tired, and slow down without a word.",
      ],
      [
        "{when}翻出一张老合影，发给里面的人，看谁先笑话谁。",
        "{when}dig up an old group picture, send it to the people in it, and see who laughs first.",
      ],
      [
        "{when}跟谁并排坐着，各看各的风景，有话再说。",
        "{when}sit side by side with someone, and talk only if there's something to say.",
      ],
      [
        "{when}约老同学走一段上学时的路，看谁先认出那棵树。",
        "{when}walk your old way to school with someone who walked it, too.",
      ],
      [
        "你们俩点了同一道菜，又都想尝对方的。",
        "The two of you order the same dish, and then each wants to try the other's.",
      ],
      [
        "{when}把你真正喜欢的那件事，带一个人来看看。",
        "{when}let someone come along to the thing you love doing alone.",
      ],
      [
        "{when}去见一个和你差不多倔的人，谁也不用让谁。",
        "{when}see a friend who's as stubborn as you are; it's restful.",
      ],
      [
        "{when}把你的备用钥匙给一个人，别解释。",
        "{when}give someone your spare key, and don't make a speech about it.",
      ],
      [
        "你们各有各的朋友、各有各的书，吃饭的时候，就有得讲。",
        "You each have your own friends and your own books, and so there's always something to tell at dinner.",
      ],
      [
        "{when}在人堆里找找，谁也在看同一只鸟。",
        "{when}see who else in the crowd is watching the same bird.",
      ],
    ],
    careful: [
      [
        "{when}两个人都在等对方先发消息，又都看得见对方在线。",
        "{when}each of you is waiting for the other to write, and you can both see the little green dot.",
      ],
      [
        "{when}你嘴上说“随便”，心里早就想好了吃哪一家。",
        '{when}you say "whatever you like" with a restaurant clearly in mind.',
      ],
      [
        "太像的两个人最会拌嘴，谁都知道对方下一句是什么。",
        "People this alike argue well: each of you knows the next line.",
      ],
      [
        "{when}委屈留到洗碗的时候，碗就响得格外清楚。",
        "{when}you save your grievance for the dishes, and the dishes make it known.",
      ],
      [
        "一个人出去走走很好，出门前说一声几点回来。",
        "Going off alone is fine; just tell people when you'll be back.",
      ],
      [
        "{when}你认定人家会来问，人家认定你会来说。",
        "{when}you're sure they'll ask, and they're sure you'll tell.",
      ],
      [
        "你喜欢的那种陪，是各忙各的；先说一声，不然有人会站着等。",
        "The company you like is the kind where everyone minds their own business; say so, or they'll stand there waiting.",
      ],
      ["{when}先发消息的那个不吃亏，你先发。", "{when}write first; it doesn't cost you anything."],
      [
        "两个人都说“听你的”，在路口站了十分钟。",
        'You both say "whatever you like," and you\'ve been standing on the corner for ten minutes.',
      ],
      [
        "{when}你一个人都安排好了，人家手里也有一张单子，拿出来对一对。",
        "{when}you've planned it all, and so have they; put the two plans on one table.",
      ],
      [
        "道歉的话，两边都写好了，都存在草稿里。",
        "There are two apologies written, one on each side, and both are still drafts.",
      ],
      [
        "{when}你走得快，人家走得慢，到了门口，回头等一等。",
        "{when}you're through the door already; hold it.",
      ],
    ],
  },
  劫财: {
    bright: [
      [
        "满屋子都是人，你和同一个人，总是聊着聊着就到了角落。",
        "In a room full of people you keep ending up in the same corner with the same person.",
      ],
      [
        "{when}朋友带来的朋友，要是聊得来，走之前留个电话。",
        "{when}if you get along with a friend of a friend, trade numbers before you leave.",
      ],
      [
        "{when}叫人来家里坐坐，鞋摆到门外，你跑前跑后也高兴。",
        "{when}have people over, until the shoes pile up at the door and you're running around, happy.",
      ],
      [
        "{when}平时只一起吃饭的人，也可以听听你的心事，讲一句试试。",
        "{when}try telling a worry to someone you only ever have lunch with.",
      ],
      ["合影里你站在最边上，笑得最开。", "In the group picture you're at the edge, laughing hardest."],
      [
        "{when}请几个人来一起做饭，厨房挤得转不开身才好玩。",
        "{when}cook with a few people; the kitchen is best when it's too small.",
      ],
      [
        "{when}把老朋友凑到一桌，由着他们抢着讲你的糗事。",
        "{when}put some old friends around a table, and let them tell the embarrassing stories about you.",
      ],
      [
        "{when}碰上下雨，把伞让给没带的人，自己去挤另一把。",
        "{when}if it rains, give away your umbrella and squeeze in under somebody else's.",
      ],
      [
        "{when}把一个人介绍给朋友，往好里讲，讲得他都想认识自己。",
        "{when}introduce somebody to your friends so well that they'd like to meet themselves.",
      ],
      [
        "{when}散了场别急着走，站在门口聊的那一会儿，常常最好。",
        "{when}don't rush off when it's over; the talk in the doorway is often the best.",
      ],
      [
        "{when}替两个还不认识的朋友牵个线，然后去给他们倒茶。",
        "{when}introduce two friends who should know each other, and go make the tea.",
      ],
      [
        "{when}玩点要分组的，跟平常不说话的那位分到一边。",
        "{when}play something with teams, and get on the side of whoever you know least.",
      ],
      [
        "一群人走着走着，总有一个人放慢脚步，走到你旁边来。",
        "When a whole group's out walking, somebody always slows down until they're next to you.",
      ],
      [
        "{when}大家合唱的时候，看看谁也在唱低音。",
        "{when}sing along when everybody does, and see who else is doing the low part.",
      ],
      [
        "{when}请刚搬来的那家上来坐坐，椅子不够就坐地上。",
        "{when}ask the new neighbors over; if there aren't enough chairs, there's the floor.",
      ],
      [
        "{when}在合唱、球队、读书会里，坐到没人坐的那一边。",
        "{when}sit on the empty side, at the club, at the game, or in the choir.",
      ],
      [
        "朋友的妈妈见了你，先问你吃了没有，再问自己的孩子。",
        "Your friends' mothers feed you first and their own children second.",
      ],
      [
        "{when}给大家拍张照，再请一个路人帮忙，这样你也在里头。",
        "{when}have a stranger take the group picture, so that you're in it.",
      ],
    ],
    careful: [
      [
        "人一多，你爱拿最亲的那个开玩笑；他也笑了，慢了半拍。",
        "In company you tease the one you love most; they laugh, half a second late.",
      ],
      [
        "热闹散了，看看谁还在收椅子，他是想和你说话的。",
        "When the party's over, see who's still stacking chairs; that's the one who wanted to talk.",
      ],
      [
        "{when}谁都分到了一点你，带回家的，只剩最后那格电。",
        "{when}everybody gets a piece of you, and home gets the last bar of the battery.",
      ],
      [
        "一桌三个人，有一个老在看手机，问问他最近怎么样。",
        "Of three at the table one keeps checking the phone; ask how they've been.",
      ],
      [
        "从旁人那里听来的只是半个故事，另外半个，当面去问。",
        "What you heard about them is half the story; ask them for the other half.",
      ],
      [
        "{when}群里热闹了一晚上，有一句是说给你听的，翻回去看看。",
        "{when}the group chat runs hot all night, and one line in it was meant for you; scroll back.",
      ],
      [
        "{when}两个朋友闹别扭，都来找你；耳朵借出去，嘴留着。",
        "{when}two friends fall out and both come to you; lend them your ears and keep your mouth.",
      ],
      [
        "{when}人多的饭局上，留十分钟给坐得最近的那位。",
        "{when}at the next big dinner, keep ten minutes for whoever sits closest.",
      ],
      [
        "{when}约好的两个人，到了变成七个；下回先说一声，就我们俩。",
        "{when}you said dinner for two and came with five friends; next time, come with none.",
      ],
      [
        "朋友的意见听了一圈，当事的那一位，还没问呢。",
        "You've asked all your friends what they think, and the one it's about hasn't been asked.",
      ],
      [
        "{when}别人的恋爱你管得津津有味，自己的信还没回。",
        "{when}you're busy with everyone else's love life, and there's a message of your own to answer.",
      ],
      [
        "你把秘密讲给一个人，那个人也有一个最好的朋友。",
        "You told one person, and that person has a best friend, too; choose what you tell.",
      ],
    ],
  },
  食神: {
    bright: [
      [
        "{when}花一下午做道菜，端上桌，先看别人吃第一口。",
        "{when}cook something that takes all afternoon, and watch people take the first bite.",
      ],
      [
        "{when}和人多走一段路，绕一点也行，好话多半在那一段上。",
        "{when}walk a little further with someone than you have to; the good talk comes on that stretch.",
      ],
      [
        "你笑起来还像小时候，有人看在眼里，没告诉你。",
        "You still laugh the way you did as a child; somebody has noticed and keeps it to themselves.",
      ],
      [
        "有人喜欢上你，大概是从看你挑西瓜开始的。",
        "Whoever likes you probably started when they saw you choosing a melon.",
      ],
      [
        "{when}和人空出一个下午，什么正事也别干，想起来会是满的。",
        "{when}do nothing together for an afternoon; afterward, it'll feel full.",
      ],
      [
        "{when}打电话回家，问问那道汤怎么炖，顺便多听一会儿。",
        "{when}call home about a recipe, and stay on for the stories.",
      ],
      [
        "{when}煮锅汤，看着别人喝到见底，装作没看见。",
        "{when}make some soup, watch somebody get to the bottom of it, and pretend not to notice.",
      ],
      [
        "{when}找个人一起认云，看看有没有一朵，你们说得一样。",
        "{when}name some clouds with someone, and see if you agree on a single one.",
      ],
      [
        "{when}坐着别动，猫、狗、邻居家的小孩，总有谁爱来靠着你。",
        "{when}sit still for a while; cats, dogs and other people's kids like to lean on you.",
      ],
      [
        "{when}做饭的时候，在厨房门口放张小凳子，看谁来坐。",
        "{when}put a stool by the kitchen door while you cook, and see who sits down.",
      ],
      [
        "{when}带点自己做的去看人，形状越不像样，越好聊。",
        "{when}take someone a thing you baked; the funnier it looks, the better the talk.",
      ],
      [
        "{when}把毯子铺在客厅地板上野餐，谁来都往旁边挪一挪。",
        "{when}have a picnic on the living-room floor, and make room for whoever comes.",
      ],
      [
        "跟你在一起，人会不知不觉多吃半碗。",
        "People have a second helping when they're with you, and don't know why.",
      ],
      ["{when}给谁讲个睡前故事，大人也算。", "{when}tell someone a bedtime story; grown-ups count."],
      [
        "{when}学会一个人最爱喝的那一杯，糖几勺，记住。",
        "{when}learn exactly how somebody takes their coffee.",
      ],
      [
        "{when}跟谁一起去挑点什么，一把花、一袋果子，都行。",
        "{when}go choose something with someone: a bag of fruit, a bunch of flowers, a color for the hall.",
      ],
      [
        "你讲起喜欢的菜，两只手都在比画，有人光看着就笑了。",
        "You use both hands when you talk about food, and somebody's smiling just from watching.",
      ],
      [
        "{when}把早饭端到还没起来的那个人旁边，然后轻轻走开。",
        "{when}set breakfast down next to whoever's still asleep, and tiptoe out.",
      ],
    ],
    careful: [
      [
        "日子一顺，最先省掉的是“谢谢”；放一个回去。",
        "When things are easy, the thank-yous are the first to go; put one back.",
      ],
      [
        "{when}人家想讲点难讲的，你递过去一盘水果。",
        "{when}they want to talk about something hard, and you pass the fruit.",
      ],
      [
        "{when}懒得解释，就先答应了，到了那天又不想出门。",
        "{when}you say yes because explaining is work, and then you don't feel like going.",
      ],
      [
        "{when}沙发赢了，说好的散步，又挪到了改天。",
        "{when}the couch wins again, and the walk you promised moves to another day.",
      ],
      [
        "{when}饭桌上亮着两块屏幕，谁先扣过去，谁先夹菜。",
        "{when}two screens are lit at dinner; whoever turns theirs over first gets dessert.",
      ],
      [
        "{when}你怕扫兴，一路说“都好”，心里想早点回家。",
        "{when}you don't want to spoil it, so you say everything's fine, and you'd really like to go home.",
      ],
      [
        "甜话都说在外头，家里的汤就淡了。",
        "You're sweet with everyone outside, and at home the soup needs salt.",
      ],
      [
        "{when}谁讲起难过的事，先别递吃的，先坐下。",
        "{when}when somebody's sad, sit down first, and bring the food later.",
      ],
      [
        "{when}你笑着说没事，笑得太早了，人家还没讲完。",
        "{when}you're already saying it'll be fine, and they haven't finished telling you what's wrong.",
      ],
      [
        "两个人都懒得出门，就一直在等外卖，和对方开口。",
        "You're both too comfortable to go out or to bring it up; start with going out.",
      ],
      [
        "{when}好吃的那一口，你先吃了才想起来问；留一口。",
        "{when}you ate the best bite and then remembered to ask; save one.",
      ],
      [
        "每回都是老节目，舒服得快睡着了，换个人出主意。",
        "It's the same nice evening every time, and you're both nearly asleep; let the other one choose.",
      ],
    ],
  },
  伤官: {
    bright: [
      [
        "{when}长消息只收到一个“嗯”，别多想，有的人看了三遍才敢回。",
        "{when}don't worry if a long message gets a one-word answer; some people read it three times first.",
      ],
      [
        "{when}你随口起的外号，成了你们之间的暗号。",
        "{when}a nickname you made up on the spot turns into your private code.",
      ],
      [
        "{when}把“我想你”藏在一个笑话里，看人家找不找得到。",
        '{when}hide "I miss you" inside a joke, and see if they find it.',
      ],
      [
        "见到喜欢的人，最先变的是声音，高了一点点。",
        "When you like someone your voice knows first; it goes up a little.",
      ],
      [
        "{when}找人看部电影，看完争一争，谁赢都不要紧。",
        "{when}watch a movie with someone and argue about it; it doesn't matter who wins.",
      ],
      [
        "{when}有什么是你不好，就先说出来，屋里的空气会松。",
        "{when}if something was your fault, say so before anyone asks, and hear the room breathe out.",
      ],
      [
        "{when}画个小人贴在冰箱上，旁边留点地方，看谁来添一个。",
        "{when}stick a little drawing on the refrigerator, with room beside it, and see who adds something.",
      ],
      [
        "{when}学一个人说话，学给他本人看，看他绷不绷得住。",
        "{when}do your impression of somebody for the very person, and see how long they keep a straight face.",
      ],
      [
        "{when}大家绕着走的那个话题，你可以用一个问句，轻轻打开。",
        "{when}open the subject everyone's been walking around, with one small question.",
      ],
      [
        "{when}把喜欢的一页念给人听，念完别急着说话。",
        "{when}read a page you love aloud to somebody, and leave it quiet for a while afterward.",
      ],
      [
        "{when}给你们俩的日子起个片名，看对方想演谁。",
        "{when}make up a movie title for the two of you, and ask who they'd like to play.",
      ],
      [
        "{when}写句夸人的话，夸得具体一点，连哪颗扣子也写上。",
        "{when}pay someone a compliment so exact that it mentions a button.",
      ],
      [
        "你学他们家的猫走路，学得连猫都停下来看。",
        "You do such a good imitation of their cat that the cat stops to watch.",
      ],
      ["{when}把想问的话，变成一个猜谜游戏。", "{when}turn the thing you want to ask into a guessing game."],
      [
        "{when}给一个人写首四行的打油诗，最后一行押错韵。",
        "{when}write somebody a four-line poem, with a last line that doesn't rhyme.",
      ],
      [
        "{when}问一个从没问过的问题，比如，小时候怕什么。",
        "{when}ask someone you know well a question you've never asked, like what scared them as a child.",
      ],
      [
        "别人送花，你送了一棵长得像他的仙人掌。",
        "Others give flowers; you found a cactus that looks like them.",
      ],
      [
        "{when}约好一天只准说真话，从“这汤有点咸”开始。",
        "{when}agree on an evening of nothing but the truth, and start with the soup.",
      ],
    ],
    careful: [
      [
        "你指出来的毛病是真的，只是人家刚进门，外套还没脱。",
        "What you're pointing out is true; they also just got home and still have their coat on.",
      ],
      ["句子里一出现“你每次都”，就停在那儿。", 'When you hear yourself say "you always," stop right there.'],
      [
        "{when}你盼着有人懂，给的提示却像谜语。",
        "{when}you want to be understood, and the clues you give are crossword clues.",
      ],
      [
        "{when}同一个道理，你换了个更漂亮的说法；头一遍人家就听懂了。",
        "{when}you've found a prettier way to make the same point; they got it the first time.",
      ],
      [
        "{when}嘴上是你赢了，可是那顿晚饭，两边都只听见筷子响。",
        "{when}you win on words, and then dinner is nothing but the sound of forks.",
      ],
      [
        "{when}你句句在理，人家只听见声音有多高。",
        "{when}every word you say is right, and all they hear is how high your voice is.",
      ],
      [
        "{when}你想说“我有点难过”，出口成了“你怎么回事”。",
        '{when}you mean "I\'m a little sad," and out comes "what\'s wrong with you?"',
      ],
      [
        "{when}话说重了，当天晚上补一句软的。",
        "{when}if you've said something sharp, add something soft before the day's over.",
      ],
      [
        "讲人的笑话，讲到第二遍，看看本人还笑不笑。",
        "It's a good story about them; before you tell it a second time, see if they're still laughing.",
      ],
      [
        "{when}你在心里给人家打了分，人家还不知道在考试。",
        "{when}you've been giving someone grades, and they don't know there's a test.",
      ],
      [
        "{when}你说“我只是实话实说”，实话也可以穿双拖鞋再进门。",
        "{when}you're only being honest; honesty can take its shoes off at the door.",
      ],
      ["吵架时那句最漂亮的，最好别用。", "The best line you think of in an argument is the one to keep."],
    ],
  },
  偏财: {
    bright: [
      [
        "{when}说一句“走吧”，鞋带没系好就出门，去哪儿路上再想。",
        '{when}say "let\'s go," and work out where on the way.',
      ],
      [
        "你跟谁都聊得来，只有在一个人面前，话会变少。",
        "You're easy with everybody, and there's one person around whom you run out of words.",
      ],
      [
        "{when}路过谁爱吃的那家店，就买双份。",
        "{when}when you pass the bakery somebody likes, get two of everything.",
      ],
      [
        "{when}和陌生人聊得来，下车前记得问名字。",
        "{when}if you have a fine talk with a stranger, ask their name before your stop.",
      ],
      [
        "{when}出趟门，给惦记的人带点小东西，回来的路上就有得想了。",
        "{when}bring back something small for whoever you thought of, and picture them opening it.",
      ],
      [
        "{when}和人换条路回家，多走半个钟头，没有人会抱怨。",
        "{when}take another way home with someone, half an hour longer.",
      ],
      [
        "{when}在街上看见熟人，走过去打个招呼，别装作没看见。",
        "{when}if you see somebody you know across the street, go over and say hello.",
      ],
      [
        "{when}买两个包子，分一个给旁边的人，就聊上了。",
        "{when}buy two rolls, give one to whoever's next to you, and there's your conversation.",
      ],
      [
        "{when}你记得那家店靠窗的桌子，也记得谁爱坐里头。",
        "{when}you remember the table by the window, and who likes the inside seat.",
      ],
      [
        "{when}打个说好三分钟的电话，打的时候别看表。",
        "{when}make a three-minute call, and don't watch the clock.",
      ],
      [
        "{when}买两张票，先别想跟谁去，看谁先问起。",
        "{when}get two tickets, and see who's the first to ask what you're doing that night.",
      ],
      [
        "{when}跟邻居家的狗打个招呼，主人也会跟着停下。",
        "{when}say hello to the dog next door; its owner will stop, too.",
      ],
      [
        "你带人迷路，迷到一家好馆子门口，人家下回还跟你走。",
        "You get people lost and end up at a wonderful restaurant, so they keep following you.",
      ],
      [
        "{when}给远处的人寄样本地的小东西，一片叶子也行。",
        "{when}mail something local to someone far away; a leaf will do.",
      ],
      [
        "{when}给喜欢的人指一个地方，说“我路过这里，想起了你”。",
        "{when}send someone a picture of a place that made you think of them.",
      ],
      [
        "{when}去车站接人，举一块写着小名的牌子。",
        "{when}pick someone up at the station with a sign, and put their nickname on it.",
      ],
      ["你一进门，屋里的人就把椅子拉开了一把。", "When you come in, somebody's already pulling out a chair."],
      [
        "{when}带一个总待在家里的朋友出来，走到哪儿算哪儿。",
        "{when}get a friend who never goes out to come along, and don't say where.",
      ],
    ],
    careful: [
      [
        "{when}你给四十张照片点了赞，忘了问身边那位这一天过得怎么样。",
        "{when}you've liked forty pictures and haven't asked the person beside you how their day went.",
      ],
      [
        "{when}见面排得像赶场，最后那一位，分到的是你的哈欠。",
        "{when}you've booked people back to back, and the last one gets your yawns.",
      ],
      [
        "{when}玩笑开惯了，认真的那一句，也有人笑。",
        "{when}you joke so easily that when you mean it, they laugh.",
      ],
      [
        "{when}礼物到了，你没到，盒子放在一边，等你来了再拆。",
        "{when}the present arrives and you don't; they've put the box aside until you come.",
      ],
      [
        "“改天吃个饭”说过三回了，说出一个星期几，它就成了。",
        "You've said \"let's have dinner sometime\" three times; name a weekday.",
      ],
      [
        "{when}你对谁都好，有个人想知道自己排第几。",
        "{when}you're so nice to everybody that one person wonders where they come in.",
      ],
      [
        "{when}人在饭桌上，心已经去了下一场；叫它回来吃菜。",
        "{when}you're at one table and your mind's already at the next; call it back for dessert.",
      ],
      [
        "{when}只约一个人，整个晚上都归他。",
        "{when}make plans with one person only, and give them the whole evening.",
      ],
      [
        "{when}你把约会排在两件事中间，人家看见你看了三回钟。",
        "{when}you've put a date between two errands, and they've seen you look at the clock three times.",
      ],
      [
        "跟新朋友聊到半夜，老朋友的那句“在吗”，还亮着。",
        'You talked half the night with someone new, and an old friend\'s "you there?" is still waiting.',
      ],
      [
        "{when}你送了很多小玩意儿，人家想要的，是你把这顿饭吃完。",
        "{when}you keep bringing little presents, and what they'd like is for you to stay till dessert.",
      ],
      [
        "谁都说跟你熟，难过的时候，你翻了一遍名单；挑最短的那个名字。",
        "Everybody's your friend, and when you're sad you don't know whom to call; call whoever you've known longest.",
      ],
    ],
  },
  正财: {
    bright: [
      [
        "有的人不说好听的，只把你的杯子，放在你够得着的那一格。",
        "Some people don't say it; they put your mug on the shelf you can reach.",
      ],
      [
        "{when}和人一起列张买菜的单子，列着列着，可以说说以后。",
        "{when}start on a grocery list together, and see if you end up talking about the years ahead.",
      ],
      [
        "每晚同一个时候的那声“到家了”，是你最准的钟。",
        '"Home safe," every night at the same time, is the most reliable clock you have.',
      ],
      ["谁不吃香菜，你记得清清楚楚，这比玫瑰管用。", "You remember who hates cilantro, and it beats roses."],
      [
        "{when}找个人一起修那扇总关不严的门，修完都睡得早。",
        "{when}fix a sticky door with someone, and you'll both sleep better for it.",
      ],
      [
        "{when}有人照例问你好不好，这回认真答一句。",
        "{when}when somebody asks, as always, how you are, really answer.",
      ],
      [
        "{when}谁念叨过一样吃的，路过就替他带一份。",
        "{when}bring somebody the exact cookies they once mentioned.",
      ],
      [
        "{when}把门口的灯修好，晚归的人老远就看得见。",
        "{when}fix the light over the door, so that whoever comes home late can see it from the corner.",
      ],
      [
        "{when}和人一起挑二十张照片，第二十一张留给你们争。",
        "{when}choose twenty pictures for an album with someone, and enjoy fighting over the twenty-first.",
      ],
      [
        "{when}你问“带伞了吗”，人家听成“我惦记你”，也没听错。",
        '{when}you ask "got your umbrella?" and they hear "I care about you," which is what you said.',
      ],
      ["{when}把两个人的钥匙挂到同一排钩子上。", "{when}hang both sets of keys on the same hook."],
      [
        "{when}记一记谁怕冷，坐的时候，把靠里的位子让出来。",
        "{when}remember who's always cold, and give them the seat away from the door.",
      ],
      [
        "你洗碗，有人擦，一个晚上的话，都在水声里说完了。",
        "You wash and somebody dries, and by the last plate you've told each other the whole day.",
      ],
      [
        "{when}约好每个月同一天，吃同一家，坐同一张桌子。",
        "{when}agree on one evening a month: same place, same table.",
      ],
      [
        "{when}把家里那盏坏了很久的台灯修好，放在爱看书的人那边。",
        "{when}fix the old reading lamp, and put it on the side of whoever reads.",
      ],
      [
        "{when}在日历上替别人记一件事，他的考试，她的体检，到时候问一声。",
        "{when}write somebody else's big day on your calendar, and ask how it went.",
      ],
      [
        "有人下班回来，看见门口的鞋摆得整整齐齐，就知道你在家。",
        "Somebody comes home, sees the shoes lined up by the door, and knows you're in.",
      ],
      ["{when}买两把一样的牙刷，两个颜色。", "{when}buy two of something ordinary, in two colors."],
    ],
    careful: [
      [
        "{when}你做了很多，没说；人家都看见了，也没说。",
        "{when}you do a great deal and don't mention it; they notice and don't mention it either.",
      ],
      [
        "{when}日子过成了一张清单，在最后一行添上“抱一下”。",
        '{when}life at home has become a list; add a line at the bottom that says "hug."',
      ],
      [
        "{when}上回的碗是谁洗的，你记得很准；这本账，先合上一个星期。",
        "{when}you know exactly who did the dishes last; close that book for a week.",
      ],
      [
        "{when}有人想拉你出去走走，你说等衣服晾完；衣服等得起。",
        "{when}somebody wants to go for a walk, and you want to finish the laundry; the laundry can wait.",
      ],
      [
        "{when}又是老样子的周末，换把椅子坐，屋子就成了新的。",
        "{when}another weekend like the last; sit in the other chair, and the room looks new.",
      ],
      [
        "{when}事情你都办妥了，就是忘了坐下来一起吃。",
        "{when}you've taken care of everything except sitting down with them.",
      ],
      [
        "{when}说起将来，你头一句是要花多少；换个开头。",
        "{when}they want to talk about the future, and you begin with what it costs; begin with something else.",
      ],
      [
        "{when}少说一句“我帮你弄好了”，多说一句“我陪你弄”。",
        "{when}instead of doing it for them, do it with them.",
      ],
      [
        "{when}你替人把包都收好了，人家想找样东西，只好问你。",
        "{when}you packed their bag so well that they can't find a thing in it; let them pack.",
      ],
      [
        "礼物你挑的是耐用的，人家拆开，说，真耐用；下回，挑个没用的。",
        "You chose a present that will last, and they said it looks like it will; next time, get something useless.",
      ],
      [
        "{when}说好要聊聊，先聊了水管，又聊了车，聊到你们俩，天亮了。",
        "{when}you meant to talk about the two of you and got as far as the plumbing; start from the other end.",
      ],
      [
        "谁付出得多，量不出来，尺子没有这一格。",
        "There's no ruler for who does more; put it back in the drawer.",
      ],
    ],
  },
  偏官: {
    bright: [
      [
        "事情难的时候，你才知道，谁会在半夜接电话。",
        "In a hard stretch you find out who picks up at midnight.",
      ],
      [
        "{when}家里人不好开口的那句话，你可以替他们说。",
        "{when}say the thing that the others in the family find hard to say.",
      ],
      [
        "心跳得快，不一定怪咖啡，也可能怪对面坐着的人。",
        "If your heart's going fast, it isn't always the coffee.",
      ],
      [
        "{when}最不想提的那件事，挑个人说一说，他也许早就知道。",
        "{when}tell one person the thing you never say; they may have known all along.",
      ],
      [
        "谁要是把你的朋友惹哭了，你还没想好说什么，外套已经穿上了。",
        "If somebody makes a friend of yours cry, you've got your coat on before you know what to say.",
      ],
      [
        "一起熬过来的人，坐下吃碗面都是香的。",
        "After getting through something together, even noodles taste better in that company.",
      ],
      [
        "{when}送人送到站台上，看他上了车再走。",
        "{when}see somebody off at the station, and stay until the train has left.",
      ],
      [
        "{when}包里放包纸巾，看见谁狼狈，就递一张过去，什么也别问。",
        "{when}keep some tissues in your bag, and hand one to whoever needs it, without a question.",
      ],
      [
        "{when}你老说“有事找我”，这回先去问问，人家有没有事。",
        '{when}you\'ve always said "call me if you need me"; this time, call them.',
      ],
      [
        "吵得最凶的那一架，如今是你们讲得最好的笑话。",
        "Your worst fight has become the story you both tell best.",
      ],
      [
        "{when}有句话在心里站了很久，替它开门。",
        "{when}there's a sentence that's been standing at the door for a long time; let it out.",
      ],
      [
        "{when}朋友要去办件难事，陪他走到门口。",
        "{when}if a friend has something hard to do, walk them to the door.",
      ],
      [
        "你护着人的时候，话很少，只是站得近一点。",
        "When you stand up for people you don't say much; you just stand a little closer.",
      ],
      [
        "{when}把最近扛着的那件事，分一个角给信得过的人。",
        "{when}let someone you trust take one corner of what you've been carrying.",
      ],
      [
        "{when}跟人道个很久以前的歉，不用长，一句就够。",
        "{when}make an old apology, and keep it to one sentence.",
      ],
      [
        "{when}看见谁站在边上犹豫，伸一只手过去。",
        "{when}if someone's hesitating at the edge of something, hold out a hand.",
      ],
      [
        "你不爱说软话，可是夜里起来，会替人把踢掉的被子盖上。",
        "You don't say soft things, but you get up at night and put the blanket back on people.",
      ],
      [
        "{when}跟谁约好去学一样你们俩都怕的，比如游泳。",
        "{when}sign up with somebody for something that scares you both, like dancing.",
      ],
    ],
    careful: [
      [
        "外头受的气，不是家里人的错；进门之前，在楼下站一分钟。",
        "What the day did to you isn't their fault; stand outside the door for a minute first.",
      ],
      [
        "{when}你想护着他，听起来却像在下命令。",
        "{when}you mean to protect them, and it comes out as an order.",
      ],
      [
        "累成这样的晚上，不适合谈将来，适合煮面。",
        "Nights like these aren't for talking about the future; they're for soup.",
      ],
      [
        "{when}那头一不作声，你就想到最坏的；人家也许在找遥控器。",
        "{when}they go quiet and you fear the worst; they may be looking for the remote.",
      ],
      [
        "{when}忍到最后一起说，就成了一张单子；下回，第一件就讲。",
        "{when}you hold it in until it comes out as a list; next time, mention the first one.",
      ],
      [
        "{when}担心说出口，成了责备；隔着门再说一遍，轻一点。",
        "{when}your worry comes out as a scolding; say it again through the door, softer.",
      ],
      [
        "不说话是面很重的盾牌，放下来吧，手也酸了。",
        "Silence makes a heavy shield; put it down, your arm's getting tired.",
      ],
      [
        "{when}担心谁，就直说担心，别从挑毛病开始。",
        "{when}if you're worried about somebody, begin with that, and leave out the criticism.",
      ],
      [
        "{when}你问得像在查案，人家本来就打算告诉你的。",
        "{when}you're asking like a detective, and they were going to tell you anyway.",
      ],
      [
        "话赶着话，就赶到了悬崖边；说一句“我去倒杯水”。",
        "One word leads to another, and they're all running downhill; say \"I'll get us some water.\"",
      ],
      [
        "{when}你不肯先低头，脖子先酸了。",
        "{when}you won't be the first to give in, and your neck's getting stiff; nod.",
      ],
      [
        "你用做事来说对不起，修好了三样东西；再说出口一次。",
        "You say sorry by fixing things, and three have been fixed; now say it.",
      ],
    ],
  },
  正官: {
    bright: [
      [
        "你说几点到，就几点到，有个人因此学会了不着急。",
        "You come when you say you'll come, and somebody has learned to relax because of it.",
      ],
      [
        "去见要紧的人，你把鞋擦了两遍。",
        "Before you see someone who matters, you'll polish your shoes twice.",
      ],
      [
        "有些话写下来才算数，一张卡片的大小，刚好。",
        "Some things sound truer in writing; a card is big enough.",
      ],
      [
        "{when}记住谁的一个不大要紧的日子，到时候说一声，看他愣住，再笑开。",
        "{when}remember a date of no importance to anyone but them; their face will be worth it.",
      ],
      [
        "{when}家里那件谁也不肯先开口的事，你来开个头，大家就能坐下来。",
        "{when}be the one to begin with the question the family's been circling, and everyone can sit down.",
      ],
      [
        "{when}在外头你很有分寸，门一关，鞋一踢，又是另一个人。",
        "{when}you're very proper in public, and then the front door closes.",
      ],
      [
        "{when}跟人介绍一句“这是我朋友”，听听这话多好听。",
        '{when}introduce somebody as "my friend," and notice how good it sounds.',
      ],
      [
        "{when}去问问家里最老的那位，有没有什么小事要交代你。",
        "{when}ask the oldest in the family if there's some small thing you could take care of.",
      ],
      [
        "{when}约了人就早到十分钟，说不定对方也是。",
        "{when}get there ten minutes early; you may not be the only one.",
      ],
      [
        "说好不提的事，你真的不提，有人一直记在心里。",
        "What you promised not to bring up, you don't, and somebody has noticed.",
      ],
      [
        "{when}家里要是有件喜事，让你来写请帖。",
        "{when}if there's something to celebrate, offer to write the invitations.",
      ],
      [
        "{when}把朋友的孩子当大人，认认真真地握个手。",
        "{when}shake hands with a friend's kid as you would with a grown-up.",
      ],
      [
        "人家跟你讲的事，到你这里就到站了，不再往前开。",
        "What people tell you gets off at your stop and doesn't travel on.",
      ],
      [
        "{when}送人回家，看见那扇窗亮了再走。",
        "{when}see someone home, and wait till there's a light in the window.",
      ],
      [
        "{when}照老规矩来一回，写信，约时间，穿整齐，去敲门。",
        "{when}do it the old way once: write, name an hour, dress nicely, and knock.",
      ],
      [
        "{when}把一个说了很久的承诺，缩成一件这几天就做得到的事。",
        "{when}take a promise you made long ago, and keep one small piece of it.",
      ],
      [
        "你介绍起家里人来，每一位都像得过奖。",
        "You introduce your family as if each of them had won a prize.",
      ],
      [
        "{when}在长桌上，坐到最不会找话说的那位旁边。",
        "{when}take the seat next to whoever's worst at small talk.",
      ],
    ],
    careful: [
      ["{when}你在讲道理，人家等的是一个抱抱。", "{when}you're giving reasons; they were hoping for a hug."],
      ["“应该”说多了，客厅就像办公室。", 'Too many "shoulds," and the living room turns into an office.'],
      [
        "{when}两边都端着，茶凉了；谁先笑，谁也不丢面子。",
        "{when}you're both being dignified and the tea's getting cold; the first to smile loses nothing.",
      ],
      [
        "答应长辈之前，先问问自己，再问问和你共一个厨房的人。",
        "Before you promise the family, ask yourself, and whoever shares your kitchen.",
      ],
      [
        "好不好是关起门来的事，不用天天演给人看。",
        "Whether it's good is known behind your own door; nobody needs a show.",
      ],
      [
        "{when}你客气得像在开会，人家都不好意思伸腿。",
        "{when}you're so polite that nobody dares to put their feet up.",
      ],
      [
        "{when}你怕麻烦人，什么也不说，这才最叫人操心。",
        "{when}you don't want to be any trouble, so you say nothing, which troubles them most.",
      ],
      [
        "{when}道理讲到第二条，停下来，问问人家饿不饿。",
        "{when}after your second point, stop and ask if they're hungry.",
      ],
      [
        "{when}你在等一个合适的时候，合适的时候在等你。",
        "{when}you're waiting for the right moment, and it's been sitting there since dinner.",
      ],
      [
        "见家里人之前，你把话都排练过了；忘掉一半，剩下的更像你。",
        "You've rehearsed what you'll say to the family; forget half of it, and it'll sound like you.",
      ],
      [
        "{when}说好谁也不许生气，这一条，是你先写上去的。",
        "{when}the rule about not getting mad was your idea; break it out loud, and laugh.",
      ],
      [
        "“别人家都这样”，说出来以前，看看你们家是谁在住。",
        "Before you say how other couples do it, look around at who lives here.",
      ],
    ],
  },
  偏印: {
    bright: [
      [
        "{when}留意一下，谁是你说到一半、他就懂了的那个人。",
        "{when}notice who it is that understands you halfway through the sentence.",
      ],
      [
        "{when}你要清静，懂你的人把门轻轻带上，茶放在门口。",
        "{when}you need quiet, and the right people close the door softly and leave tea outside it.",
      ],
      [
        "{when}想起一个多年没见的人，就给他写句话。",
        "{when}if someone you haven't seen in years comes to mind, write to them.",
      ],
      [
        "{when}把那首没人听过的歌放给谁听听，也许他也喜欢。",
        "{when}play somebody that song nobody knows; they may love it, too.",
      ],
      [
        "头一眼看着就舒服的人，坐下来还是舒服。",
        "The one you felt easy with at first sight turns out to be easy to sit with, too.",
      ],
      [
        "{when}把那封没寄的信再读一遍，看看是不是可以寄了。",
        "{when}reread the letter you never sent, and see if you can send it now.",
      ],
      [
        "{when}分一只耳机给旁边的人，听同一首。",
        "{when}give one of your earphones to whoever's next to you, and share a song.",
      ],
      [
        "{when}你不吃什么，有人一直记得，也从没当众说过。",
        "{when}you notice that somebody remembers what you don't eat, and never made a thing of it.",
      ],
      [
        "{when}写三行字，夹进别人的书里，等他翻到。",
        "{when}slip three lines into somebody's book, and wait for them to get there.",
      ],
      [
        "{when}碰上好月亮，拍一张，想一想，只发给一个人。",
        "{when}if the moon's good, take a picture, and send it to just one person.",
      ],
      [
        "{when}把一本书读到一半，跟人换着读另一半。",
        "{when}read the first half of a book and give it to someone; then talk about the ending.",
      ],
      [
        "{when}有人跟你说梦，好好听，里头多半有你认得的街。",
        "{when}if someone tells you a dream, listen to the end.",
      ],
      [
        "跟你待在一间屋子里，一下午不说话，谁也不觉得少了什么。",
        "People can spend a whole afternoon in a room with you, say nothing, and miss nothing.",
      ],
      ["{when}留意谁走的时候，你没有松一口气。", "{when}notice whose leaving doesn't come as a relief."],
      [
        "{when}把想说的话写在纸上，叠成一只船，看你放不放它走。",
        "{when}write down what you'd like to say, fold it into a boat, and see if you let it go.",
      ],
      [
        "{when}跟一个也怕吵的人，去看场没人看的电影。",
        "{when}go to a half-empty movie with someone who doesn't like crowds, either.",
      ],
      [
        "你听人说话的时候，会忘了手里的杯子，那人就一直说了下去。",
        "You listen so hard that you forget the cup in your hand, and people go on talking.",
      ],
      [
        "{when}有人问你在想什么，这一回，照实说。",
        "{when}if somebody asks what you're thinking, tell them, this once.",
      ],
    ],
    careful: [
      [
        "{when}你往后退了半步，人家以为是他做错了什么；说一声，不是。",
        "{when}you take half a step back, and they wonder what they did; tell them it's nothing.",
      ],
      [
        "这场对话在你脑子里已经到了第五轮，对方还不知道开始了。",
        "In your head the two of you are on round five; they don't know it's started.",
      ],
      [
        "越在意谁，越装得没事，连猫都看出来了。",
        "The more you care, the cooler you act, and even the cat can tell.",
      ],
      [
        "一个人闷到第三天，屋子就开始答话；出门买个面包。",
        "After three days alone the apartment starts talking back; go out for bread.",
      ],
      [
        "{when}那条消息你读出了四层意思，它真的只是“到了”。",
        "{when}you've read four meanings into a message that really does just say \"I'm here.\"",
      ],
      [
        "想一个人待着，就说想一个人待着；“我没事”听着像有事。",
        'If you need to be alone, say that; "I\'m fine" sounds like trouble.',
      ],
      [
        "{when}人家的一句话，你翻来覆去地看，看到后来，已经不是那句了。",
        "{when}you turn over one thing they said until it no longer looks like what they said.",
      ],
      ["{when}想一个人待着，就说一声待到几点。", "{when}if you need to be alone, say until when."],
      [
        "{when}你把人家的沉默写成了一本书，其实他在数公交车。",
        "{when}you've written a whole novel about their silence, and they were trying to remember a song.",
      ],
      [
        "怕人走进来，你把门虚掩着，又怪没人敲。",
        "You leave the door open an inch, and mind that nobody knocks; open it another inch.",
      ],
      [
        "{when}旧信翻到第三封，窗外的天都换了颜色；收起来，去见个活人。",
        "{when}you're on the third old letter and it's getting dark; put them away, and go see somebody.",
      ],
      [
        "你懂他没说的那句，也听听他说了的那句。",
        "You're so good at what people don't say; hear what they do say, too.",
      ],
    ],
  },
  正印: {
    bright: [
      [
        "{when}往别人碗里夹一筷子，猜猜他想吃哪样。",
        "{when}put something on somebody's plate, and guess what they'd like.",
      ],
      [
        "{when}看看天，要是下雨，就带上伞去接一个人。",
        "{when}if it pours, take an umbrella and go meet somebody at the exit.",
      ],
      [
        "陪长辈说话，说着说着，听出了自己那句口头禅的来处。",
        "Talking to an older relative, you hear where your own favorite phrase came from.",
      ],
      [
        "{when}看见谁在沙发上睡着了，给他盖件外套。",
        "{when}if somebody falls asleep on the couch, put a coat over them.",
      ],
      [
        "{when}听人从头讲到尾，别出主意，说声“不容易”就够了。",
        '{when}hear someone out, offer no advice, and say "that sounds hard"; it\'s enough.',
      ],
      [
        "{when}把旧照片摊在桌上，有人来问这是谁，一个晚上就有得讲了。",
        "{when}leave some old pictures on the table; if somebody asks who that is, there goes the evening.",
      ],
      [
        "{when}听见谁清嗓子，就端杯水过去。",
        "{when}bring somebody a glass of water before they've asked for it.",
      ],
      [
        "{when}回老街坊那儿走走，看谁还叫得出你的小名。",
        "{when}walk through the old neighborhood, and see who still knows your childhood name.",
      ],
      [
        "{when}难得撒个娇试试，你也许还挺会。",
        "{when}let yourself be spoiled for once; you may turn out to be good at it.",
      ],
      [
        "{when}把最后一块留给别人，就说自己不爱吃。",
        "{when}leave somebody the last piece, and claim not to like it.",
      ],
      [
        "{when}给很久没下厨的人做顿饭，他负责坐着。",
        "{when}cook for someone who always cooks, and have them sit.",
      ],
      ["{when}问问长辈，他们头一回见面，谁先开的口。", "{when}ask an older couple who spoke first."],
      [
        "朋友在你家睡着过，这是他们能给的最高分。",
        "Friends have fallen asleep on your couch, and there's no higher praise.",
      ],
      [
        "{when}把一个人爱听的那句话，当着大家的面说一遍。",
        "{when}say the nice thing about someone while they're in the room.",
      ],
      [
        "{when}打电话给带过你的人，告诉他，那句话你还记得。",
        "{when}call somebody who once taught you something, and tell them you still do it that way.",
      ],
      [
        "{when}给出门的人口袋里塞一颗糖，等他自己发现。",
        "{when}slip a piece of candy into someone's coat pocket, and let them find it.",
      ],
      [
        "有人累了，不说话，就来你旁边坐着，你也不问。",
        "People come and sit by you when they're tired, and you don't ask.",
      ],
      [
        "{when}翻出小时候收到的信，念一封给写信的人听。",
        "{when}find an old letter, and read it to the one who wrote it.",
      ],
    ],
    careful: [
      [
        "你照顾得太周到，人家连自己的袜子在哪儿都忘了。",
        "You take such good care of them that they've forgotten where the socks live.",
      ],
      [
        "{when}等人来哄，等得脸都僵了；说一句“哄哄我”，很管用。",
        '{when}you\'re waiting to be comforted with a face that says keep out; try "I could use a hug."',
      ],
      [
        "家里人的主意像厚棉被，暖是暖，可以伸一只脚出来。",
        "The family's advice is a thick quilt: warm, and you may stick one foot out.",
      ],
      [
        "{when}你总讲从前的好日子，眼前这个人，那时候还不在。",
        "{when}you talk about the good old days, and the person in front of you wasn't there.",
      ],
      [
        "{when}你一进门先看别人的脸色，这回先看看镜子。",
        "{when}you check everyone's mood when you come in; check your own first.",
      ],
      [
        "{when}你等着人懂，人家等着你说，就差一句话。",
        "{when}you're waiting to be understood and they're waiting to be told; it's one sentence.",
      ],
      [
        "{when}“多穿点”，你一天说了八遍，自己都听烦了。",
        '{when}you say "take a jacket" eight times in one day, and even you are tired of it.',
      ],
      [
        "{when}有人想照顾你，就让他照顾一回，别忙着还。",
        "{when}let somebody look after you for once, without paying it back.",
      ],
      [
        "{when}你把人家的难处都担过来了，他站在旁边，不知道手放哪儿。",
        "{when}you've taken over the whole problem, and its owner is standing there with nothing to hold.",
      ],
      [
        "你怕他冷，怕他饿，有时候，他只是怕你担心。",
        "You worry that they're cold, and they worry that you're worrying; have some soup, both of you.",
      ],
      [
        "{when}收下一句夸奖，别拆开来找里头的客气。",
        "{when}if someone says something nice, don't turn it over to look for the price tag.",
      ],
      [
        "事事有人替你张罗，你都快忘了自己想去哪儿；说个地名。",
        "Everything's being arranged for you, very kindly; say where you'd like to go.",
      ],
    ],
  },
};
