/*
 * Holds ready-written bilingual day readings for two keys, 偏印 and 正印, as pure data with no logic.
 * Each key splits into easy and hard days, and each of those lists holds two alternative entries.
 * An entry pairs shared material (keywords, titles, a note and sometimes advice codes) with the
 * same message in three voices, zen, warm and savage. Every text is a pair with Chinese first and
 * English second, so position alone tells the languages apart. The by lines carry {sign} and, on
 * easy days, {lack}; these are plain characters here and stay as they are until something replaces
 * them.
 */
import type { DaysOfGod } from "#/backend/texts/day/keys";

/**
 * The Record type makes both keys compulsory and rejects others, but the compiler cannot see
 * inside strings, so a mistyped {sign} or {lack} still builds. Easy by lines hold both
 * placeholders in both languages; hard ones hold only {sign}. In English {lack} directly follows
 * {sign}, while in Chinese it closes a clause just before the punctuation, so the sentence still
 * reads whole if it is replaced by nothing. Keep the voices in step: in the second hard 偏印 entry,
 * warm and savage both say half past ten, in both languages. The first hard 正印 entry has no
 * advice, so readers must allow for its absence.
 */
export const resourceDays: Record<"偏印" | "正印", DaysOfGod> = {
  偏印: {
    easy: [
      {
        advice: ["in"],
        keywords: [
          ["钻研", "Digging In"],
          ["独处", "Time Alone"],
          ["静听", "Listening"],
        ],
        titles: [
          ["看不懂的地方，多看一眼", "Where it puzzles you, look once more"],
          ["书翻开了，屋子就大了", "Open a book, and the room gets bigger"],
        ],
        note: ["弄懂一样，就够高兴一天", "One thing understood is enough for one day"],
        zen: {
          line: ["今天安静，宜读书。", "Quiet today. Read."],
          by: ["{sign}是独自想明白的事{lack}。", "What you learn alone, you learn from {sign}{lack}."],
          deed: ["一盏灯，一本书，一个钟头。", "One lamp, one book, one hour."],
        },
        warm: {
          line: [
            "今天静得下来，一个人钻研点什么。",
            "A good quiet day for getting to the bottom of something.",
          ],
          by: [
            "{sign}对你来说是偏印，一个人琢磨出来的本事{lack}。",
            "In the air today: {sign}{lack}. For you it's Indirect Resource, what you work out by yourself.",
          ],
          deed: [
            "关上门，把一直想弄懂的东西读一个钟头。",
            "Close the door, and spend an hour reading about something you've always wanted to understand.",
          ],
        },
        savage: {
          line: ["今天脑子清静，适合研究点没用的。", "A clear head today. Study something useless."],
          by: ["今天的{sign}专管冷门爱好{lack}。", "Odd hobbies are the specialty of {sign}{lack}."],
          deed: [
            "门一关，去查那个你半夜三点想知道的问题。",
            "Close the door and look up whatever you wanted to know at three in the morning.",
          ],
        },
      },
      {
        advice: ["change"],
        keywords: [
          ["奇想", "Odd Idea"],
          ["直觉", "A Hunch"],
          ["旁观", "A Step Back"],
        ],
        titles: [
          ["怪念头也给它倒杯茶", "Pour a cup of tea for the odd idea, too"],
          ["退后一步，画才看得全", "Step back, and you see the whole picture"],
        ],
        note: ["没人试过，不等于不行", "Nobody's tried it. That doesn't mean it won't work"],
        zen: {
          line: ["今天有巧劲，适合绕一步。", "A light touch today. Go around."],
          by: [
            "今天的字是{sign}，在你这里是直觉{lack}。",
            "Today brings {sign}{lack}; it's what you know without being told.",
          ],
          deed: [
            "卡住的事，从最后一步往回想。",
            "If something won't move, begin at the last step, and think backward.",
          ],
        },
        warm: {
          line: ["今天点子怪得有用，适合换个办法。", "Odd ideas work today. Try another way."],
          by: [
            "{sign}对你来说是直觉，爱走旁边的小门{lack}。",
            "Instinct speaks through {sign}{lack}. It likes the side door.",
          ],
          deed: [
            "老办法试了两次都不行的，倒过来做：先想最后一步。",
            "If the usual way has failed twice, picture the finished thing, and work back from there.",
          ],
        },
        savage: {
          line: [
            "今天怪主意管用，适合不看说明书。",
            "Your strange ideas are useful today. Ignore the manual.",
          ],
          by: [
            "{sign}出的是歪点子{lack}，今天歪得正好。",
            "Crooked ideas are sponsored by {sign}{lack}. Today they fit.",
          ],
          deed: [
            "同一招别试第三遍了，从最后一步倒着来。",
            "Don't try the same thing a third time. Start at the end and go backward.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["ask"],
        keywords: [
          ["问清", "Just Ask"],
          ["静听", "Listening"],
          ["旁观", "A Step Back"],
        ],
        titles: [
          ["猜屋里有没有人，不如敲敲门", "Don't guess who's in. Knock"],
          ["水晃着的时候，看不见底", "You can't see the bottom while the water's moving"],
        ],
        note: ["别人回得慢，多半是在忙", "If they're slow to answer, they're probably busy"],
        zen: {
          line: ["今天念头多，宜问不宜猜。", "Many thoughts today. Ask, and don't guess."],
          by: ["{sign}的日子，一句话想成十句。", "{sign} turns one sentence into ten."],
          deed: ["不明白的，问说那句话的人。", "If you don't understand, ask the person who said it."],
        },
        warm: {
          line: ["今天想得多，不如直接问一句。", "You're thinking too much today. Just ask."],
          by: [
            "{sign}让人往深里想，别人回得慢一点，你已经找出三个原因。",
            "{sign} makes you think deep. Somebody's slow to answer, and you've already found three reasons.",
          ],
          deed: [
            "猜不透的那件事，发一句话去问，不加“是不是我……”。",
            "If you can't work out what somebody meant, write and ask, and leave out “did I do something?”",
          ],
        },
        savage: {
          line: [
            "今天内心戏加场，直接去问编剧。",
            "Extra performances in your head today. Ask whoever wrote the line.",
          ],
          by: [
            "{sign}是你的偏印，一个“嗯”字能研究一下午。",
            "{sign} is your Indirect Resource, and can study the word “fine” for an entire afternoon.",
          ],
          deed: [
            "案情分析会到此为止，发条消息问本人。",
            "Take down the detective's board and text the person.",
          ],
        },
      },
      {
        advice: ["in", "rest"],
        keywords: [
          ["清静", "Peace and Quiet"],
          ["早睡", "Early Night"],
          ["静听", "Listening"],
        ],
        titles: [
          ["人群散了，才听见自己的脚步", "Once the crowd has gone, you hear your own steps"],
          ["少说一句，多听见两句", "Say one thing less and hear two things more"],
        ],
        note: ["累了就先走，不用编理由", "If you're tired, go home. You don't need an excuse"],
        zen: {
          line: ["今天话少，安静待着。", "Few words today. Stay where it's quiet."],
          by: ["{sign}是往里走的力气，外面就少了。", "{sign} turns inward, and leaves little for outside."],
          deed: [
            "不去也行的地方，不去。早睡。",
            "If it's all right not to go, stay home. Have an early night.",
          ],
        },
        warm: {
          line: ["今天不太想见人，早点回家。", "Not much of a people day. Go home early."],
          by: [
            "{sign}对你来说是独处，人一多，力气就见底。",
            "For you, {sign} means time alone, and company uses you up faster than usual.",
          ],
          deed: [
            "可去可不去的约，今天不去，十点半关灯。",
            "If you don't have to go, don't. Lights out at ten thirty.",
          ],
        },
        savage: {
          line: [
            "今天社交电量百分之三，回家充电。",
            "Social battery at three percent. Go home and plug yourself in.",
          ],
          by: [
            "{sign}管你的独处，今天连门铃都嫌话多。",
            "{sign} looks after your time alone, and today even the doorbell's too chatty.",
          ],
          deed: [
            "“看情况”的局一律不去，十点半熄灯，被子没有意见。",
            "Skip every “maybe,” and be in bed by ten thirty. The blanket won't ask questions.",
          ],
        },
      },
    ],
  },
  正印: {
    easy: [
      {
        advice: ["ask"],
        keywords: [
          ["请教", "Asking"],
          ["读书", "A Good Book"],
          ["贵人", "Good People"],
        ],
        titles: [
          ["问一句，比猜一天省力", "One question saves a day of guessing"],
          ["有人愿意教，你就坐下来听", "If someone wants to teach you, sit down and listen"],
        ],
        note: ["说谢谢的时候，说清楚谢哪一样", "Say thank you, and say what for"],
        zen: {
          line: ["今天顺，适合问人。", "All's well today. Ask somebody."],
          by: ["{sign}是肯教你的人{lack}。", "People who are glad to teach you come with {sign}{lack}."],
          deed: ["卡在哪里，写成一句，送出去。", "Where are you stuck? Put it in a sentence, and send it."],
        },
        warm: {
          line: ["今天很顺，适合请教人。", "A very good day to ask for help."],
          by: [
            "今天的字是{sign}，对你来说是老师和靠山{lack}。",
            "Today's sign is {sign}{lack}; for you it means teachers and people who back you.",
          ],
          deed: [
            "把卡住的那件事写成一个问题，上午发出去。",
            "Turn whatever has you stuck into one question, and send it this morning.",
          ],
        },
        savage: {
          line: [
            "今天顺风，适合不耻下问，也不耻上问。",
            "Smooth sailing. Ask for help: up, down and sideways.",
          ],
          by: [
            "{sign}是你的靠山{lack}，老不去靠，山也闲着。",
            "Backing you today: {sign}{lack}. It stands for people who'd help if anybody asked them.",
          ],
          deed: [
            "盯着难题看，它又不会脸红。写成一句，上午发给懂的人。",
            "Staring at a problem won't embarrass it. Put it in one line, and send it to somebody who knows.",
          ],
        },
      },
      {
        advice: ["accept"],
        keywords: [
          ["被爱", "Cared For"],
          ["滋养", "Nourishing"],
          ["安顿", "Settling In"],
        ],
        titles: [
          ["有人给你留了饭，就坐下来吃", "If someone saved you a plate, sit down and eat"],
          ["伞够大，就两个人撑", "If the umbrella's big enough, share it"],
        ],
        note: ["欠着的人情，慢慢还", "You can return the favor some other day"],
        zen: {
          line: ["今天温和，宜接受。", "A mild day. Accept what comes."],
          by: ["{sign}是伸过来的手{lack}。", "The day holds out a hand, {sign}{lack}."],
          deed: ["别人递来的，接住，说谢谢。", "Take what's offered, and say thank you."],
        },
        warm: {
          line: ["今天舒坦，适合让人帮一把。", "A gentle day. Let somebody help."],
          by: [
            "{sign}对你来说是照顾你的人{lack}。",
            "The sign for people who look after you is {sign}{lack}.",
          ],
          deed: [
            "有人问“要不要帮忙”，就说要，再说清楚要哪一样。",
            "When somebody offers help, say yes, and say with what.",
          ],
        },
        savage: {
          line: [
            "今天挺舒服，适合把“不用不用”收起来。",
            "A comfortable day. Retire the phrase “no, no, I'm fine.”",
          ],
          by: [
            "今天值班的是{sign}，你的后勤{lack}。",
            "On duty today: {sign}{lack}. It's your support team.",
          ],
          deed: [
            "人家要帮你搬，就别抱着箱子说不重。",
            "If somebody offers to carry the box, don't stand there saying it's light.",
          ],
        },
      },
    ],
    hard: [
      {
        keywords: [
          ["起步", "First Step"],
          ["安顿", "Settling In"],
          ["自己来", "On Your Own"],
        ],
        titles: [
          ["等水开的时候，先把茶叶备好", "While the water heats, get the tea ready"],
          ["一杯热的，一页书，足够开场", "Something hot and one page: enough to begin"],
        ],
        note: ["没有回音，不等于不行", "No answer yet isn't a no"],
        zen: {
          line: ["今天慢，先走自己的一步。", "Slow today. Take a step of your own."],
          by: ["{sign}是靠山，靠着舒服，就忘了走。", "{sign} is good to lean on, and one forgets to walk."],
          deed: ["回音没来，先写草稿。", "No answer yet. Write the draft."],
        },
        warm: {
          line: ["今天等得多，先做不用等的那一步。", "A day of waiting. Do the part that needs nobody."],
          by: [
            "{sign}对你来说是靠山，靠惯了，就样样等人点头。",
            "{sign} means people you lean on, and leaning turns into waiting for a nod.",
          ],
          deed: [
            "等回音的时候，把资料找齐，或者先写个草稿。",
            "While you wait for an answer, get the papers together, or write a first draft.",
          ],
        },
        savage: {
          line: [
            "今天样样都在“等通知”，适合自己通知自己。",
            "Everything's pending today. Do something that isn't.",
          ],
          by: [
            "{sign}是你的靠山，今天山在开会。",
            "{sign} is the mountain you lean on, and the mountain's in a meeting.",
          ],
          deed: [
            "收件箱刷新一百遍也是那几封，先把草稿写了。",
            "Refreshing your inbox won't fill it. Write something rough instead.",
          ],
        },
      },
      {
        advice: ["ask"],
        keywords: [
          ["主见", "Your Own Mind"],
          ["歇脚", "A Place to Rest"],
          ["清静", "Peace and Quiet"],
        ],
        titles: [
          ["听十个人指路，不如跟一个人走", "Ten people pointing won't get you there. One walking ahead will"],
          ["休息也是进度的一部分", "Rest is part of the progress"],
        ],
        note: ["谢谢他，不等于照他说的做", "You can thank them and still not do it"],
        zen: {
          line: ["今天声音多，关小一点。", "Many voices today. Turn them down."],
          by: [
            "{sign}是教你的人，今天教得太多。",
            "{sign} is those who teach you, and today they teach too much.",
          ],
          deed: ["选一个你信得过的人，只问这一个。", "Choose one person you trust, and ask nobody else."],
        },
        warm: {
          line: ["今天主意太多，少听几个。", "Too many opinions today. Listen to fewer."],
          by: [
            "{sign}对你来说是肯指点你的人，今天个个都想指点。",
            "For you, {sign} means people with advice, and today they all want to give it.",
          ],
          deed: [
            "要拿主意，只问一个真正做成过的人，别的先谢过。",
            "Ask somebody who's actually done it, and thank the others.",
          ],
        },
        savage: {
          line: ["今天人人都是你的人生导师，先退订几位。", "Everyone's your life coach today. Unsubscribe."],
          by: [
            "{sign}请来了你的长辈和老师，建议免费，量大。",
            "{sign} sends your elders and teachers. Advice is free today, and comes in bulk.",
          ],
          deed: [
            "问真做过的那一个就行，其余的请他们开个播客。",
            "Ask the one who's been there. The rest can start a podcast.",
          ],
        },
      },
    ],
  },
};
