/*
 * Sets out section 8.8 as a single object whose blocks are written in place. The argument runs in
 * four steps: when a reading helps, when to stop, what the cards can't tell, and how to turn a
 * verdict into a question. Later steps lean on earlier ones, since the closing advice on wording
 * follows from the statement that a shuffle is random and knows nothing. The text also describes
 * the app itself, how it draws, who words the reading and what a birth date adds, so a change to
 * that behavior has to be carried into both languages here.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";

/**
 * The title is given in Chinese only, while the blocks carry both languages. Some prose depends on
 * the layout beside it. The paragraph before the last table speaks of the right-hand column, so
 * the question must stay in the second cell: “You will break up.” on the left, “What needs to be
 * said between you?” on the right. The English stop signs finish the sentence “Put the pack away
 * when:”, which is why they begin in lower case and must remain clauses. The advice on doctors and
 * professional help is a list nested in the quote, next to its paragraph. “Three more rules”
 * counts the final list.
 */
export const sensibleUse: SectionContent = {
  no: "8.8",
  zh: "理性地用，并请留意",
  blocks: [
    h("8.8.1", "什么时候合适", "When it helps and when it doesn't"),
    p(
      "塔罗好不好用，多半看你带着什么来。想弄明白一件事，它能帮你开个头；只想听一句准话，它帮不上，还会添乱。",
      "How useful tarot is depends mostly on what you bring to it. If you want to understand something, it gets you started. If you want certainty, it has none, and will make things worse.",
    ),
    table(
      ["合适 | 不合适", "A good moment | A bad moment"],
      [
        "心里有事，想找个头绪 | 刚吵完架，等牌来评理",
        "Something is on your mind and you'd like a place to start | You have just had a fight and want the cards to take sides",
      ],
      [
        "几个朋友坐着聊天 | 替不在场的人抽牌",
        "Friends are sitting around a table | The person it is about isn't there",
      ],
      [
        "决定已经做了，想看看还漏了什么 | 等一张牌来替你决定",
        "You have decided, and wonder what you left out | You are waiting for a card to decide",
      ],
      [
        "有半小时清静，脑子也清醒 | 喝了酒，或者熬到了后半夜",
        "You have a quiet half hour and a clear head | You have been drinking, or it is three in the morning",
      ],
      [
        "不爱听的话，也愿意想一想 | 只等牌说一个“会”字",
        "You are ready to think about something unwelcome | Only a “yes” will do",
      ],
    ),
    h("8.8.2", "该停手的信号", "Signs that it is time to stop"),
    p(
      "同一个问题一晚上抽三遍，其实只想求个放心，抽到什么都不够。遇到下面几种情形，把牌收起来：",
      "Ask the same question three times in one evening, and it is comfort you are after, and no answer will be enough. Put the pack away when:",
    ),
    ul(
      [
        "不抽一张，就不敢出门或回消息",
        "you can't leave the house or answer a message without drawing a card",
      ],
      ["翻到高塔、死神，整夜睡不着", "the Tower or Death has kept you awake all night"],
      [
        "花在占卜上的钱，自己也不敢算；或者开始瞒着家里人抽牌",
        "you would rather not add up what readings have cost you, or you have begun to hide them from your family",
      ],
      [
        "有人说牌面凶险，**付钱才能化解**。这是生意，牌里没有这条规矩",
        "somebody finds danger in your cards and **offers to remove it for money**. That is a business, and no part of tarot",
      ],
    ),
    p(
      "停手以后，最管用的往往是寻常办法：睡一觉，走一段路，给朋友打个电话。牌放在抽屉里，不会生气。",
      "What helps then is usually quite ordinary: a night's sleep, a walk, a call to a friend. The cards can wait in the drawer. They take no offense.",
    ),
    h("8.8.3", "塔罗回答不了的事", "What tarot can't tell"),
    quote(
      p(
        "洗牌是随机的，所以**牌不知道将来，也不知道别人的心思**。本篇讲的是一种牌戏的历史、一套图像的传统读法，供了解和自省。说某张牌“意味着”什么，意思都是“传统上这样读”。",
        "A shuffle is random. **The cards know neither the future nor another person's mind.** This chapter tells the history of a game and the customary reading of its pictures, for interest and for reflection. Where it says that a card “means” something, that is short for “is customarily read as.”",
      ),
      ol(
        ["身体不适，去看医生。", "If you are unwell, see a doctor."],
        [
          "合同、官司、投资，问懂行的人。",
          "For contracts, lawsuits and investments, ask somebody qualified.",
        ],
        [
          "情绪低落超过两周，或者想到伤害自己，请马上联系专业机构，也告诉一个你信得过的人。",
          "If you have felt low for more than two weeks, or think of harming yourself, contact a professional service now, and tell somebody you trust.",
        ],
      ),
    ),
    p(
      "应用里的抽牌，同手洗的一副没有两样：次序由随机数排定，每种次序机会相等。解读由程序写成，依据是你抽到的牌和问的事情，有的地方还会请语言模型润色；知道你的生辰时，还会按五行添两句，那是应用的点缀，不算塔罗的读法。没有谁比你更清楚你的处境。",
      "Drawing in this app is no different from a pack shuffled by hand: random numbers set the order, and every order is equally likely. The reading is written by a program, which goes by your cards and your question, and some installations let a language model word it. If it knows your birth date, it adds a line or two on your element. That is the app's own touch; tarot knows nothing of it. Nobody knows your situation better than you do.",
    ),
    h("8.8.4", "把断语换成问题", "From verdicts to questions"),
    p(
      "听见“你们会分手”，人只能点头或者生气；听见一个问题，才会开始想。本应用讲塔罗，尽量照右边一栏的办法说话；自己读牌，也可以这样改口：",
      "Told “You will break up,” people can only nod or get angry. Asked a question, they begin to think. This app tries to speak of tarot as in the right-hand column, and you can do the same when you read:",
    ),
    table(
      ["断语 | 换成问题", "Verdict | Question"],
      [
        "“你们会分手。” | 这段关系里，什么需要说出来？",
        "“You will break up.” | What needs to be said between you?",
      ],
      [
        "“这份工作成不了。” | 如果不成，你最舍不得的是什么？",
        "“You won't get the job.” | If it fell through, what would you miss most?",
      ],
      [
        "“有小人害你。” | 最近同谁相处让你紧张？",
        "“Someone is plotting against you.” | Who makes you feel tense lately?",
      ],
      [
        "“年底必有好事。” | 你盼着什么？先做哪一步？",
        "“Good news by December.” | What do you hope for, and what is the first step?",
      ],
      [
        "“恶魔，你被缠住了。” | 有什么事，你明知可以放手却没有放？",
        "“The Devil has you.” | What are you holding on to, though you could let go?",
      ],
      [
        "“死神，要出事了。” | 哪一段日子其实已经结束了？",
        "“Death! Something terrible is coming.” | What has really been over for a while?",
      ],
      [
        "“他迟早会回头。” | 如果他不回来，你打算怎样过这个冬天？",
        "“He'll come back sooner or later.” | If he doesn't, how would you like to spend the winter?",
      ],
    ),
    p("**替朋友读牌，再多守三条**：", "**Reading for a friend, keep three more rules:**"),
    ul(
      [
        "让对方先说看见了什么，你后说；你一开口，他就只看得见你说的了",
        "Let your friend say first what is in the picture. Once you have spoken, that is all they will see",
      ],
      ["说“这张牌传统上讲……”，别说“你就是……”", "Say “the card is usually read as …” and never “you are …”"],
      [
        "听到的事，留在桌上。牌可以拍照，别人的话不可以",
        "What you hear stays at the table. Take a picture of the cards if you like, and keep the words to yourself",
      ],
    ),
  ],
};
