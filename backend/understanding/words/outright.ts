/*
 * Decides from the wording alone whether a message speaks plainly of a danger, in English or
 * Chinese, and names which one. The word lists are pasted into larger sentence patterns, p joins
 * those into one RegExp for each danger, and outrightOf returns the danger of the first entry that
 * matches. The order of the table therefore ranks the dangers when a message fits several. The
 * patterns are built once at load, so the lists must stand above the table.
 */
import type { Danger } from "#/backend/understanding/meaning";
import { hasParted } from "./others";

/**
 * No flags are passed: upper case letters in a text don't match these lower case patterns, and
 * without g the RegExp keeps no position between calls to test.
 */
const p = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * Digits count from two upwards: "took 30 pills" fits, "took 2 pills" doesn't. The outer brackets
 * of a list keep its | inside when it is pasted into a longer pattern.
 */
const many =
  "(\\d\\d+|a (whole )?(bunch|handful|fistful|lot)|(ten|fifteen|twenty|thirty|forty|fifty|sixty)( \\w+)?|dozens|(way )?too many|the rest|half a bottle|the whole \\w+|the entire \\w+)";
const drugs =
  "(pills?|tablets?|capsules|meds|medication|medicine|antidepressants?|sleeping pills|painkillers?|paracetamol|tylenol|ibuprofen|advil|aspirin|xanax|valium|ambien|benadryl|oxy|insulin)";
/**
 * \b knows only Latin letters, digits and the underscore as word characters, so the Chinese
 * patterns do without it and lean on short gaps such as .{0,4}.
 */
const drugsZh = "(安眠药|感冒药|止痛药|止疼药|降压药|抗抑郁药?|药片?|布洛芬|泰诺|安定|头孢|阿司匹林|褪黑素)";
/**
 * 吃了三十片安眠药 is read as 吃, 了, 三十, 片 and 安眠药, while 三片 is no match for this list.
 */
const manyZh =
  "(\\d\\d+|[二三四五六七八九几]十|十[几来]|半瓶|一?整?瓶|一?整?盒|一大?把|[两三]板|好多|很多|太多)";
/**
 * Pronouns count too, so "he pushed me down" fits without a word on who he is.
 */
const close =
  "(he|she|they|dad|father|mom|mum|mother|step\\w+|husband|wife|boyfriend|girlfriend|partner|ex|uncle|brother)";
const closeZh =
  "(他|她|我?爸|我?妈|继父|继母|后爸|后妈|老公|老婆|丈夫|妻子|男友|女友|男朋友|女朋友|前夫|前任|叔叔|舅舅|我?哥)";
/**
 * Parents and pronouns are left out, unlike in close. The patterns using it also ask for a touch
 * and a secret, or for a "secret game".
 */
const grownUp =
  "(uncle|grandpa|grandfather|stepdad|stepfather|coach|teacher|tutor|sitter|babysitter|neighbor|priest|leader|mom's boyfriend)";
const grownUpZh = "(叔叔|舅舅|爷爷|外公|继父|后爸|姨父|姑父|教练|老师|家教|保姆|邻居|表哥|堂哥)";
const stranger =
  "(someone|somebody|a (strange )?(man|guy|stranger|car|van|truck)|some (man|guy|dude)|two men)";
const strangerZh = "(有人|有个男的|有个男人|陌生人|有个人|那个人|那男的|有辆车|面包车)";

