/*
 * Holds advice for people who have lost a dog, a cat or an object, or who are thinking of getting
 * a pet, as plain data with no functions. Each entry pairs regular expressions, which recognize a
 * question, with the wording of an answer. Both run in parallel pairs, Chinese first and English
 * second, so position alone tells the languages apart and swapping two strings would mix them up.
 * The answer goes from what to do, through the reason and a caution, to separate next steps for
 * yes and no. Braces in a text, such as {he|it} or {card}, mark slots, so those strings aren't
 * finished wording.
 */
import type { Subject } from "./subject";

/**
 * The patterns carry no i flag, so English matches in lowercase only: “lost my dog” fits, “Lost my
 * dog” doesn't. Lookarounds keep out near misses. “我的猫丢了” fits the cat entry, while “我的猫真丢人” fails
 * because 丢 is followed by 人, and “流浪猫不见了” fails because the check anchored at the start refuses a
 * text with 流浪 anywhere in it. The gaps are bounded, as in .{0,12}, so widening one lets unrelated
 * words pair up. Entries can overlap: “find my dog or get a cat” fits both the dog entry and the
 * pet one. The readonly type guards the array at compile time, and doesn't freeze it.
 */
export const lost: readonly Subject[] = [
  {
    name: "lost-dog",
    matter: "lost",
    side: "doing",
    cues: [
      /(狗(?!命|头|粮)|泰迪|金毛|柯基|柴犬|拉布拉多).{0,12}(丢|走失|失踪|不见|跑(了|丢|出去|掉)|找(不|得)?(回|到)|回家|回来|去哪)|(丢|走失|走丢|找).{0,6}(狗(?!粮)|金毛|泰迪|柯基)/,
      /\b(dogs?|pupp(y|ies)|labrador|poodle)\b.{0,24}\b(ran (away|off)|gone|missing|lost|slipped|(come|coming|get) (back )?home|come back|found)\b|\b(lost|find|where'?s|where is) (my|our|the) (lost )?(dog|puppy)\b/,
    ],
    how: [
      "回到它跑掉的地方，问每一个遛狗的人。",
      "Go back to where {he|it} ran off, and ask everybody who's walking a dog.",
    ],
    means: [
      "狗比猫跑得远，可是也显眼，一路上总有人看见过它。",
      "A dog gets farther than a cat, and it gets noticed. Somewhere along the way, people have seen yours.",
    ],
    watch: [
      "有人来电话说狗在他那儿，要你先打钱，就请他当场拍一段视频。",
      "if somebody calls to say they have your dog and they want money first, ask for a video taken that minute.",
    ],
    yes: {
      when: "tonight",
      text: [
        "把你穿过的衣服和它的毯子留在它跑掉的地方，旁边搁碗水，天亮再去看。碰见了就地坐下，别追。",
        "leave a T-shirt you've worn and {his|its} blanket where {he|it} ran off, with a bowl of water, and look again at dawn. If {he's|it's} there, sit down. Never run after a frightened dog.",
      ],
    },
    no: {
      when: "today",
      text: [
        "照片配上电话，发给兽医、收容所和小区群，再拜托外卖员和快递员，他们一天跑遍半座城。",
        "send a picture and your number to the vets and the shelters, and if there's a chip, report it lost. Then ask the people who are out all day: the mail carrier, the delivery drivers.",
      ],
    },
  },
  {
    name: "lost-cat",
    matter: "lost",
    side: "doing",
    cues: [
      /^(?!.*(流浪|野猫)).*(猫|布偶).{0,12}(丢(?!人)|走失|失踪|不见|跑(了|丢|出去|掉)|找(不|得)?(回|到)|回家|回来|去哪|没回)|(丢|走失|走丢|找).{0,6}猫/,
      /\b(cats?|kitten|kitty)('?s)?\b.{0,24}\b(ran (away|off)|gone|missing|lost|(come|coming|get) (back )?home|come back|found)\b|\b(lost|find|where'?s|where is) (my|our|the) (lost )?(cat|kitten)\b/,
    ],
    how: [
      "等夜里安静了再找，从自家门口找起。",
      "Search at night, when it's quiet, and start at your own door.",
    ],
    means: [
      "猫多半没走远，躲在附近不敢出声。找回来的猫，四只里有三只就在五百米以内。这是机会，不是保证，所以趁这几天去找。",
      "Your cat probably hasn't gone far. {He's|It's} hiding and keeping quiet. Of the cats that are found, three out of four are within a third of a mile. That's a good chance and no promise, so use these days.",
    ],
    watch: [
      "看见了别扑过去。蹲下来，小声叫，让它自己走近。",
      "if you see {him|it}, don't rush at {him|it}. Crouch down, call softly, and let {him|it} come.",
    ],
    yes: {
      when: "tonight",
      text: [
        "等外面安静了，带上手电和它爱吃的，从家门口找起，车底、楼道、地下室，一处处照。顺便请邻居看看车库和储藏间。",
        "when it's quiet outside, take a flashlight and {his|its} favorite food. Start at your own door and look under cars, in stairwells, in basements. Ask the neighbors to check their garages.",
      ],
    },
    no: {
      when: "today",
      text: [
        "挑一张正脸照，写上电话，贴到宠物医院、菜市场和快递柜旁边。有些走丢的猫正睡在好心人的厨房里，人家也在找你。",
        "put up a picture with your phone number at the vet's, the grocery store and the mail room. Some lost cats are asleep in a stranger's kitchen, and the stranger is looking for you.",
      ],
    },
    stems: {
      乙: [
        "你是乙木，容易累，拉一个人轮着来。",
        "You're Yi Wood and tire quickly, so take turns with somebody.",
      ],
    },
  },
  {
    name: "lost-thing",
    matter: "lost",
    side: "doing",
    moments: ["lost-thing", "left-behind"],
    cues: [
      /(钱包|钥匙|手机|存折|存单|房产证|首饰|戒指|耳环|耳机|手镯|项链|身份证|护照|证件|伞|(?<!背)包|眼镜|手表|快递|电动车|u盘|硬盘|银行卡|充电器|遥控器|结婚证|东西|公交卡|书包).{0,8}(丢(?!人)|不见|找不[到着]|找(得)?(回|到)|能找|在哪|掉(了|在|哪)|放哪|去哪|呢$|被偷|偷了|落在|忘在|方向|什么地方)|自行车.{0,4}(丢|不见|偷)|丢(了)?(的)?(东西|身份证|耳机|车|钱包|手机)|谁拿了我的|东西在家里吗/,
      /\b(lost|find|can'?t find|misplaced|forgot|left|where'?s|where (is|are)|where did i (put|leave|lose)|did i leave|who (has|took)|was|steal|stole) (my|the) (\w+ |\w+'s )?(wallet|keys?|phone|ring|earrings?|airpods?|necklace|passport|umbrella|bag|purse|glasses|watch|bike|package|scarf|laptop|notebook|bracelet|remote|charger|luggage|jacket|pen)\b|\b(wallet|keys?|phone|ring|necklace|passport|bag|bike|luggage)\b.{0,8}\b(stolen|missing|gone|back)\b/,
    ],
    how: [
      "回到最后一次确定它在手上的地方，从那里重走一遍。",
      "Go back to the last place where you know you had it, and walk on from there.",
    ],
    means: [
      "东西多半丢在你腾不出手的那一刻：接电话，找钥匙，抱孩子。手里的那样，就随便一搁。",
      "Things get lost when you need a free hand: for the phone, the door, the baby. Whatever you were holding goes down on the nearest flat place.",
    ],
    watch: [
      "是手机、银行卡，就先挂失；是证件，今天就去补办。没亲眼看见，别怀疑谁，{牌}指不出小偷。",
      "if it's your phone or your cards, block them first. A passport takes time to replace, so call about it today. And suspect nobody you didn't see. No {card} can point at a thief.",
    ],
    yes: {
      when: "today",
      text: [
        "翻翻那天的付款记录和照片，几点在哪儿都写着。照着顺序打电话过去，说颜色、说牌子，留下号码。",
        "go through that day's payments and pictures. They know where you were, and when. Call those places in that order, describe it, and leave your number.",
      ],
    },
    no: {
      when: "today",
      text: [
        "不找了，把离不开的那样先补上：证件、门锁、卡。有不少东西，是换床单那天自己出来的。",
        "stop searching, and replace what you can't do without: the ID, the lock, the card. A good many things turn up on the day you change the sheets.",
      ],
    },
  },
  {
    name: "get-pet",
    matter: "animals",
    side: "doing",
    moments: ["new-pet"],
    cues: [
      /^(?!.*(头像|图案|名字|纹身)).*((要不要|该不该|能不能|能|可以|想|适合).{0,3}(再)?(养|领养|收养)(一?[只条个])?(狗|猫|宠物|仓鼠|兔子|鹦鹉|乌龟|鸟|鱼)|养(猫|狗|布偶|金毛|柯基).{0,4}还是|(猫|狗).{0,6}(哪个|还是).{0,4}[养猫狗]|养(什么|哪)|(流浪|野)(猫|狗).{0,10}(带回|抱回|收留|领回)|(非要|吵着要?|闹着要?|缠着要?|想)养(?!老|身|生|家|活))/,
      /\b(get|adopt|buy|have) (a|an) (\w+ )?(dog|cat|puppy|kitten|pet|hamster|rabbit|bird|parrot)\b|\b(want|wants|get|getting|keep|raise) (some |backyard )?(chickens|hens|ducks|goats|bees)\b|\b(cat or dog|dog or cat|kitten or|lab or poodle)\b/,
    ],
    how: ["照你最忙的那个星期来挑。", "Choose one that you could look after in your busiest week."],
    means: [
      "可爱的是头一个月。后面那些年，是换水、铲屎、看病，还有每次出门前找人托管。",
      "The cute part lasts a month. After that come years of water bowls, vet bills, and finding a sitter before every trip.",
    ],
    watch: [
      "租房的，先翻合同，看准不准养。家里每个人都去跟它们待一个钟头，有人打喷嚏，当天就知道。",
      "check whether your lease allows it. And let everybody at home spend an hour with one, in case somebody starts to sneeze.",
    ],
    yes: {
      when: "week",
      text: [
        "全家去一趟收容所，说好当天谁也不带回来。过了一个星期还在念叨的那一只，再去接。",
        "take everybody you live with to a shelter, and agree to come home without one. If you're all still talking about the same animal a week later, go and get it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个已经养着的人，问两个数：上个月为它花了多少，今天早上几点起的床。",
        "ask somebody who has one for two numbers: what it cost them last month, and what time they got up this morning.",
      ],
    },
  },
];
