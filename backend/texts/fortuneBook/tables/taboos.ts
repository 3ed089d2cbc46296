/*
 * Lists things not to do, sorted by kin group, in three tables for adults, teenagers and children.
 * The tables share one shape, so a caller can swap one for another by age and go on with the same
 * group key. Behind each key is a list of alternatives, each a pair with Chinese first and English
 * second. The sentences have no placeholders and don't lean on their neighbors, so any one of them
 * can be shown alone and as it stands.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/**
 * The Record type makes sure that each group has a list, but not that the list has anything in it:
 * an empty array would compile, and picking from it would give undefined. Each group holds three
 * entries here, so code that picks by position should go by the list's length rather than a fixed
 * number. In this table each warning opens with 别 in Chinese and "Don't" in English, which lets it
 * stand under a heading or by itself.
 */
export const taboos: Record<KinGroup, readonly Pair[]> = {
  peers: [
    [
      "别一个人扛到底，三天没进展就叫人。",
      "Don't carry it alone to the end. After three days without progress, call somebody.",
    ],
    ["别为了争口气花钱。", "Don't spend money to prove a point."],
    ["别替人担保，再好的朋友也不行。", "Don't vouch for anybody's debts, not even your best friend's."],
  ],
  output: [
    ["别当场答应新的事，隔一夜再回话。", "Don't say yes on the spot. Sleep on it."],
    ["别把做好的东西推倒重来。", "Don't start over on something that's good enough."],
    [
      "别聊到半夜，再好的话题也留到明天。",
      "Don't talk past midnight. It will still be interesting tomorrow.",
    ],
  ],
  wealth: [
    ["别同时开三个头。", "Don't begin three things at once."],
    ["别因为便宜就买。", "Don't buy it because it's cheap."],
    ["别替人管钱，也别替人保管贵重的东西。", "Don't look after other people's money or valuables."],
  ],
  officer: [
    ["别把人家的急事当成自己的急事。", "Don't make other people's emergencies your own."],
    ["别带着病硬撑，该躺就躺。", "Don't keep going when you're sick. Lie down."],
    ["别在气头上回消息。", "Don't answer messages while you're angry."],
  ],
  resource: [
    ["别等样样备齐才动手。", "Don't wait until everything's ready."],
    ["别拿同一件事去问五个人。", "Don't ask five people the same question."],
    [
      "别整个周末躺着，下楼走一圈再回来躺。",
      "Don't spend the whole weekend on the couch. Go around the block first.",
    ],
  ],
};

/**
 * The groups keep their subject from the adult table, but the way out changes with age. Under
 * peers, three days without progress means calling somebody for an adult; here, three days of
 * hurting means telling an adult. Some Chinese entries put the situation first and the 别 later, as
 * in the one about bullying, so code can't count on the first character. The entries on bullying
 * and on strangers online carry two warnings each, and both halves need to survive a rewrite.
 */
export const taboosOfTeens: Record<KinGroup, readonly Pair[]> = {
  peers: [
    ["别因为大家都去，你就去。", "Don't go just because everybody's going."],
    ["别拿自己的分数去换别人的分数看。", "Don't trade your grades for a look at theirs."],
    [
      "别一个人扛着不说，三天了还难受，就告诉大人。",
      "Don't keep it to yourself. If it still hurts after three days, tell an adult.",
    ],
  ],
  output: [
    ["别把朋友的照片发出去，先问一声。", "Don't post a picture of a friend without asking."],
    ["别在半夜发消息，早上看会脸红。", "Don't send messages at midnight. In the morning, you'll blush."],
    ["别拿人家的样子开玩笑。", "Don't joke about what people look like."],
  ],
  wealth: [
    ["别借零花钱给人去充游戏。", "Don't lend anybody money for a game."],
    ["别同时报三个班。", "Don't sign up for three things at once."],
    [
      "网上有人说送你东西，别给他地址和密码。",
      "If a stranger online wants to give you something, don't send your address or your password.",
    ],
  ],
  officer: [
    ["别熬夜复习，睡一觉记得更牢。", "Don't study through the night. Sleep is what makes it stick."],
    ["考砸了别藏卷子，当天说最容易。", "Don't hide a bad test. It's easiest to say so the same day."],
    [
      "有人欺负你，别忍着，也别一个人去找他。",
      "If somebody bullies you, don't put up with it, and don't face them alone.",
    ],
  ],
  resource: [
    ["别抄完作业就算会了。", "Don't think you know it because you copied it."],
    [
      "别躺着看屏幕，脖子和眼睛都不答应。",
      "Don't lie down with your screen. Your neck and your eyes will complain.",
    ],
    ["别等人来叫你，想去就自己问。", "Don't wait to be asked. If you'd like to come along, say so."],
  ],
};

/**
 * Each entry names something a small child can picture, such as a slide, a shoe or a bed, and most
 * say what to do instead. Several send the child to a grown-up or tell it to speak up: when
 * something went wrong, when something hurts, when it needs the bathroom. Keep that second half
 * when rewording, because the bare "don't" would leave the child without a next step.
 */
export const taboosOfChildren: Record<KinGroup, readonly Pair[]> = {
  peers: [
    [
      "别样样争第一，第二个滑滑梯也好玩。",
      "Don't always try to be first. The slide is just as much fun when you're second.",
    ],
    ["别用手推人，用嘴巴说。", "Don't push. Use words."],
    ["别一个人搬重东西，喊人来抬。", "Don't lift heavy things alone. Call somebody."],
  ],
  output: [
    ["别在嘴里有饭的时候讲笑话。", "Don't tell jokes with your mouth full."],
    ["别在床上蹦，床是睡觉的。", "Don't jump on the bed. It's for sleeping."],
    ["别学人家哭的样子，那不好笑。", "Don't imitate somebody who's crying. It isn't funny."],
  ],
  wealth: [
    ["别把玩具一下子全倒出来。", "Don't dump out all the toys at once."],
    ["别人的东西，没问过就别拿。", "Don't take what isn't yours without asking."],
    ["别拿糖当饭吃。", "Don't have candy for dinner."],
  ],
  officer: [
    ["做错了别藏起来，告诉大人。", "Don't hide it when something goes wrong. Tell a grown-up."],
    ["别憋着不上厕所，举手说一声。", "Don't hold it in when you need the bathroom. Raise your hand."],
    ["害怕的时候，别一个人待着。", "Don't stay alone when you're scared."],
  ],
  resource: [
    ["别老等大人来穿鞋，先自己穿一只。", "Don't wait for somebody to put on your shoes. Do one yourself."],
    [
      "别一集接一集地看，看完一集站起来跳三下。",
      "Don't watch one show after another. Get up and hop three times in between.",
    ],
    ["哪里疼，别忍着，说出来。", "Don't keep it to yourself when something hurts."],
  ],
};