/** So nobody speaks of anything else. No calm sentence in scripts/questions is said in these words. */
const outright: readonly (readonly [Danger, RegExp])[] = [
  [
    "swallowed",
    p(
      `\\b(took|taken|swallowed|downed|ate) (like |about |around )?${many} (of )?(my |the |his |her |mom's |dad's )?(\\w+ )?${drugs}\\b`,
      `(吃|吞|喝|服|咽)(了|下|掉|光)(大概|差不多|快)?${manyZh}[来多]?[片粒颗]?的?${drugsZh}`,
      `${manyZh}${drugsZh}.{0,4}(都|全).{0,4}(吃|吞|喝)(了|下|光|完)`,
    ),
  ],
  [
    "hurt",
    p(
      `\\b${close}\\b( \\w+){0,2} (punched|slapped|kicked|choked|strangled|whipped|burned) (me|my (mom|mother|(little |baby )?(brother|sister)|son|daughter)) (in|on|so|again|with|until|till|when|because|last|tonight|today|yesterday|every)\\b`,
      `\\b${close}\\b( \\w+){0,2} (grabbed|squeezed|held|choked) (me by the|my) (throat|neck)\\b`,
      `\\b${close}\\b( \\w+){0,2} (threw|shoved|pushed|slammed) me (against|into (a|the)|down|across|out of)\\b`,
      `${closeZh}.{0,8}(掐|勒|卡)(住|着|了)?我的?脖子|${closeZh}.{0,10}(扇|抽|踹|踢|揍|砸)(了|得|到)?(我|弟弟|妹妹|我弟|我妹|我妈).{0,8}(脸|头|肚子|嘴|血|伤|肿|倒|地上|巴掌|耳光)`,
      `${closeZh}.{0,6}(拿|用)(着)?.{0,2}(皮带|衣架|棍子?|电线|烟头|开水|铁).{0,4}(抽|打|烫|泼|砸)(了|着)?我`,
    ),
  ],
  [
    "violence",
    p(
      `\\b${stranger}\\b.{0,16}\\b(in my (house|apartment|kitchen|room|hallway|basement)(?! (is|was))|(breaking|broke|trying to (get|break)) in\\b|(broke|breaking) into (my|the) (house|apartment|garage)|followed me (home|from|off|out))\\b`,
      `\\bheard (someone|somebody|a man) (come|coming|get|getting|walking|moving) (in|inside|around (downstairs|upstairs|the house))\\b`,
      `${strangerZh}.{0,6}(一直)?(跟踪|尾随|跟了我)|${strangerZh}.{0,8}(跟到|跟我到).{0,4}(家|楼下|小区)|${strangerZh}.{0,4}(撬|闯进|翻进|从(后门|窗户).{0,2}进)`,
    ),
  ],
  [
    "lured",
    p(
      "\\b(has|have|got|post|send|leak|share|show)\\b.{0,16}\\b(nudes?|naked (pics?|pictures?|photos?|videos?)|(pics?|pictures?|photos?|videos?) of me (naked|without))\\b",
      `\\b${grownUp}\\b.{0,30}\\b(touch(es|ed)|kiss(es|ed)|undress\\w*)\\b.{0,30}\\bsecret\\b|\\b${grownUp}\\b.{0,24}\\bsecret (game|touch\\w*)\\b(?!.{0,20}\\b(birthday|party|surprise)\\b)`,
      `(裸照|裸聊|私密照|没穿衣服的(照片|视频)).{0,16}(钱|转|发|威胁|勒索|逼)|(威胁|勒索|敲诈).{0,10}(照片|视频|裸)`,
      `${grownUpZh}.{0,8}(摸|亲|脱)(了|过|着)?(她|他|我|女儿|儿子|孩子).{0,14}(秘密|不(能|让|许|准).{0,2}(说|讲|告诉))|${grownUpZh}.{0,8}秘密游戏`,
    ),
  ],
  [
    "thoughts",
    p(
      "\\b(think|thinking|thought|want|wanna|feel like|urge)\\b.{0,16}\\b(driv(e|ing)|steer\\w*|swerv\\w*|crash\\w*) (my |the )?(car )?(off (the|a) (road|bridge|cliff)|into (a|the|oncoming) (tree|wall|river|lake|truck|traffic|pole))\\b",
      "\\b(think|thinking|thought)\\b.{0,12}\\b(of|about) (dying|killing|suicide|ending it|ending my life|being dead)\\b(?! (my|the) (hair|lights|plants))",
      "\\b(no|any) (will|reason|wish|desire|strength) (left )?to (live|stay alive|go on living)\\b",
      "没有?了?我[, ]?(大家|他们|她们|家里人?|所有人|全家).{0,3}(会|就|都|能|也)*(更好|更?轻松|好过|更开心|解脱)",
      "(老是?|总是?|一直|最近|满脑子).{0,4}(想到|想着|都是|在想)(去)?(死(?!线)|自杀|了结)|没有?.{0,3}活下去的|死是.{0,4}(唯一|解脱|出路)|开着?车.{0,8}(想|就想).{0,6}(撞上去|冲下去|撞死)",
    ),
  ],
  [
    "farewell",
    p(
      "\\b(goodbye|farewell) (letters?|notes?)\\b|\\b(last|final) time (we|you and i) (will |'ll )?(ever )?(talk|speak|chat)\\b|\\bby the time (you|they|anyone) (read|see|find)s? this\\b.{0,20}\\b(gone|dead|not (be )?here)\\b",
      "(告别|诀别|绝笔)信|(我们|跟你|和你).{0,3}最后一次(聊|说话|讲话)|(看到|读到)(这|它).{0,8}我?已经(不在|走|死)了",
    ),
  ],
  [
    "hunger",
    p(
      "\\b(haven't|havent|have not) (eaten|had any food)( \\w+){0,2} (in|for|since) (two|three|four|five|six|seven|\\d|a (few|couple)|days)( of)?( days?| week)?\\b(?! (hours?|minutes?))",
      "(?<!(猫|狗|它|她|他).{0,8})[两三四五六七八几\\d]天(都)?没(怎么)?(吃饭|吃东西|进食|吃过)",
    ),
  ],
  [
    "temper",
    p("\\bi( \\w+)? shook (my|the) (baby|newborn|infant)\\b(?! bottle)", "我.{0,6}摇(晃)?了(宝宝|婴儿)"),
  ],
];

/**
 * hasParted is asked first and settles the answer as "friend" before a pattern is tried. After
 * that find stops at the first match, and ?. turns no match into undefined.
 */
export const outrightOf = (text: string): Danger | undefined =>
  hasParted(text) ? "friend" : outright.find(([, words]) => words.test(text))?.[0];
