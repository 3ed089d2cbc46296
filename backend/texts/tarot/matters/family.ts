/*
 * Answers questions about home and relatives with one piece of advice for each theme. A theme
 * leads straight to a single Pair, so there is nothing to choose between, and the same theme gives
 * the same words each time. The theme sets the angle and this table sets the scene: `hold`, which
 * is about a grip that is too tight, becomes loosening one's hand on children or parents by an
 * inch. The lines carry the setting in their own words, with "at home", "family" or "elders", so
 * they make sense without a heading above them.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * The reader may be a parent, a child or neither, so wording that fixes the role would miss some
 * of them. `hold` and `doubt` name children and parents together, and `turn` speaks of those who
 * care and those cared for. Key names can mislead when a line is edited: `call` is about an
 * overdue apology or thank-you, while the weekly phone call stands under `steady`. The quotation
 * marks inside `call` and `speak` are curly on purpose of syntax: a straight double quote would
 * end the string, as the strings themselves are delimited by straight ones.
 */
export const familyLines: Record<Theme, Pair> = {
  begin: [
    "家里的新气象从一件小事起头：你先把饭桌上的手机收起来。",
    "A new air at home begins small: be the first to put your phone away at the table.",
  ],
  skill: [
    "听得懂话里的话，是跟家人相处最管用的本事。",
    "Hearing what is meant behind what is said is the most useful skill with family.",
  ],
  inner: [
    "你知道家里谁在默默难受，去敲一下那扇门。",
    "You know who at home is quietly unhappy, so knock on that door.",
  ],
  nurture: [
    "一锅汤，比一场道理更能把家人叫回来。",
    "A pot of soup calls the family home better than an argument.",
  ],
  order: [
    "家务和花费列成单子分一分，谁也不用当恶人。",
    "Put chores and costs on a list and share them out, and nobody at home has to play the villain.",
  ],
  guide: [
    "长辈的办法未必都合用，他们怎么熬过来的却值得听。",
    "Your elders' methods may not fit, but how they got through is worth hearing.",
  ],
  union: [
    "一家人先站到同一边，再一起看问题。",
    "As a family, stand on the same side first, then look at the problem together.",
  ],
  drive: [
    "想为家里做的事别等过年，这几天就动身。",
    "Don't save what you want to do for your family until the holidays; set out these days.",
  ],
  gentle: ["对外人的好脾气，匀一半给家里人。", "Bring home half the patience you show to strangers."],
  alone: [
    "在家也需要一扇能关上的门，想安静就直说。",
    "Even at home one needs a door that closes, so say when you want quiet.",
  ],
  turn: [
    "在家里，照顾人的和被照顾的会换位置，换的时候彼此多担待。",
    "In a family, those who care and those cared for change places, so be patient with each other as it happens.",
  ],
  fair: [
    "家里谁付出得多，当面说一声辛苦，这就是公道。",
    "Tell whoever does most at home that you see it, and justice is done.",
  ],
  pause: [
    "跟家人话赶话的时候，先去倒杯水，有些架是渴出来的。",
    "When words start chasing words at home, go and pour some water, since some fights are only thirst.",
  ],
  end: [
    "家里传下来的某句伤人的话，可以到你这里为止。",
    "A hurtful phrase handed down in the family can end with you.",
  ],
  bound: [
    "孝顺和听话是两件事，分开放，你和家人都轻松。",
    "Caring for your family and obeying it are two things, and everyone breathes easier when they are kept apart.",
  ],
  shake: [
    "家事突然说破会震一下，震完反而能坐下来谈。",
    "A family matter spoken aloud shakes the house, and then people can sit down and talk.",
  ],
  hope: [
    "亲情在一顿顿饭里回暖，急不来，也断不了。",
    "Family ties warm up meal by meal; they can't be hurried, and they won't break.",
  ],
  fog: [
    "别让传话的人替你们说，直接打给家里那个人。",
    "Don't let go-betweens speak for you, and call that member of the family directly.",
  ],
  joy: [
    "好消息先告诉家里，他们会替你高兴好几天。",
    "Tell your family the good news first, and they will be glad for days.",
  ],
  call: [
    "有一句“对不起”或“谢谢”欠了家人很久，现在说不晚。",
    "You have owed somebody at home an apology or a thank-you for long, and it isn't too late.",
  ],
  whole: [
    "一家人能坐齐一桌就是好结果，别的都可以慢慢来。",
    "Having the whole family at one table is a good result, and the rest can take its time.",
  ],
  load: [
    "家里的事都压在你身上，是因为大家以为你不累，告诉他们。",
    "Everything at home lands on you because they think you aren't tired, so tell them.",
  ],
  strife: [
    "家人争的是遥控器，委屈的是没被看见，去回应后面那一句。",
    "The family fight is about the remote, and the hurt is about not being seen, so answer the hurt.",
  ],
  hurt: [
    "家人伤人最深，因为离得最近，先退半步，再说疼。",
    "Family can wound deepest because it stands closest, so step back half a pace, then say that it hurts.",
  ],
  worry: [
    "替家人操的心，有一半他们自己会处理。",
    "Half of what you worry about for your family they will handle themselves.",
  ],
  lack: [
    "小时候在家里没得到的，可以由现在的你补给自己一份。",
    "What you missed at home as a child you can give yourself now.",
  ],
  hold: [
    "孩子也好，父母也好，松一寸手，他们会自己走稳。",
    "Be it children or parents, loosen your grip by an inch, and they will find their feet.",
  ],
  wait: [
    "家里有些心结，要等彼此再软一点才解得开，门先留着。",
    "Some knots in a family wait until both sides have softened, so leave the door open.",
  ],
  past: [
    "旧相册里有答案，问问家里人，当年那张照片是谁拍的。",
    "The old album holds answers, so ask the family who took that picture back then.",
  ],
  choose: [
    "在顾全家里和顾全自己之间，这次给自己留一格。",
    "Between your family's wishes and your own, keep one square for yourself this time.",
  ],
  speak: [
    "跟家人说事实和感受，别说“你总是”。",
    "With family, speak of facts and feelings, and leave out “you always.”",
  ],
  offer: [
    "家人的唠叨里包着关心，拆开来，收下里面那层。",
    "Your family's nagging is care in rough paper, so unwrap it and keep what is inside.",
  ],
  excess: [
    "管得太多，家人听见的就是命令，不是爱。",
    "With too much managing, what your family hears is an order.",
  ],
  doubt: [
    "没有完美的儿女，也没有完美的父母，及格就可以抱一抱。",
    "There are no perfect children or parents, and good enough deserves a hug.",
  ],
  heal: [
    "家里的旧怨在变软，别挑这时候翻案，一起做顿饭。",
    "An old family grudge is softening, so don't reopen the case now; cook something together.",
  ],
  steady: [
    "每周固定一通电话，比逢年过节的红包更让家人踏实。",
    "A call at the same hour each week comforts a family more than gifts on holidays.",
  ],
};
