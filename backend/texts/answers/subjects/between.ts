import type { Subject } from "./subject";

/** What stands between people who are close: owed, unsaid, or wanted by only one of them. */
export const between: readonly Subject[] = [
  {
    name: "partner-wont-move",
    matter: "work",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老公|老婆|丈夫|妻子|爱人|对象|媳妇|男友|女友|男朋友|女朋友).{0,4}(不(想|愿意?|肯|同意)|反对|舍不得)(我)?(搬|去外地|跟着?我?(去|过去|走)|换城市|离开(这|老家)|异地)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?|spouse)\b.{0,6}\b(doesn'?t want to|won'?t|refuses to|is against|hates the idea of|would rather not|isn'?t ready to) (move|moving|relocat\w+|come with me|go with me|leave (here|town|this|the (city|area)|(his|her) (job|family|mom|parents)))\b/,
    ],
    how: [
      "先别答复那边。问{who|家里那位}：搬过去，最舍不得哪一样？再说你留下来会丢掉哪一样。",
      "Don't answer them yet. Ask {who|your partner} what {he'd|they'd} lose by going, and say what you'd lose by staying.",
    ],
    means: [
      "拦在中间的，常常只有一样：一份工作，一位老人，几个朋友。这一样有了着落，别的就好谈。",
      "Often a single thing stands in the way: a job, a parent, a few friends. If you find a way for that one, the rest is easier.",
    ],
    watch: [
      "别先答应下来，再等{他|对方}想通。以后每吵一次架，都会绕回这件事。",
      "don't accept and hope that {he'll|they'll} get used to it. It would come up in every quarrel after that.",
    ],
    yes: {
      when: "week",
      text: [
        "一起过去住三天，不逛景点，就买菜、坐车、看房子。回来各打一个分，再定。",
        "spend three days there together. See no sights. Buy groceries, ride the bus, look at homes. Then each of you gives it a grade.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问那边两句：能不能先远程三个月？能不能晚点去？",
        "ask them two things: Could you work from here for three months? Could you start later?",
      ],
    },
  },
  {
    name: "owed-by-close",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(?<!(老板|公司|客户).{0,4})(朋友|闺蜜|同学|室友|同事|哥|弟|姐|妹|表哥|表弟|表姐|表妹|亲戚|舅|叔|姑|姨|兄弟|发小).{0,4}(欠|借)了?我.{0,10}(\d|[一二两三四五六七八九十几百千万]|钱).{0,20}(提|开口|说|要回|催|还|算了|怎么要|好意思)|^(?!.*(又|再|还想).{0,4}借).*借给了?(我的?)?(朋友|闺蜜|同学|室友|同事|[表堂]?[哥弟姐妹]|亲戚|[舅叔姑姨]|兄弟|发小|邻居)[^。]{0,24}(不还|没还|还没还|拖着|不提|没动静|没影|躲着我|装(傻|忘))(.{0,30}(开口|要|说|提|办))?/,
      /\bget my (\w+ )?(friend|buddy|brother|sister|cousin|roommate|coworker|uncle|aunt|son|daughter|dad|mom)\b.{0,6}\bto pay me back\b|\b(friends?|buddy|brother|sister|cousin|roommate|coworker|uncle|aunt|nephew|niece|mom|dad|brother-in-law|sister-in-law|son|daughter)\b.{0,12}\b(owes? me|borrowed (\$|\d|money|cash|a (hundred|thousand))|never paid me back|never pays me back|hasn'?t paid me back|won'?t pay me back)\b(?!.{0,8}\b(an (apology|explanation)|my (car|clothes|dress|jacket|book)))(.{0,80}\b(say|ask|bring|mention|let it go|get it back|tell|do|text))?/,
    ],
    how: [
      "提，单独说，话要短，别挑吃饭的时候。",
      "Bring it up, on your own with {him|them} and in one sentence, and not at the table.",
    ],
    means: [
      "多半是忘了，或者手头紧、不好意思开口。提一次不伤感情，憋着才伤。",
      "Most likely it's been forgotten, or money is short and it's embarrassing. Asking once does no harm. Holding it against somebody for years does.",
    ],
    watch: [
      "这笔钱你少不得，就让{他|对方}写下来：多少，哪天还，签上名。时间拖得太久，打官司也要不回来。",
      "if it's a sum you can't do without, get it in writing: how much, by when, signed. Wait too many years, and no court will help you.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“上次那笔钱，你这个月方便还吗？一次还不了，分几次也行。”",
        "“Could you send me that money this month? If it's a lot at once, do it in parts.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "决定不要了，就当是送的，心里划掉。下回再借，只借送得起的数目。",
        "if you'd rather have peace, call it a gift and cross it off for good. Next time, lend only what you could give away.",
      ],
    },
  },
  {
    name: "greet-ex",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(给|跟|祝|对)(我)?(前任|前男友|前女友|前夫|前妻|ex).{0,10}(生日|新年|春节|中秋|圣诞|节日)|(前任|前男友|前女友|前夫|前妻).{0,4}(过)?生日.{0,12}(发|祝|说)/,
      /\b(my|an) ex\b(?! (wrote|texted|sent|wished|said|called|messaged)).{0,16}\b(happy (birthday|new year|holidays)|merry christmas|(for|on) (his|her|their) birthday)\b|\b(happy (birthday|new year|holidays)|merry christmas)\b.{0,10}\bmy ex\b/,
    ],
    how: [
      "{他|对方}不回，你也睡得着，就发四个字。盼着{他|对方}回，就别发。",
      "If you'd be fine with no reply, send it. If you're hoping for more, leave it.",
    ],
    means: [
      "祝福很小，等回信的那个晚上很长。",
      "It's a small greeting, and it can be a long evening of waiting for the answer.",
    ],
    watch: [
      "发了就只有这一句，别问近况，也别提从前。{他|对方}有了新的人，就不发。",
      "leave it at those few words: no “how are you,” and nothing about the past. If there's somebody new, don't write.",
    ],
    yes: {
      when: "first",
      text: [
        "想一想，要是{他|对方}只回一个“谢谢”，你会怎么样？",
        "imagine that all you get is “thanks.” How does that feel?",
      ],
    },
    no: {
      when: "today",
      text: [
        "想说的写在备忘录里，然后约一个朋友，把这个晚上占住。",
        "write it in your notes instead, and see a friend that evening.",
      ],
    },
  },
  {
    name: "house-after-loss",
    matter: "home",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    isOfPeople: true,
    cues: [
      /^(?!.*(哥|弟|姐|妹|兄弟|姊妹|分))(?=.*(老伴|老公|老婆|丈夫|妻子|先生|太太|爸|妈|父亲|母亲|他|她|爷爷|奶奶).{0,6}(走了|去世|过世|不在了|没了)).*(房子|老屋|老房|这套房|家).{0,8}(卖|留|搬)|^(?=.*(走了|去世|过世|不在了|没了)).*(卖|留着?|搬出?)(掉|了)?.{0,4}(房子|老屋|老房|这套房)/,
      /^(?!.*\b(siblings?|brothers?|sisters?|tenants?)\b)(?=.*((?<!\b(job|money|work|car|cat|dog|tenant|neighbor|it|that|this|everything|mall|school) )\b(is|has been|'s been) gone\b|\b(died|passed( away)?|widow(ed|er)?|alone now)\b)).*\b(sell|keep|move out of|leave|give up|stay in)\b.{0,10}\b(house|home|apartment|condo|place|farm)\b|^(?=.*\b(died|passed( away)?|widow(ed|er)?)\b).*\b(house|home|condo|place|farm)\b.{0,20}\b(sell|keep|leave) it\b/,
    ],
    how: ["头一年先别卖，除非钱上撑不住。", "If money allows it, don't decide in the first year."],
    means: [
      "人刚走，屋里每样东西都像在说话。过一年再看，才分得清是舍不得房子，还是舍不得人。",
      "I'm sorry for your loss. For now every room speaks of it. After a year it's easier to tell whether it's the house you'd miss.",
    ],
    watch: [
      "有人催你快点卖、快点签字，就更要慢。先让一个不从中赚钱的人看看。",
      "if anybody hurries you to sell or sign, take even more time, and show the papers to somebody who earns nothing from it.",
    ],
    yes: {
      when: "week",
      text: [
        "去孩子或者老朋友家住上两个星期。回来开门的那一刻是什么滋味，记下来。",
        "stay with family or an old friend for a while. Notice how it feels to unlock your own door again.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先只用一半：常待的两间收拾舒服，别的关上门。重活请人来做。",
        "live in half of it. Make the two rooms you use comfortable, close the others, and pay somebody for the heavy work.",
      ],
    },
  },
  {
    name: "passed-over",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(升职|晋升|提拔|升).{0,6}(又|可|但)?(我没(升|有|轮)|没(有)?(我|轮到)|不是我|给了别人)|(又|还是)没(轮到我|升上|升职|提拔我)|(比我)?(年轻|晚来|后来|新来).{0,8}(升|提拔|当了?(主管|经理|组长|领导))/,
      /\bpassed (me )?over\b(?! the).{0,60}\b(quit|leave|stay|say|do|ask|look)\b|\bpassed (me )?over\b(?! the)|\b(promot\w+|the job|the position)\b.{0,12}\b(went to|goes to|gave it to|given to)\b|\b(got|was|were) promoted (over|instead of|ahead of|before) me\b|\bpromoted .{1,40} instead of me\b/,
    ],
    how: [
      "先别辞。去问上司：这回是看什么定的？把答的原话记下来。",
      "Don't quit this week. Ask your boss what decided it, and write the answer down.",
    ],
    means: [
      "这口气不好咽。答得具体，你就知道补哪一样；答得含糊，那也是个答案，可以往外看了。",
      "That stings. If the answer is clear, you know what to work on. If it's vague, that's an answer, too, and it's time to look around.",
    ],
    watch: [
      "别说升上去的那个人不好。要是话里话外嫌你年纪大、是女的、有孩子，记下日期和原话，去问劳动方面的法律援助。",
      "say nothing against whoever got it. And if it sounds as if your age, sex or family were the reason, keep dates and words, and ask legal aid.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这次没选上，我想知道差在哪儿。下一回之前，您想看到我做成什么？”",
        "“I'd hoped for this one. What decided it, and what would you need to see from me next time?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把简历更新了，发给两个人看。手里有别的路，留下来也坐得住。",
        "bring your résumé up to date and show it to two people. It's easier to stay, too, when you could go.",
      ],
    },
  },
  {
    name: "parent-fights",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(为什么|怎么)(我)?(总|老|一).{0,4}(跟|和)(我)?(妈|爸|父母|爸妈|婆婆)[^,。]{0,10}吵|(跟|和)(我)?(妈|爸|父母|爸妈).{0,6}(一(打电话|说话|见面|聊)|每次|老是|总是|天天).{0,8}吵/,
      /\b(every time|whenever) (i|we) (call|talk|speak|visit|see|phone|text)\b.{0,12}\b(mom|mum|mother|dad|father|parents)\b.{0,30}\b(fight\w*|argu\w+|yell\w*)\b|\b(keep|always|constantly|every time|end up)\b.{0,12}\b(fight\w*|argu\w+|yelling|bicker\w*)\b.{0,8}\bwith my (mom|mum|mother|dad|father|parents)\b|\bmy (mom|mum|mother|dad|father|parents) and i\b.{0,12}\b(always|keep|constantly|can'?t stop)\b.{0,8}\b(fight\w*|argu\w+)\b/,
    ],
    how: [
      "多半每回都是同一句话点着的。找出那一句，下回听到，就换个话题。",
      "It's mostly the same sentence that sets it off. Find out which, and next time change the subject when it comes.",
    ],
    means: [
      "在爸妈面前，谁都会一下子变回十五岁。{他|对方}那句挑剔，底下常常是“我不放心你”。",
      "With our parents we're all fifteen again within a minute. And behind the criticism there's often just worry.",
    ],
    watch: [
      "快吵起来的时候，别急着讲赢。说“锅里有东西，我晚点打给你”，就挂。",
      "when you feel it coming, don't try to win. Say, “Something's on the stove. I'll call you on Sunday,” and hang up kindly.",
    ],
    yes: {
      when: "week",
      text: [
        "电话打短一点，十分钟，你先开头，问一件{他|对方}懂的事：那道菜放不放糖？",
        "keep the next call to ten minutes, and begin with something {he knows|they know} better than you, such as a recipe.",
      ],
    },
    no: {
      when: "week",
      text: [
        "歇一个星期不打，发一张照片，配一句好话。",
        "skip the call for a week, and send a picture with a kind line instead.",
      ],
    },
  },
  {
    name: "friend-sits-elsewhere",
    matter: "friends",
    side: "people",
    isForAll: true,
    howFirst: true,
    cues: [
      /(好朋友|闺蜜|最好的朋友|好兄弟|朋友).{0,10}(不理我|躲着我|跟别人(好|玩|坐)|有(了)?新朋友).{0,20}(做错|怎么了|哪里|为什么|怎么办)/,
      /\bwhy (is|does|won't|did) my (best )?(friend|bestie)\b.{0,12}\b(ignor\w+|avoid\w+|sit with me|stop(ped)? (talking|sitting))|\b(best )?(friend|bestie)\b.{0,24}\b(ignor\w+|avoid\w+|sits? with|hangs? out with|won'?t sit|has new friends|ditched me)\b.{0,40}\b(what did i do|did i do|why|wrong|mad at me)\b/,
    ],
    how: [
      "也许你什么都没做错。单独问{他|对方}一次，别当着别人问。",
      "Maybe nothing. Ask {him|your friend} once, when you're alone together.",
    ],
    means: [
      "朋友有时候会跟新的人黏上一阵，跟你好不好没关系。真有误会，也只有问了才知道。",
      "People sometimes go off with somebody new for a while, and it says nothing about you. If there's more to it, asking is the only way to find out.",
    ],
    watch: [
      "别托人带话，也别在群里说。要是一帮人一起躲你、笑你，就告诉爸妈或者老师。",
      "don't send a messenger, and keep it out of the group chat. If several of them shut you out or laugh at you, tell a parent or a teacher.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这几天没怎么说上话，我挺想你的。我有没有哪儿惹你不高兴？”",
        "“I miss you. Did I do something that upset you?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "明天先跟另一个你喜欢的人坐，等几天看看。",
        "sit with somebody else you like tomorrow, and give it a few days.",
      ],
    },
  },
  {
    name: "tell-lost-job",
    matter: "work",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(被裁|失业|丢了工作|被辞|被开除|没工作了|辞职了|裸辞).{0,24}(告诉|跟|和|瞒着?)(我)?(老婆|老公|媳妇|妻子|丈夫|爱人|家里人?|爸妈|父母|孩子|女友|男友|对象)(?!.{0,6}吵)/,
      /\b(lost my job|got (fired|laid off|let go)|was (fired|laid off|let go)|been (fired|laid off|let go)|quit my job)\b.{0,60}\b(tell|told|telling|say it to|break it to)\b.{0,10}\b(my |her|him|them|the kids)/,
    ],
    how: [
      "今晚就说，一句话说完：“我的工作没了，一直没好意思告诉你。”",
      "Tell {who|them} tonight, in one sentence: “I lost my job, and I was ashamed to say so.”",
    ],
    means: [
      "多瞒一天，要解释的就多一件。{他|对方}会慌一阵，可那之后，扛的就是两个人了。",
      "Each day you wait adds something to explain. There may be a fright first. After that you're no longer alone with it.",
    ],
    watch: [
      "先别讲办法，也别替自己辩，让{他|对方}把话问完。",
      "don't begin with plans or excuses. Let {him|them} ask first.",
    ],
    yes: {
      when: "first",
      text: [
        "写下三个数：手里有多少，一个月要花多少，补偿或者失业金能拿多少。问起来，你答得上。",
        "write down three numbers: what you have, what a month costs, and what you'll get in severance and unemployment pay. They'll be asked for.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "实在开不了口，就发一条消息：“有件事想当面跟你说，吃完饭聊十分钟。”",
        "if you can't begin, send a text: “There's something I need to tell you. Ten minutes after dinner?” Then there's no way back.",
      ],
    },
  },
  {
    name: "friend-got-it",
    matter: "friends",
    side: "rest",
    howFirst: true,
    cues: [
      /(朋友|闺蜜|同学|室友|兄弟|她|他).{0,6}(考上|录取|过|选上)了?.{0,3}我(却|就|又)?没|(朋友|闺蜜|同学|同事|室友|兄弟).{0,10}(拿到|得到|抢了|选上|考上|录取).{0,16}(我(也)?(想|报|申请|投|面)|替[他她]高兴|开心不起来|高兴不起来)|(替|为)[他她].{0,3}高兴不起来/,
      /\b(friend|bestie|roommate|sister|brother|coworker|cousin)\b.{0,10}\bgot (the|into|accepted|picked|promoted)\b.{0,50}\b(i (also )?(applied|wanted|auditioned|interviewed)|happy for (her|him|them))\b|\b(be|feel) happy for (her|him|them|my (\w+ )?(friend|sister|brother))\b/,
    ],
    how: ["今天先道声喜，高兴可以晚几天再来。", "Say congratulations today. The happiness may come later."],
    means: [
      "替{他|对方}高兴，又替自己难过，两样可以一起有，不是你小气。",
      "You can be glad for {him|them} and sad for yourself, both at once. That isn't mean.",
    ],
    watch: [
      "别装得太像，也别躲。说一句实话，反倒亲近。",
      "don't put on a show, and don't hide. One honest sentence keeps you close.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“恭喜你，真的。我也有点酸，给我几天，然后我请你吃饭。”",
        "“Congratulations, I mean it. I wanted it, too, so give me a few days, and then dinner's on me.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "把难过说给另一个朋友听，别说给{他|对方}听。再写下：这回学到了哪一样，下一个投哪儿。",
        "take the sad half to another friend. Then write down what you learned this time, and where you'll try next.",
      ],
    },
  },
  {
    name: "one-wants-child",
    matter: "love",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(他|她|老公|老婆|对象|媳妇|男友|女友)(还|很)?想(再)?(要|生)[^,。]{0,6}(孩子|二胎|三胎|娃|老二|老三|一个)?[,， ]?(可|但|但是|可是)?我(不想|不要|够了|不愿)|我想(再)?(要|生)[^,。]{0,8}[,， ]?(可|但|但是|可是)?(他|她|老公|老婆|对象|媳妇)(不想|不要|不愿|不肯)/,
      /\b(he|she|my (husband|wife|partner|boyfriend|girlfriend)) (really )?wants? (an? (\w+ )?(baby|kid|child)|one|another|more|kids|children)\b[^.?!]{0,24}\b(i'?m (done|not)|i (don'?t|do not|am done|am not))\b|\bi (really )?want (an? (\w+ )?(baby|kid|child)|one|another|more|kids|children)\b[^.?!]{0,24}\b(he|she|my \w+) (doesn'?t|does not|is done|won'?t)\b|\b(can'?t|don'?t) agree on (a|another|having|more) (\w+ )?(kids?|child|children|baby)\b/,
    ],
    how: [
      "这件事没有半个，要两个人都愿意才行。先别定，各说一遍心里怕的是什么。",
      "There's no half a child, so it takes two who want one. Don't decide yet. Each of you says what they're afraid of.",
    ],
    means: [
      "一个怕以后遗憾，一个怕又累上三年。怕的东西摆出来，才知道有没有办法。",
      "One is often afraid of missing something, and the other of three more years without sleep. Some of that can be helped, and some can't.",
    ],
    watch: [
      "别瞒着停避孕，也别拿离开来逼。为了对方硬答应的，日后会算到孩子头上。",
      "no tricks with birth control, and no threats. A yes that was forced is paid for by the child.",
    ],
    yes: {
      when: "week",
      text: [
        "约一个晚上，一个人讲十分钟，另一个只听，然后换过来。那天不做决定。",
        "take an evening. One talks for ten minutes, the other only listens, and then you change over. Decide nothing that night.",
      ],
    },
    no: {
      when: "week",
      text: [
        "说好三个月以后再谈，中间谁都不提。到时候还僵着，找一位婚姻咨询师坐在中间。",
        "put it aside for three months, with a date. If you're still stuck then, have a couples counselor sit between you.",
      ],
    },
  },
  {
    name: "their-opinion",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(老板|领导|上司|主管|经理|老师|导师|同事们?)(心里|到底|究竟|真的)?.{0,4}(怎么看|觉得|怎么想|看待)我|(老板|领导|上司|主管|经理|老师|导师).{0,6}(对我).{0,4}(印象|看法|满意)/,
      /\bwhat (does|do) (my |the )?(boss|manager|supervisor|professor|teacher|coach|coworkers?|colleagues?|team)\b.{0,12}\bthink (of|about) me\b|\b(does|is) my (boss|manager|supervisor|professor|teacher|coach) (like|happy with|satisfied with|hate|pleased with) (me|my work)\b/,
    ],
    how: [
      "猜不出来，问得出来：“我哪样做得好，哪样该改？”",
      "You can't guess that, and you can ask: “What should I keep doing, and what should I change?”",
    ],
    means: [
      "脸色说明不了什么，多半是{他|对方}自己的事。重要的活交不交给你，那才算数。",
      "A face in the hallway says little: it's mostly about somebody's own day. What counts is whether you're given the work that matters.",
    ],
    watch: [
      "别托同事打听，话传回去就变味了。",
      "don't have others find out for you. It gets back, and sounds different by then.",
    ],
    yes: {
      when: "week",
      text: [
        "约十五分钟，把上面那句问了。听的时候只记，不解释。",
        "ask for fifteen minutes and put that question. Take notes, and don't defend yourself.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把手上这件提前一天交，附一句：“您看哪里要改？”答得长，就是在意你。",
        "hand in your next piece of work a day early, with one line: “What would you change?” A long answer means that you're taken seriously.",
      ],
    },
  },
  {
    name: "found-messages",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(发现|看到|翻到).{0,4}(老公|老婆|他|她|对象|男友|女友|男朋友|女朋友|丈夫|妻子).{0,10}(跟|和|给).{0,12}(聊|发|联系|暧昧|微信)|([他她]|老公|老婆|男朋?友|女朋?友|对象).{0,10}(叫|喊|管).{0,8}(同事|别人|人家|女生|男生|女的|男的).{0,4}(宝贝?|亲爱的|老婆|老公)(.{0,10}(是不是|正常|问题|什么意思))?/,
      /\b(texts?|messages?|pictures?|photos?)\b.{0,30}\bon my (husband|wife|boyfriend|girlfriend|partner)'s phone\b|\b(found|saw|read) (the|his|her|their|some) (texts|messages|chats?|dms)\b|\b(found out|found|saw|discovered|caught)\b.{0,10}\b(my (husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?)|he|she)('s| is| has been| was| were)?\b.{0,12}\b(messaging|texting|talking to|dm'?ing|chatting|flirting|writing to|in touch with|texts|messages)\b/,
    ],
    how: [
      "今晚先睡一觉，明天当面说：“我看到了那些消息，我想听你说。”",
      "Sleep on it once, and then say it to {his|their} face: “I saw the messages. I'd like to hear it from you.”",
    ],
    means: [
      "这种发现，心里会一下子空掉。聊了什么、聊了多久，差得很远，先听完，再想你要怎么办。",
      "That's a blow. It may be an old friendship or much more, and you can't tell from a screen. Hear it first, and decide what you want afterward.",
    ],
    watch: [
      "别去找那个人，也别先告诉全家。孩子在的时候不谈。",
      "don't write to the other one, and don't tell the whole family yet. Keep it away from the children.",
    ],
    yes: {
      when: "today",
      text: [
        "找一个嘴严的朋友说一遍，哭也行。说过一遍，谈的时候就稳得住。",
        "tell one friend who can keep it, and cry if you like. It's easier to stay calm when it's been said once.",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下两样：听到什么你还能继续，听到什么你就不能了。",
        "write down two things: what you could live with, and what you couldn't.",
      ],
    },
  },
  {
    name: "child-finds-friends",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃).{0,16}(交(到|得到|不到)?|有|认识)(新)?朋友|(孩子|儿子|女儿|娃).{0,6}没(有)?朋友/,
      /\bmy (son|daughter|kid|child|boy|girl)\b.{0,20}\b(make|find|have|making|any|no|has no) (any |new |some )?friends\b/,
    ],
    how: [
      "多半会，只是要几个星期。先帮着找一个，不用一群。",
      "Most do within a few weeks. Help with one, and not with a crowd.",
    ],
    means: [
      "新地方最难的是午饭和下课那十分钟。有一个人可以坐在一起，就过得去。",
      "In a new place, lunch and recess are the hard part. One child to sit with is enough to get through it.",
    ],
    watch: [
      "别天天问“交到朋友没有”，问“今天谁最好笑”。要是不肯上学，或者老说肚子疼，去跟老师谈。",
      "don't ask every day, “Any friends yet?” Ask who was funny today. If there are stomachaches in the morning, talk to the teacher.",
    ],
    yes: {
      when: "week",
      text: [
        "请老师说一个合得来的同学，星期六约来家里玩两个钟头，有吃的，有事做。",
        "ask the teacher who might be a good match, and invite that child for two hours on Saturday, with snacks and something to do.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先报一样本来就喜欢的：踢球、画画、下棋。一起做事的人，不用找话说。",
        "sign up for something your child already likes: soccer, drawing, chess. Doing something together needs no small talk.",
      ],
    },
  },
  {
    name: "second-date",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(再|第二次|第二回)(见|约)(一)?(面|次|会)?.{0,20}(只|光|一直|全程)(说|讲|聊)(他|她)?自己|(第一次|头一回)(约会|见面).{0,24}(再见|第二次|还见|还约)/,
      /\bsecond date\b|\b(see|meet|go out with) (him|her|them) again\b.{0,40}\b(first date|talked|boring|awkward)\b|\bfirst date\b.{0,50}\b(again|second)\b/,
    ],
    how: [
      "问自己一句：分开以后，还想跟{他|对方}说点什么？想，就再见一次；没有，就好好道个谢。",
      "Ask yourself whether there's anything you'd still like to tell {him|them}. If so, go once more. If not, say thanks and leave it.",
    ],
    means: [
      "头一回见面，人一紧张就说个不停，或者一句都没有。第二次才看得出平时什么样。",
      "On a first date nerves make some people talk all evening, and others not at all. The second one shows what they're usually like.",
    ],
    watch: [
      "不用因为人家条件好就去。让你害怕、灌你酒、催你回家的，别再见。",
      "you owe nobody a second evening. And if you felt pushed, or afraid, don't go.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一件要一起动手的事，一个钟头就够。数一数，{他|对方}问了你几个问题。",
        "do something together that takes an hour, and count how many questions you're asked.",
      ],
    },
    no: {
      label: ["可以这样发", "You could write"],
      text: [
        "“谢谢你那天请我出来。我觉得我们不太合适，祝你遇到对的人。”",
        "“Thank you for the evening. I don't think we're a match, and I wish you all the best.”",
      ],
    },
  },
  {
    name: "drops-in",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(婆婆|公公|岳母|岳父|丈母娘|公婆|我妈|爸妈|亲戚|邻居).{0,10}(不打招呼|不说一声|招呼(都|也)不打|突然|直接|不敲门|自己开门).{0,6}(来|上门|进|过来)/,
      /\b(mother[ -]in[ -]law|father[ -]in[ -]law|in[ -]?laws|mom|mother|dad|parents|neighbor|sister|brother|mil)\b.{0,20}\b(shows? up|showing up|drops? (in|by)|dropping (in|by)|comes? over|coming over|walks? in|stops? by)\b.{0,16}\b(without|unannounced|uninvited|all the time|whenever)\b/,
    ],
    how: [
      "谁的爸妈谁去说，只说一句：“来之前打个电话。”",
      "Whoever grew up with them says it, in one sentence: “Call before you come.”",
    ],
    means: [
      "{他|对方}多半以为这是亲。再给一个固定的日子，听起来就不是赶人，是请人。",
      "They probably think it's a kindness. Offer a fixed day along with it, and it sounds like an invitation.",
    ],
    watch: [
      "别在人站在门口的时候说。备用钥匙要是被随便用，就换个说法收回来：“我们自己要用一把。”",
      "don't say it in the doorway. If a spare key is being used, ask for it back: “We need one for the sitter.”",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“星期天来吃饭吧，每个星期都留着你们的位子。别的日子先打个电话，我们好在家。”",
        "“Come for dinner on Sundays. On other days, call first, so that we're really there.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "下回门铃响，照实说：“我们正要出门，星期天好吗？”说上两回，就懂了。",
        "the next time the bell rings, say, “We're just on our way out. How about Sunday?” After two times, people understand.",
      ],
    },
  },
  {
    name: "parents-pet",
    matter: "animals",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(爸|妈|奶奶|爷爷|外婆|外公|老人|父亲|母亲).{0,4}(的|养的|留下的?)(那只|那条)?(猫|狗|鸟|鹦鹉).{0,20}(谁养|接|养|带|送|给)/,
      /\b(take|have|keep|adopt|inherit|rehome)\b.{0,10}\b(dad|mom|mum|mother|father|grandma|grandpa|grandmother|grandfather|aunt|uncle)'s (\w+ )?(cat|dog|bird|parrot|pet|kitten|puppy)\b/,
    ],
    how: [
      "让它去白天有人在家、家里也都愿意的那一家。",
      "It should go where somebody's home in the daytime and everybody wants it.",
    ],
    means: [
      "它也换了家，也在找人。谁家地方大不要紧，要紧的是有人陪，吃的、睡的垫子跟从前一样。",
      "It has lost its home, too. A big house matters less than company, the old food and the old blanket.",
    ],
    watch: [
      "先问清家里有没有人过敏，看病的钱谁出。",
      "ask first whether anybody's allergic, and who pays the vet.",
    ],
    yes: {
      when: "week",
      text: [
        "先接来试两个星期，再定。能带去看老人，就带去，养老院有的许进。",
        "try it for two weeks before you decide. And ask whether it may come along on visits. Many homes allow it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "它去了别家，你也能出一份力：隔个周末去看它，或者认下看病的钱。",
        "if it goes to somebody else, you can still help: with the vet's bills, or as its sitter.",
      ],
    },
  },
  {
    name: "far-or-near-work",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(离(公司|单位|学校|上班)(近|远)|(近|远)(的|一点|但)).{0,16}(还是|和|跟).{0,16}(近|远|便宜|大|贵)/,
      /^(?=.*\b(flat|apartment|place|room|studio|house)\b)(?=.*\b(far|farther|further|long commute|suburbs|out of town|outskirts)\b)(?=.*\b(near|close to|closer to|next to|downtown|tiny|small)\b).*\bor\b/,
    ],
    how: [
      "天天要上班，就选近的；一星期只去一两天，就选便宜的。",
      "If you go in every day, take the near one. If it's once or twice a week, take the cheap one.",
    ],
    means: [
      "每天路上多一个钟头，一年就是十个整天。房租差的钱，除以这些钟头，看看值不值。",
      "One more hour on the road every workday makes ten whole days a year. Divide what you'd save by those hours, and see what you're paid for them.",
    ],
    watch: [
      "便宜的那边，把车票、油钱和打车的钱加上去再比。",
      "add the tickets, the gas and the late rides home to the cheap one before you compare.",
    ],
    yes: {
      when: "week",
      text: [
        "挑个上班日的早上，从远的那套走一趟到公司，看几点到、挤不挤。",
        "on a workday morning, make the trip from the far one at the hour you'd really go.",
      ],
    },
    no: {
      when: "week",
      text: [
        "在小的那间地上量一量：床、桌子、衣服放得下吗？放得下，就够了。",
        "measure the small one: bed, table, clothes. If they fit, it's big enough.",
      ],
    },
  },
  {
    name: "stop-driving",
    matter: "self",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(子女|孩子们?|儿子|女儿|闺女).{0,4}(劝|不让|叫|不许)我.{0,4}(骑|开)(车|电动|摩托|三轮)|(不|别)(再)?开车了|(爸|妈|爷爷|奶奶|外公|外婆|老人|父亲|母亲|\d\d岁).{0,12}(还(能|该)?开车|别开车|不让.{0,4}开车|收.{0,4}车钥匙)|(年纪|岁数)大.{0,12}开车/,
      /\b(let|should|have) (my )?(dad|mom|mother|father|grandma|grandpa|parents)\b.{0,8}\bdrive (the|my|our) (kids|grandkids|children|son|daughter)\b|\b(give up|stop|quit|too old (for|to)|still be|keep on?) (driving|drive)\b(?! (for|to|so|stick|manual))(?!.{0,12}\b(me|you|him|her|us|them) (crazy|nuts|mad|insane))|\btake (away )?(my )?(dad|mom|father|mother|grandpa|grandma)?('s)? ?(the )?(car keys|keys)( away)?\b/,
    ],
    how: [
      "先让医生查一查眼睛和反应，夜里和高速现在就不开。",
      "Have eyes and reactions tested, and until then leave out the dark and the highway.",
    ],
    means: [
      "该不该停，看的是开得怎么样，不是几岁。车上新添的刮痕、别人按的喇叭、走错的熟路，都算数。",
      "It depends on the driving and not on the birthday. New scratches, honking, and getting lost on a familiar road all count.",
    ],
    watch: [
      "出过险、吃了犯困的药，或者家里人不敢坐你的车，今天就停。",
      "after a near miss, with medicine that makes you drowsy, or when the family won't ride along, stop today.",
    ],
    yes: {
      when: "week",
      text: [
        "先把不开车的日子试一个星期：买菜、看病、打牌，各怎么去。车的保险和油钱，够坐不少趟出租。",
        "try a week without the car: groceries, doctor, friends. What insurance and gas cost pays for a lot of taxis.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请一位教练坐旁边开一个钟头，听一句外人的实话。",
        "take one hour with a driving instructor. That's an honest word from somebody outside the family.",
      ],
    },
  },
  {
    name: "train-replacement",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(让|叫)我(带|教)(新人|接班|接替|徒弟|交接).{0,24}(裁|担心|开|顶|替|危险|怎么)|(教会|带出)(了)?徒弟.{0,6}饿死/,
      /\btrain(ing)? (my|a|the) (own )?(replacement|successor)\b(.{0,60}\b(worried|fired|laid off|mean|do|quit|safe))?|\b(hired|brought in|found) (my|a) replacement\b/,
    ],
    how: [
      "直接问：“人带出来以后，我做什么？”",
      "Ask straight out: “Once I've trained somebody, what will I be doing?”",
    ],
    means: [
      "有时是要给你更大的事，有时是要你走。答得具体，就是前一种；绕来绕去，就开始准备。",
      "It can mean a bigger job for you, or none. A clear answer points to the first. If you get a vague one, start getting ready.",
    ],
    watch: [
      "什么都别当场签。做过的事、考核和奖金的邮件，自己留一份。",
      "sign nothing on the spot, and keep your own copies of your reviews and your contract.",
    ],
    yes: {
      when: "week",
      text: [
        "更新简历，跟两个从前的同事吃顿饭。用不上最好。",
        "bring your résumé up to date, and have lunch with two people you used to work with. If you never need it, so much the better.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把合同找出来，看提前几天通知、有没有补偿。心里有数，就没那么怕。",
        "look up in your contract how much notice and severance you'd get. Knowing it takes away some of the fear.",
      ],
    },
  },
  {
    name: "sharp-with-the-ill",
    matter: "family",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(凶|吼|骂|冲|发火|不耐烦|顶撞).{0,12}(痴呆|老年痴呆|生病的|失智|糊涂|中风|瘫)|(痴呆|失智|生病|糊涂|中风|瘫).{0,16}(我)?(凶|吼|骂|冲|发火|不耐烦).{0,8}([他她]|了)/,
      /\b(snapped|yelled|shouted|screamed|lost (it|my temper|my patience)|was (mean|short|rude|impatient))\b.{0,20}\b(mom|mum|mother|dad|father|grandma|grandpa|husband|wife)\b.{0,30}\b(dementia|alzheimer'?s|ill|sick|stroke|cancer|dying)\b/,
    ],
    how: [
      "过去坐一会儿，说声对不起，就够了。你是累了，不是坏。",
      "Sit with {him|them} for a while, and say sorry once. You were worn out, not cruel.",
    ],
    means: [
      "{他|对方}记不住那句话，多半记得住你拉着手的那一会儿。天天照顾人的，几乎都有过这样的时候。",
      "Words are soon forgotten, and a warm hand stays longer. Nearly everybody who cares for somebody has had such a moment.",
    ],
    watch: [
      "要是越来越常发火，或者怕自己动手，就先走出屋，今天找人来替你。",
      "if it happens more and more, or you're afraid you might do harm, step out of the room, and get somebody to take over today.",
    ],
    yes: {
      when: "today",
      text: [
        "发一条给家里人：“这个星期六，你来替我三个钟头，行吗？”",
        "write to somebody in the family: “Could you take over for three hours on Saturday?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "想好下回那句话：{他|对方}又问第十遍，就说“马上好”，然后去倒杯水。",
        "have a sentence ready for the tenth time: “In a minute.” Then go and get a glass of water.",
      ],
    },
  },
  {
    name: "old-pet",
    matter: "animals",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    isForAll: true,
    cues: [
      /^(?!.*(死了|没了|送走了|买|领养|签)).*((猫|狗|狗狗|毛孩子).{0,10}(走不动|站不起来|站不稳|老得|很老了|老了)|要不要(给(它|狗|猫).{0,3})?安乐)/,
      /^(?!.*\b(died|passed|adopt|buy)\b).*(\b(old|elderly|senior) (dog|cat)\b.{0,40}\b(can'?t|barely|hardly|struggl\w*|time|put)\b|\b(dog|cat)\b.{0,30}\b(can'?t|barely|hardly) (walk|stand|get up|climb)\b)/,
    ],
    how: [
      "先请兽医看看它疼不疼，多半有药能让它轻松些。",
      "Have a vet check whether it's in pain. There's often something that makes walking easier.",
    ],
    means: [
      "走不动，常常是关节疼。还肯吃，听见你回来还抬头，就还有好日子。",
      "Often it's the joints. If it still eats, and looks up when you come home, there are good days left.",
    ],
    watch: [
      "人吃的止疼药一粒都别喂。不吃不喝、一直叫，今天就去看。",
      "never give it your own painkillers. If it won't eat or drink, or keeps crying, see the vet today.",
    ],
    yes: {
      when: "today",
      text: [
        "地上铺防滑的垫子，水和饭端到它躺的地方，陪它坐一会儿。",
        "put a rug on the slippery floor, bring food and water to where it lies, and sit with it for a while.",
      ],
    },
    no: {
      when: "week",
      text: [
        "在日历上记好天和坏天。坏天多了，就问兽医：“换成你的，你会怎么办？”",
        "mark good and bad days in your calendar. When there are more bad ones, ask the vet, “What would you do if it were yours?”",
      ],
    },
  },
  {
    name: "pet-put-to-sleep",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    isForAll: true,
    cues: [
      /(猫|狗|兔子?|它|毛孩子|宠物).{0,10}(安乐死了?|走了|送走了|没了|死了).{0,24}(内疚|自责|对不起|怪自己|是不是我|后悔|难受)|安乐死(了)?(我的|家里的)?(猫|狗).{0,20}(内疚|自责|后悔|难受)|(内疚|自责|后悔).{0,12}(安乐死|送走).{0,4}(猫|狗|它)/,
      /\b(had to|we|i) (had to )?put (my|our|the|him|her) ?(\w+ )?(dog|cat|rabbit|horse|pet|boy|girl|puppy|kitten)?( down| to sleep)\b.{0,60}\b(yesterday|today|guilt\w*|last (week|night)|this (week|morning)|feel|miss|regret|too (soon|early|late)|right thing)\b|\b(yesterday|today|last (week|night)|this (week|morning))\b.{0,12}\bput (my|our) (\w+ )?(dog|cat|rabbit|horse|pet)( down| to sleep)\b/,
    ],
    how: [
      "你陪它到了最后，没让它再疼。这不是对不起它。",
      "You stayed to the end, and you spared it the pain. That was no betrayal.",
    ],
    means: [
      "真难过。内疚是因为你疼它，疼了这么多年，一下子没有地方放。",
      "I'm so sorry. The guilt is what love feels like when it has nowhere to go.",
    ],
    watch: [
      "别一遍遍算早了还是晚了，没有哪一天会觉得刚刚好。",
      "don't go over whether it was too soon or too late. No day would have felt right.",
    ],
    yes: {
      when: "today",
      text: [
        "挑一张它最神气的照片洗出来。碗和垫子不急着收。",
        "choose the picture in which it looks happiest, and have it printed. The bowl can stay where it is for now.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给一个认识它的人打电话，讲一件它干过的好笑的事。",
        "call somebody who knew it, and tell each other something silly it did.",
      ],
    },
  },
  {
    name: "after-graduation",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /毕业(了|后|以后|之后)?.{0,12}(不知道|迷茫|干什么|做什么|干嘛|做啥|何去何从)/,
      /\bi('m| am)? (graduate|graduating)\b.{0,40}\b(no (idea|plan|clue)|don'?t know|what (do|should) i do|lost)\b|\b(after|when i|now that i('ve)?|since) (i )?(graduat\w+|finish(ed)? (college|school))\b.{0,60}\b(what|do with|no (idea|plan|clue)|plan|don'?t know|lost)\b|\bwhat\b.{0,30}\bafter (graduation|college|i graduate)\b/,
    ],
    how: [
      "不用先想好一辈子，先找第一份干得下去的活，做一年。",
      "You need a first job, and not a plan for life. Take one you can stand for a year.",
    ],
    means: [
      "喜欢什么，多半是做着做着才知道的。别人说得出计划，过两年也大都改了。",
      "People find out what they like by doing things. The others have plans now, and in two years most of them will have new ones.",
    ],
    watch: [
      "别为了躲开找工作去读一个贵的学位。也别交钱找工作。",
      "don't take an expensive degree just to put off the search, and never pay anybody for a job.",
    ],
    yes: {
      when: "week",
      text: [
        "写下三样别人找你帮过忙的事，再找三份用得上的活，各投一份。",
        "write down three things people have asked you for help with. Find one job for each, and apply.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问三个工作了几年的人：“你平常的星期二是怎么过的？”哪个听着不烦，就往哪边找。",
        "ask three people who work what an ordinary Tuesday is like. Look where it sounds least boring.",
      ],
    },
  },
  {
    name: "grandparents-treats",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(爸|妈|爷爷|奶奶|外婆|外公|婆婆|公公|老人|岳母|岳父).{0,10}(给|喂|惯|塞)(着)?.{0,6}(孩子|儿子|女儿|娃|孙子|孙女).{0,10}(糖|零食|饮料|手机|电视|吃)/,
      /\b(dad|mom|mum|mother|father|parents|grandparents|grandma|grandpa|in[ -]?laws?)\b.{0,24}\b(giv(e|es|ing)|feed(s|ing)?|spoil(s|ing)?|sneak(s|ing)?)\b.{0,12}\b(kids?|children|son|daughter|grandkids|grandson|granddaughter|baby|toddler)\b(?! (her|his|their|a|the|some|my) (car|house|money|ring|name|phone))/,
    ],
    how: [
      "别说“不许给”，给一个数：“一天一块，饭后吃。”",
      "Don't forbid it. Give a number: “One a day, after lunch.”",
    ],
    means: [
      "老人给糖，是想看孩子笑。换一样只有{他|老人}能给的，比如一起喂鱼、讲从前的事，糖就没那么要紧了。",
      "It's the smile they're after. Give them something else that's only theirs, such as baking together or a story from the old days, and candy matters less.",
    ],
    watch: [
      "别当着孩子说。过敏、噎着、坐车不系带，这几样没得商量。",
      "don't say it in front of the children. Allergies, choking and car seats are the exception: there you decide.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“孩子最爱上您这儿来。牙医说一天一块，您来定哪一块，行吗？”",
        "“They love coming to you. The dentist says one a day, so would you be the one who picks it?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "一星期只去一回的，就随它去。天天带孩子的，才要说。",
        "if it's once a week, let it go. If it's every day, talk.",
      ],
    },
  },
  {
    name: "friends-partner",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(不喜欢|讨厌|看不上|受不了|反感).{0,6}(闺蜜|朋友|兄弟|姐|妹|哥|弟|室友|她|他)的?(男|女)?(友|朋友|对象|老公|老婆|未婚夫|未婚妻)/,
      /\b(can'?t stand|don'?t like|hate|dislike|don'?t trust)\b.{0,6}\b(her|his|their|my (\w+ )?(friend|sister|brother|bestie|roommate)'?s) (new )?(boyfriend|girlfriend|fianc[eé]e?|husband|wife|partner|bf|gf)\b/,
    ],
    how: [
      "不喜欢，放在心里。亲眼看见了不放心的事，就说那一件，只说一回。",
      "Keep the dislike to yourself. If you saw something that worries you, say that, and say it once.",
    ],
    means: [
      "{他|对方}要是非选一边不可，多半选的不是你。你还在旁边，以后真有事才帮得上。",
      "Make somebody choose, and it's seldom the friend who wins. Stay close, and you'll be there if it ever goes wrong.",
    ],
    watch: [
      "有人被打、被管着钱、不许见朋友，就不是喜不喜欢了：私下告诉{他|对方}，你家随时能来。",
      "hitting, holding back money, or keeping somebody from friends is another matter. Say in private that your door is open, day and night.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“上回他当着大家那样说你，我心里不好受。你当时怎么想的？”",
        "“I didn't like how you were spoken to at dinner. How was it for you?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "约他们俩出来做件事，别光坐着聊。找一样你能夸的。",
        "do something with both of them, and look for one thing you can honestly like.",
      ],
    },
  },
  {
    name: "partner-lends",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(?<!背着我.*|瞒着我.*)(老公|老婆|他|她|对象|丈夫|妻子)(?!背着|瞒着).{0,4}(要|想|非要)?(借|给)(钱)?(给)?(他|她)?(的)?(哥|弟|姐|妹|爸|妈|亲戚|朋友|兄弟|家里).{0,10}(钱|万|千|借)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she) (wants to|is going to|plans to|keeps|already)\b.{0,4}\b(lend(ing)?|lent|loan(ing)?|giv(e|ing)|gave)\b.{0,30}\b(brother|sister|mom|dad|mother|father|parents|cousin|friend|family|son|daughter|uncle)\b.{0,20}(money|\d|cash)|\b(husband|wife|boyfriend|girlfriend|partner|he|she) (wants to|is going to|plans to|keeps|already)\b.{0,4}\b(lend(ing)?|lent|loan(ing)?)\b/,
    ],
    how: [
      "说好一个两个人都丢得起的数，超过的不借。",
      "Agree on a sum that you could both afford to lose, and lend nothing above it.",
    ],
    means: [
      "你不信的是借钱的人，{他|对方}护的是自家人，吵起来没有完。数目谈得拢，人谈不拢。",
      "You doubt the borrower, and {he's|they're} defending family, so you could argue forever. A number you can agree on.",
    ],
    watch: [
      "写借条，两个人都看过。家里的备用钱、要还的贷款，不能动。",
      "put it in writing, seen by both of you. Leave the emergency money and the mortgage alone.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我知道那是你家里人。这个数我能当作不回来了，再多，我睡不着。”",
        "“I know it's your family. This much I could live without. With more than that, I couldn't sleep.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "不借钱也能帮：一起看看账，或者直接替那边付一张单子。",
        "there's help without a loan: go through the bills together, or pay one of them directly.",
      ],
    },
  },
  {
    name: "wont-meet-friends",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(男友|女友|男朋友|女朋友|他|她|对象|老公|老婆).{0,6}(不(想|愿意?|肯)|从不|从来不)(见|跟).{0,4}(我)?(的)?(朋友|家人|爸妈)/,
      /\b(boyfriend|girlfriend|husband|wife|partner|he|she)\b.{0,6}\b(never wants to|doesn'?t want to|won'?t|refuses to|hates to|never)\b ?(meet|see|hang out with|spend time with|come (and|to) (meet|see))\b.{0,8}\bmy (friends|family|parents|sister|brother)\b/,
    ],
    how: [
      "别约一大桌，先约一个人，一个钟头，有事做。",
      "Don't begin with a whole table. Invite one friend, for an hour, with something to do.",
    ],
    means: [
      "有人怕生，有人怕被挑，有人是不想让这段关系定下来。问了才知道是哪一种。",
      "Some people are shy, some are afraid of being judged, and some don't want it to get serious. You have to ask which it is.",
    ],
    watch: [
      "连你自己去见朋友都不高兴，就不是怕生了，别断了跟朋友的来往。",
      "if you're not supposed to see your friends either, that isn't shyness. Keep seeing them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想让他们认识你，因为你对我很重要。哪一点让你不自在？”",
        "“I'd like them to know you, because you matter to me. What makes you uncomfortable about it?”",
      ],
    },
    no: {
      when: "week",
      text: ["换过来：先去见{他|对方}的一个朋友。", "turn it around: meet one of {his|their} friends first."],
    },
  },
  {
    name: "tell-kids-dating",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(怎么|要不要|该不该).{0,6}(告诉|跟)(孩子|儿子|女儿|儿女|子女).{0,8}(谈恋爱|谈朋友|有(了)?(对象|新|男朋友|女朋友|老伴)|再婚|处对象)/,
      /\b(tell|telling|talk to)\b.{0,6}\b(my |the )?(kids|children|son|daughter|sons|daughters|grown children)\b.{0,20}\b(dating|seeing (someone|somebody)|met (someone|somebody)|new (boyfriend|girlfriend|partner|man|woman)|getting (re)?married|remarry\w*)\b/,
    ],
    how: [
      "一个一个说，一句话：“我认识了一个人，跟他在一起我很开心。”",
      "Tell them one at a time, in one sentence: “I've met somebody, and I'm happy.”",
    ],
    means: [
      "他们先想到的多半是另一个爸爸或妈妈。补一句“谁也不会被换掉”，比什么都管用。",
      "Their first thought is mostly of their other parent. “Nobody is being replaced” helps more than any explanation.",
    ],
    watch: [
      "不用求他们点头，也别第二天就带回家。说到钱和房子，另挑一天。",
      "you needn't ask for permission, and don't bring anybody home the next day. Money and the house are for another talk.",
    ],
    yes: {
      when: "week",
      text: [
        "先告诉最好说话的那个，再问：“你觉得怎么跟他们说好？”",
        "begin with the one who's easiest to talk to, and ask how best to tell the others.",
      ],
    },
    no: {
      when: "week",
      text: [
        "还没处稳，就先不说，过两三个月也不算瞒。",
        "if it's still new, keep it to yourself for two or three months. That isn't lying.",
      ],
    },
  },
  {
    name: "their-forgiveness",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(爸|妈|他|她|朋友|女儿|儿子|姐|妹|哥|弟).{0,4}(会|能|肯)(不会|不能|不肯)?原谅我/,
      /\b(will|can|would|could) (my \w+|he|she|they) (ever )?forgive me\b|\b(ever )?forgive me for\b/,
    ],
    how: [
      "那要看{他|对方}，道歉今天就能做：“是我不好，我想你了。”",
      "That's up to {him|them}. Saying sorry is up to you, and you can do it today.",
    ],
    means: [
      "等你的人，多半比你想的好说话。拖着不去，才一天比一天难开口。",
      "People who miss you are mostly kinder than you fear. It's the waiting that makes it harder every week.",
    ],
    watch: [
      "别解释为什么，先把对不起说完。一次不够，过些天再去。",
      "leave out the reasons until you've said it. If once isn't enough, come back another day.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我这么久没来，对不起。星期六我过来，好吗？”",
        "“I stayed away too long, and I'm sorry. May I come over on Saturday?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "开不了口，就寄一样小东西，附一行字。",
        "if you can't say it, send something small with one line.",
      ],
    },
  },
  {
    name: "no-more-hugs",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(孙子|孙女|外孙|儿子|女儿|孩子).{0,8}(不(让|给|肯|想|要|愿意)(我)?(再)?(抱|亲))/,
      /\b(grandson|granddaughter|grandkids|son|daughter|kid)\b.{0,16}\b(doesn'?t|won'?t|don'?t|stopped|no longer)\b.{0,10}\b(want(s)? to )?(hug\w*|cuddl\w*|kiss\w*|sit on my lap)\b/,
    ],
    how: [
      "那不是不亲你了，是长大了。换个招呼：击个掌，碰个拳。",
      "It isn't that you're loved less. It's growing up. Offer a high five instead.",
    ],
    means: [
      "由着他选，过一阵常常自己又靠过来。",
      "Children who get to choose often come back for a hug on their own.",
    ],
    watch: [
      "要是忽然谁都不让碰、怕某个人、睡不好，就悄悄告诉他爸妈。",
      "if it came suddenly, with bad sleep or fear of somebody, tell the parents quietly.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“今天要抱一个，还是击掌？”", "“Hug, high five, or just hello?”"],
    },
    no: {
      when: "week",
      text: [
        "找一件只有你们俩做的事：下棋，修东西，烤饼干。",
        "find something that only the two of you do: chess, cookies, fixing things.",
      ],
    },
  },
  {
    name: "decline-role",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么)?(拒绝|推掉|不想)(当|做)(伴娘|伴郎|证婚|司仪)/,
      /\b(say no to|turn down|get out of|don'?t want to be|decline|refuse to be)\b.{0,16}\b(bridesmaid|maid of honor|best man|groomsman|wedding party|godmother|godfather|usher)\b/,
    ],
    how: [
      "这个星期就说，先说你多高兴，再说你做不了。",
      "Say it this week: first that you're happy for {him|them}, and then that you can't.",
    ],
    means: [
      "说得早，还来得及找别人。咬着牙当的，到那天谁都看得出来。",
      "Said early, there's time to ask somebody else. Gritted teeth show in every picture.",
    ],
    watch: ["理由一句就够，说多了像借口。", "one reason is enough. Three sound like excuses."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你问我，我特别感动。伴娘我撑不下来，可那天早上我来陪你梳头，行吗？”",
        "“I'm so touched that you asked. I can't do it justice. May I help with something smaller, such as the morning of the day?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "要是怕的是花钱，就直说多少做得到，多半有得商量。",
        "if it's the cost, say what you can manage. Often that's all it takes.",
      ],
    },
  },
  {
    name: "not-invited-myself",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(没(有)?|不)(请|邀请|叫)我(去|参加)?.{0,6}(婚礼|生日|聚会|聚餐|满月|派对)/,
      /\b(didn'?t|did not|isn'?t|hasn'?t|wasn'?t|not) (invite|inviting|invited)\b ?(me|us)?\b.{0,16}\b(wedding|party|birthday|shower|dinner|trip|reunion|barbecue)\b/,
    ],
    how: [
      "难过是应该的。先别往坏里想，也别去问“为什么没有我”。",
      "It hurts, and it may not be about you. Send your good wishes, and don't ask why.",
    ],
    means: [
      "名单常常是别人定的：地方小，钱不够，家里人占满了。",
      "Lists are often made by others: a small room, little money, a big family.",
    ],
    watch: [
      "别在别人面前说，也别赌气不来往。半年以后还觉得远了，再问一句。",
      "don't complain to others who were invited. If you still feel distant in a few months, talk about that, and not about the list.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“祝你们那天顺顺利利！忙完了，我请你吃顿饭，给我看照片。”",
        "“Have a wonderful day! When it's all over, let me take you to lunch. I want to see the pictures.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "那天给自己排一件喜欢的事，约上另一个人。",
        "plan something you like for that day, with somebody else.",
      ],
    },
  },
  {
    name: "scammed-parent",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(爸|妈|爷爷|奶奶|外婆|外公|老人|父母).{0,10}(老|总|又|一直|经常|天天)?(被骗|上当|买保健品|信骗子|给骗子).{0,20}(管|怎么|要不要|该不该)?/,
      /\b(mom|mum|mother|dad|father|parents?|grandma|grandpa|grandmother|grandfather)\b.{0,10}\b(keeps? |kept |always |is )?(fall(s|ing)? for|getting scammed|gets scammed|sends? money to|sending money to|believes)\b.{0,24}\b(scams?|scammers?|strangers?|calls?|money|online)?\b/,
    ],
    how: [
      "先装一道闸：大额转账要等一天，再加一个家里人点头。",
      "Put in a brake first: have the bank delay large transfers and call you, too.",
    ],
    means: [
      "骗子天天打电话，比家里人还热情。别笑{他|老人}，越怕被骂，越不肯说。",
      "Scammers call every day and are friendlier than most relatives. Don't laugh: whoever fears a lecture won't tell you the next time.",
    ],
    watch: [
      "钱刚转出去，马上打给银行和警察。要全部接管，得{他|本人}同意，先问律师。",
      "if money has just gone out, call the bank and the police at once. Taking over everything needs consent or a court, so ask a lawyer.",
    ],
    yes: {
      when: "week",
      text: [
        "陪着去一趟银行，设好每天的限额，陌生来电静音。",
        "go to the bank together, set a daily limit, and silence unknown callers.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谁打电话来提钱，你就说‘我问问女儿’，然后挂。骂名我来担。”",
        "“Whenever somebody on the phone mentions money, say, ‘I have to ask my daughter,’ and hang up. Blame it on me.”",
      ],
    },
  },
  {
    name: "home-guilt",
    matter: "family",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(送|把)(爸|妈|爷爷|奶奶|老人|父亲|母亲|外婆|外公).{0,6}(养老院|敬老院|护理院).{0,16}(内疚|不孝|对不起|自责|心里|后悔)/,
      /\b(feel (bad|guilty|awful|terrible)|guilty|wrong|selfish|terrible (son|daughter))\b.{0,30}\b(put(ting)?|mov(e|ing)|sent|sending|having)\b.{0,14}\b(mom|mum|mother|dad|father|grandma|grandpa|husband|wife|her|him)\b.{0,10}\b(in|into|to) (a|the) (nursing |care |retirement )?(home|facility)\b/,
    ],
    how: [
      "没有对不起谁。你给{他|老人}找了夜里也醒着的人。",
      "No. You found people who are awake at night, and nobody can be that alone.",
    ],
    means: [
      "现在你去，是去当女儿、当儿子，不是去当护工。",
      "When you go there now, you go as family, and not as a nurse.",
    ],
    watch: [
      "头两个月闹着要回家，很常见。身上有伤、越来越瘦、怕某个人，就要问到底。",
      "“take me home” is common in the first weeks. With bruises, weight loss or fear of somebody, keep asking until you have an answer.",
    ],
    yes: {
      when: "week",
      text: [
        "带一样旧东西过去：那把椅子，那床毯子，一张大照片。",
        "take something old along: that chair, that blanket, a big picture.",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑固定的一天去，待短一点，走的时候说下次是哪天。",
        "choose a fixed day, stay a short while, and say when you'll be back.",
      ],
    },
  },
  {
    name: "move-near-parents",
    matter: "family",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(搬|回)(到|去)?(离|爸妈|父母|我妈|我爸).{0,6}(近|附近|旁边|身边)/,
      /\bmove\b.{0,6}\b(closer|near|nearer|back) (to )?(my|our|his|her) (parents|mom|mum|mother|dad|father|folks|family|in-laws)\b/,
    ],
    how: ["先去试住一个月，再定。", "Live there for a month first, and then decide."],
    means: [
      "近了，能一起吃饭、有急事赶得到，也会天天被叫去。想好你要的是哪一样。",
      "Close by you can share dinners and be there in an emergency, and you'll also be called every day. Know which of it you want.",
    ],
    watch: [
      "别只为了{他|他们}搬。那边要有你的工作、孩子的学校和两个朋友。",
      "don't do it only for them. There should be work for you, a school, and two friends.",
    ],
    yes: {
      when: "week",
      text: [
        "问爸妈一句：“要是我们搬来，你们最想的是什么，最怕的是什么？”",
        "ask your parents what they'd like most about it, and what they'd dread.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不搬，把远的补上：每星期固定一个电话，请一个近处的人隔天去看看。",
        "stay, and make up for the distance: a fixed call each week, and somebody nearby who looks in.",
      ],
    },
  },
  {
    name: "holiday-without-family",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(儿子|女儿|孩子|他们|老公|老婆)).*(今年|过年|春节|除夕|中秋).{0,10}(也|又|还是|就)不回(?!消息|信|复)|(今年|过年|春节|除夕|中秋).{0,10}不(回家|回去|回老家|去(爸妈|婆家|娘家))/,
      /\b(don'?t want to|not|do i have to) (go|going|come|coming|fly|drive) home (for|at|over) (spring break|christmas|thanksgiving|easter|the holidays|break)\b|(?<!\bfirst )\b(christmas|thanksgiving|easter|the holidays|new year'?s?)\b.{0,10}\bwithout (my |the |our )?(parents|family|mom|dad|folks|in-laws|relatives|them)\b|\b(skip|miss|not go(ing)? home for|stay home (for|at)|spend)\b.{0,12}\b(family )?(christmas|thanksgiving|easter|the holidays)\b(?=.{0,12}(\?|$|alone|this year))/,
    ],
    how: [
      "可以，早点告诉他们，再给一个别的日子。",
      "Yes. Tell them early, and offer another day along with it.",
    ],
    means: [
      "老人难受的多半不是少了一顿饭，是怕以后都这样。有个新日子在后头，就好受得多。",
      "It's rarely the dinner that hurts them. It's the fear that it'll be like this from now on. Another date helps.",
    ],
    watch: [
      "别找借口，一个“今年想在自己家过”就够。也别让另一半去说。",
      "no made-up reasons. “We'd like a quiet one this year” is enough. And tell your own parents yourself.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“今年我们在自己家过，一月十号那个周末来看你们，菜我带。”",
        "“We're staying home this year. We'd love to come on the second weekend of January, and we'll bring dinner.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "当天约好一个视频的钟点，开着镜头一起吃甜点。",
        "fix a time for a video call on the day, and have dessert together.",
      ],
    },
  },
  {
    name: "small-truth",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(告诉|跟).{0,8}(不喜欢|不好吃|难看|不好看|没穿过|没用过|难听)|(做的?饭|送的?(礼物|衣服|毛衣)|发型|唱歌).{0,8}(不好吃|不喜欢|难看|难听).{0,10}(说|告诉)/,
      /\btell\b.{0,24}\b(don'?t|didn'?t|do not|never|can'?t stand|hate|doesn'?t)\b.{0,10}\b(like|wear|wore|use|used|eat|love|enjoy|taste|suit)?\b.{0,10}\b(cooking|sweater|gift|present|haircut|hair|singing|dress|perfume|casserole|soup|painting|outfit|necklace)\b/,
    ],
    how: [
      "只为了说实话，就不用说。想以后不一样，就说你喜欢哪一样。",
      "If it's only for the sake of honesty, no. If you'd like it to change, say what you do like.",
    ],
    means: [
      "“那天的面真好吃，能再做吗？”比“汤太咸了”管用，谁也不难受。",
      "“I loved that pasta. Would you make it again?” does more than “too salty,” and nobody's hurt.",
    ],
    watch: [
      "天天要过的日子，别忍成火。一次只说一样，别在饭桌上说。",
      "what you live with every day shouldn't turn into a grudge. Bring up one thing at a time, and not over dinner.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你花了这么多心思，我心里暖。下回我们一起做，好不好？”",
        "“You went to so much trouble, thank you. Shall we make the next one together?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "谢谢那份心意，就够了。用不上的，找个用得上的人。",
        "thank them for the thought, and leave it at that. What you can't use may make somebody else happy.",
      ],
    },
  },
  {
    name: "stop-hosting",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(每年|年年|总是|老是).{0,10}(我|我家)(做饭|请客|招待|办|张罗).{0,14}(不想|累|自私|能不能|算了)|(不想|不愿).{0,6}(再)?(张罗|招待|办).{0,6}(年夜饭|过年|聚会|中秋)/,
      /\b(stop|quit|tired of|done|don'?t want to (keep|do)|sick of)\b.{0,12}\b(hosting|cooking for everyone|doing (christmas|thanksgiving|the holidays))\b(.{0,50}\b(selfish|wrong|bad|rude|how|tell|say|okay|ok)\b)?|\b(christmas|thanksgiving|dinner)\b.{0,24}\b(always|every year) (at )?(my|our) (house|place)\b/,
    ],
    how: [
      "不自私。现在就说：“明年换一家，我带一个菜去。”",
      "It isn't selfish. Say it now: “Next year it's somebody else's turn, and I'll bring a pie.”",
    ],
    means: [
      "你年年办得好，就没人想过你会累。说早了，他们有一年的时间想办法。",
      "You've done it so well that nobody noticed the work. Told early, they have a year to sort it out.",
    ],
    watch: [
      "别在当天摔锅铲的时候说。也别又答应“就帮一点”，最后还是你。",
      "don't announce it over the dirty dishes. And “I'll just help a little” ends with you in the kitchen.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“今年在我家是最后一回了。明年谁来？不想做饭的，下馆子也行。”",
        "“This was my last year as the host. Who'd like the next one? A restaurant is fine, too.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "还想办，就把活分出去：一家两个菜，洗碗的另外定。",
        "if you'd miss it, share it out: two dishes from each family, and somebody else for the washing up.",
      ],
    },
  },
  {
    name: "parenting-criticism",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(婆婆|公公|我妈|我爸|岳母|亲戚|邻居|别人).{0,8}(说|嫌|指责|挑剔|管|批评)(我)?.{0,6}(带|教|养|管)(不好|孩子|娃|得)/,
      /\b(mother|mom|mum|dad|father|in[ -]law|sister|neighbor|people|everyone|aunt|mil)\b.{0,10}\b(criticiz\w*|judges?|judging|comments on|questions|corrects?|has opinions (on|about)|tells me)\b.{0,14}\b(how i (raise|feed|dress|parent|treat|bring up)|my parenting|my kids|the way i)\b/,
    ],
    how: [
      "说一句就换话题：“谢谢，我们家是这样做的。”",
      "One sentence, and then change the subject: “Thanks, this is how we do it.”",
    ],
    means: [
      "不用说服谁。带过孩子的人，看别人带总忍不住，那时候的讲究跟现在也不一样。",
      "You needn't convince anybody. People who've raised children can't help it, and the advice was different in their day.",
    ],
    watch: [
      "别当着孩子争。要是{他|对方}背着你改你定的规矩，就由另一半去谈。",
      "not in front of the children. If your rules are changed behind your back, the one who grew up with them should do the talking.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“您带大了三个，肯定累过。您那时候最难的是什么？”",
        "“You raised three. What was the hardest part for you?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "想想有没有一句说得对，拿来用，别的随风去。",
        "see whether one thing in it is useful. Take that, and let the rest go.",
      ],
    },
  },
  {
    name: "tell-the-will",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /遗嘱.{0,12}(告诉|说|公开|让.{0,4}知道)|(告诉|跟)(孩子|儿女|子女).{0,8}遗嘱/,
      /\b(tell|show|discuss|talk to)\b.{0,16}\b(kids?|children|son|daughter|family|heirs)\b.{0,16}\b(my will|the will|in my will|who gets|inherit\w*)\b/,
    ],
    how: [
      "说，趁身体好，一次跟所有人说，说清为什么这样分。",
      "Yes, while you're well, to all of them at once, and with the reasons.",
    ],
    means: [
      "吵起来的多半不是少分了，是到最后才知道，又没法再问你。",
      "Families rarely fall out over the amounts. They fall out over a surprise that they can't ask you about anymore.",
    ],
    watch: [
      "数目可以不说。谁都别在旁边催你改，改之前单独见律师。",
      "you needn't name figures. And if anybody presses you to change it, see your lawyer alone.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“房子和钱怎么安排，我写好了。不是奖谁罚谁，你们有想法，现在说。”",
        "“I've written down what goes where. It isn't a reward or a punishment. If something bothers you, tell me now.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "不想谈，就留一封信，写上文件放在哪儿、找哪位律师。",
        "if you'd rather not, leave a letter that says where the papers are and which lawyer to call.",
      ],
    },
  },
  {
    name: "secret-spread",
    matter: "friends",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(把我的?|我(跟|和)?(她|他)说的).{0,12}(告诉|说给|传给|讲给)(了)?(别人|大家|所有人|同学|同事)|(闺蜜|朋友|同事|姐妹).{0,10}(传|说)出去/,
      /\b(friend|sister|brother|coworker|roommate|bestie|cousin|mom|he|she)\b.{0,8}\b(told|tells|telling|is telling|shared|blabbed)\b.{0,6}\b(everyone|everybody|people|others|the whole \w+|all (her|his|our|my) \w+|her \w+|his \w+)\b.{0,10}\b(about )?my\b/,
    ],
    how: [
      "今天就说：“那是我只告诉你的。我很难过，别再往下说了。”",
      "Say it today: “I told you that, and nobody else. It hurt me. Please let it stop here.”",
    ],
    means: [
      "这不是小事，你有权利难过。有人是没想到，有人是管不住嘴，听听{他|对方}怎么答，就知道是哪一种。",
      "That's no small thing, and you have every right to be hurt. Some people didn't think, and some can't keep anything. You'll hear which from the answer.",
    ],
    watch: [
      "别拿{他|对方}的事传回去。往后要紧的话，先只跟守得住的人说。",
      "don't pay it back in kind. And for a while, tell important things only to somebody who has kept one before.",
    ],
    yes: {
      when: "today",
      text: [
        "有人来问，你就一句：“这事我现在不想谈。”不用解释。",
        "have one sentence for those who ask: “I'd rather not talk about it.” You owe no more.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先跟一个信得过的人待一会儿，哭一场也行，明天再去说。",
        "spend this evening with somebody safe, and have that talk tomorrow.",
      ],
    },
  },
  {
    name: "leaving-faith",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /(不想|不再)(去|信)(教会|教堂|教|佛|礼拜).{0,10}|(离开|退出)(教会|教堂)/,
      /\b(leav(e|ing)|quit(ting)?|stop(ping)? going to|don'?t want to go to|done with|not believe in)\b.{0,8}\b(my |the |our )?(church|temple|mosque|synagogue|religion|faith|congregation|mass)\b(?! (shoes|clothes|bag|early))/,
    ],
    how: [
      "不用一次定下来。先歇一个月，看看你想念哪一样。",
      "It needn't be settled at once. Stay away for a month, and notice what you miss.",
    ],
    means: [
      "想念的可能是那些人、那些歌，也可能什么都没有。信什么，是你自己的事。",
      "It may be the people, the songs, or nothing at all. What you believe is your own.",
    ],
    watch: [
      "有人拿断绝来往、拿害怕来留你，那不对，跟外面信得过的人说说。还住在家里的，先找个心平气和的日子讲，别挑出门前。",
      "nobody should keep you by fear or by cutting you off. If you live with your parents, choose a calm weekday, and not the minute before you leave.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我还是我，也还是爱你们。这阵子我想一个人想想。”",
        "“I'm still me, and I love you. I need some time to think about this on my own.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把那儿的朋友留住：约一个人，在别处喝杯茶。",
        "keep the friends: meet one of them for coffee somewhere else.",
      ],
    },
  },
  {
    name: "ask-parents-for-money",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(跟|找|问|向)(爸妈|父母|爸|妈|家里).{0,6}(要|借|开口).{0,6}(钱|首付|学费|生活费)/,
      /\bask(ing)? (my|our) (parents|mom|mum|dad|mother|father|folks|in-laws|grandparents)\b.{0,10}\b(for|to lend|to pay|to help)\b.{0,16}\b(money|down payment|rent|loan|cash|tuition|pay|help me out)\b/,
    ],
    how: [
      "可以开口，说清要多少、算借还是算给。",
      "You can ask. Say how much, and whether it's a loan or a gift.",
    ],
    means: [
      "难的不是给钱，是后来各记各的账。一张纸写清楚，过年还能坐一张桌子。",
      "What causes trouble isn't the money. It's that each remembers it differently. One sheet of paper saves a lot of dinners.",
    ],
    watch: [
      "别动他们养老看病的钱。有兄弟姐妹的，让他们也知道。",
      "don't take what they need for old age. If you have brothers or sisters, let them know as well.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想买房，还差这么多。你们要是方便，我想借，每月还一点。不方便也完全没事。”",
        "“We're short by this much. If it's easy for you, I'd like to borrow it and pay it back monthly. If it isn't, that's truly fine.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先算一算，少买一点、晚买一年，是不是就不用借了。",
        "work out first whether a smaller place, or another year of saving, would do without it.",
      ],
    },
  },
  {
    name: "ill-at-work",
    matter: "work",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(告诉|跟|让).{0,6}(同事|单位|公司|老板|领导).{0,10}(我)?(生病|得了|病情|癌|抑郁|确诊|怀不上)/,
      /\btell\b.{0,10}\b(my )?(coworkers?|colleagues|boss|manager|work|team|employer)\b.{0,16}\b(i have|i'?m|about my)\b.{0,16}\b(cancer|ill|sick|illness|diagnos\w*|depress\w*|ms|epilepsy|diabetes|surgery|condition|adhd|anxiety)\b/,
    ],
    how: [
      "你定。先只告诉一个人：管你排班的那位。",
      "That's up to you. Begin with one person, the one who plans your hours.",
    ],
    means: [
      "同事知道了能替你顶一顶，也可能天天问。你可以说多少算多少。",
      "If coworkers know, they can step in for you. They may also ask every day. You may say as much or as little as you like.",
    ],
    watch: [
      "先问人事：病假怎么算，能不能少上几天。请他们替你保密。",
      "ask first about sick leave and shorter days, and that it's kept private. In many places you can't be fired for an illness.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我在治病，有几个月要常跑医院。工作照做，别的我不太想聊，谢谢你们。”",
        "“I'm being treated for something, and I'll be out now and then. I'd rather not talk about it here. Thank you for understanding.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "还不想说，就只说“有几次看医生的约”。",
        "if you'd rather not yet, “I have some appointments” is enough.",
      ],
    },
  },
  {
    name: "ex-at-kids-party",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(前妻|前夫|前任|孩子(他|她)?(亲)?(爸|妈)).{0,14}(参加|来|去).{0,8}(孩子|儿子|女儿|娃)?.{0,4}(生日|毕业|婚礼|家长会)/,
      /\b(ex|ex-wife|ex-husband|(his|her|their) (real |biological )?(mom|dad|mother|father))\b.{0,24}\b(come|comes|coming|invite|there|attend)\b.{0,16}\b(kid'?s?|son'?s|daughter'?s|child'?s|kids') (birthday|party|graduation|wedding|recital)\b/,
    ],
    how: [
      "要是孩子想，就让来，说好几点到几点。",
      "If the child would like it, yes, with a time to come and a time to go.",
    ],
    means: [
      "这一天是孩子的。看见大人能客客气气站在一间屋里，比礼物记得久。",
      "It's the child's day. Grown-ups being polite in one room is remembered longer than any present.",
    ],
    watch: [
      "有过打骂、或者法院有规定，就不行，另挑一天单独过。",
      "not if there's been violence, or a court has said otherwise. Then there's a second cake on another day.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“两点到四点，蛋糕三点切。你带气球，行吗？”",
        "“It's from two to four, with cake at three. Would you bring the balloons?”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“今年我们在家小过。周末你们再单独过一个，他会很高兴有两个蛋糕。”",
        "“We're keeping it small this year. Have your own party on the weekend. Two cakes are never a problem.”",
      ],
    },
  },
  {
    name: "big-idea-of-partner",
    matter: "love",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老公|老婆|他|她|对象).{0,4}(非要|突然想|一心想|想)(把.{0,6}卖了|辞职去|搬去|开房车|回老家|出国)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she) wants (us )?to\b.{0,6}\b(sell (everything|the house|our house)|live in (a|an) (rv|van|boat|cabin)|quit (his|her) job|move (abroad|to the country|off the grid)|buy (a|an) (farm|boat|rv|van|bar|restaurant))\b/,
    ],
    how: ["别说行，也别说不行。先租来过两个星期。", "Say neither yes nor no. Rent it for two weeks first."],
    means: [
      "想法大，底下的愿望常常很小：少开会，多看天，跟你多待一会儿。问出来，也许不用卖房子。",
      "Under a big idea there's often a small wish: fewer meetings, more sky, more time with you. Ask for that one. It may not take selling anything.",
    ],
    watch: [
      "退不回来的先别做：房子、工作、养老的钱。",
      "leave what can't be undone for later: the house, the job, the retirement money.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“要是真去了，哪一天是你最盼的？从早上讲给我听。”",
        "“If we did it, what would the best day look like? Tell me from the morning on.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "各写三样：那样过最喜欢的，最怕的，舍不得的。放在一起看。",
        "each of you writes down what you'd love, what you'd fear and what you'd miss. Put the lists side by side.",
      ],
    },
  },
  {
    name: "both-on-one-day",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(两个|两场)(婚礼|聚会|约|饭局).{0,10}(同一天|撞|冲突)|(撞|冲突)了.{0,8}(婚礼|聚会)/,
      /\b(two|both) (weddings|parties|events|invitations|things)\b.{0,20}\b(same|one) (day|night|weekend|time)\b|\bpromised\b.{0,40}\b(but|and) (i )?(got|was|am) invited\b.*|\bdouble[- ]?booked\b/,
    ],
    how: [
      "去更难补上的那一场，另一边今天就打电话。",
      "Go to the one you could never make up for, and call the others today.",
    ],
    means: [
      "先答应了谁、谁会在门口找你，心里多半有数。说得早，人家只会可惜，不会怪你。",
      "Whose face would you look for first? You probably know. Told early, people are sorry and not angry.",
    ],
    watch: ["别两边赶，两边都只吃到半顿。也别编病。", "don't race between the two, and don't invent a cold."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我糊涂了，两家是同一天。我去不成，心里真过意不去。下个月请你们来我家吃饭，把照片都带上。”",
        "“I mixed up the dates, and I'm so sorry. I can't be there. Come to dinner next month, and bring the pictures.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "近得走得开，就跟两边说明：一场看仪式，一场吃晚饭。",
        "if they're close together, ask both: the ceremony of one, and dinner at the other.",
      ],
    },
  },
  {
    name: "fear-after-illness",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老公|老婆|爸|妈|他|她|老伴).{0,10}(心梗|心脏病|中风|手术|癌)(以?后|了|好了).{0,16}(不敢|害怕|怕)/,
      /\b(husband|wife|dad|mom|father|mother|partner|he|she)\b.{0,8}\b(had|survived|recovered from)\b.{0,6}\b(a |an )?(heart attack|stroke|surgery|operation|cancer|bypass)\b.{0,24}\b(afraid|scared|won'?t|refuses|doesn'?t dare|anxious)\b/,
    ],
    how: [
      "一起去问医生：“哪些事可以放心做？”请医生写下来。",
      "Go to the doctor together and ask, “What's safe to do?” Have it written down.",
    ],
    means: [
      "身体好得快，胆子好得慢，这很常见。有了医生的单子，每天多走几步，心里就稳了。",
      "The body often heals faster than the courage. With a list from the doctor and a few more steps each day, it comes back.",
    ],
    watch: [
      "再有胸口闷、喘不上气、半边没力气，马上叫救护车。整天发愁、睡不着，也告诉医生，能治。",
      "chest pain, no breath or a weak arm means an ambulance at once. If it's all worry and no sleep, tell the doctor, too. That can be treated.",
    ],
    yes: {
      when: "week",
      text: [
        "问问有没有心脏康复班，有人看着练，胆子长得最快。",
        "ask about a rehab class. Exercising with a nurse nearby is the quickest way to trust one's heart again.",
      ],
    },
    no: {
      when: "today",
      text: [
        "陪着走到路口再回来，明天多走一棵树。",
        "walk to the corner and back together. Tomorrow, one tree farther.",
      ],
    },
  },
  {
    name: "they-broke-mine",
    matter: "home",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /^(?!.*我把[^,。]{1,6}借).*((邻居|别人|人家|同学|亲戚)(家)?(的)?(孩子|小孩|娃|狗)?.{0,4}(弄坏|打碎|砸(坏|碎)|刮(了|花)|踢坏|咬坏)(了)?我|借了?我的?.{1,6}(弄脏|弄坏|弄丢|刮花|摔)|(同学|朋友|邻居|客人|亲戚|同事).{0,8}(把|将)(我家|家里|我)?的?(电视|手机|电脑|窗|玻璃|花瓶|车|杯子?|沙发|玩具|平板).{0,3}(砸|弄坏|打碎|摔|刮|踢坏|弄丢))/,
      /\b(neighbor'?s?|friend'?s?|guest'?s?|their|his|her|somebody|someone|roommate'?s?|cousin'?s?) ?(kids?|son|daughter|dog|child)?\b.{0,8}\b(lost|broke|cracked|smashed|scratched|dented|ruined|damaged|spilled \w+ on)\b.{0,8}\b(my|our)\b/,
    ],
    how: [
      "这两天就去说，带上照片和修理的价钱。",
      "Go over in the next few days, with a picture and the price of the repair.",
    ],
    means: [
      "也许大人根本不知道。孩子闯了祸，多半是不敢说。",
      "The parents may not even know. Children who break something are mostly too scared to say so.",
    ],
    watch: [
      "别先发到群里，也别冲孩子吼。你的保险可能也赔，问一句。",
      "not in the group chat, and no shouting at the child. Your insurance may cover it, so ask.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“昨天球飞进来，玻璃碎了，幸好没人受伤。修要这么多，你看怎么处理合适？”",
        "“A ball came through our window. Nobody got hurt, luckily. The repair is this much. How would you like to settle it?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "钱不多、又想图个和气，就说声“没事，下回当心”，然后真的放下。",
        "if it's little and you'd rather have peace, say, “Never mind, just be careful,” and then really let it go.",
      ],
    },
  },
  {
    name: "white-lie",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /(骗|撒谎|说谎|推说|谎称|说我(忙|有事|病|不舒服)).{0,20}(内疚|不安|过意不去|难受|怎么办|后悔)/,
      /\b(told|lied to|said to)\b.{0,20}\b(i was|i'm|that i was) (busy|sick|working|out of town|ill|tired|not home)\b|\bmade up an excuse\b/,
    ],
    how: [
      "想歇一晚不算坏事。别再补第二个谎，这几天约一次真的。",
      "Wanting an evening to yourself is no crime. Don't add to the story, and make a real date this week.",
    ],
    means: [
      "心里过意不去，是因为你在意{他|对方}。下回直说“今天想在家待着”，多半没人怪你。",
      "It bothers you because you care. Next time say, “I need a night at home.” Hardly anybody minds.",
    ],
    watch: [
      "有人等着你帮忙、花了钱，就说实话，道个歉。",
      "if somebody was counting on you or had paid for it, tell the truth and say sorry.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“昨天没见成，我想你了。星期六我带点吃的过来？”",
        "“Sorry I missed you. How about Saturday? I'll bring lunch.”",
      ],
    },
    no: {
      when: "today",
      text: ["放下它。哪天聊起来，笑着认了就是。", "let it go. If it ever comes up, own up with a smile."],
    },
  },
  {
    name: "snapped-at-stranger",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /(冲|对|跟|吼|骂)(了)?.{0,4}(收银员|服务员|店员|快递|外卖员|司机|客服|陌生人).{0,16}(后悔|内疚|过意不去|吼|发火|凶|怎么办)/,
      /\b(yelled at|snapped at|was (rude|mean) to|shouted at|cursed at|lost it with)\b.{0,8}\b(a|an|the|some|my)\b ?(\w+ )?(cashier|waiter|waitress|server|clerk|driver|barista|nurse|receptionist|stranger|lady|man|woman|guy|kid)\b/,
    ],
    how: [
      "回去一趟，或者打个电话：“那天我态度不好，对不起。”",
      "Go back, or call: “I was rude the other day, and I'm sorry.”",
    ],
    means: [
      "十秒钟的事，对方可能记一整年，是好的那种记。你难受，说明你平常不是这样的人。",
      "It takes ten seconds, and it may make somebody's week. That it bothers you shows you're not usually like that.",
    ],
    watch: [
      "别解释那天多倒霉，说完就走，也别非要人家原谅。",
      "don't explain what a day you had, and don't wait to be forgiven.",
    ],
    yes: {
      when: "today",
      text: [
        "想想发火之前是哪一样攒着的：饿了，没睡，还是别人惹的。先照顾那一样。",
        "think of what had piled up before it: hunger, no sleep, or somebody else. Look after that first.",
      ],
    },
    no: {
      when: "today",
      text: [
        "找不到那个人了，就对下一个站柜台的人特别好一回。",
        "if you can't find them again, be especially kind to the next person behind a counter.",
      ],
    },
  },
  {
    name: "cant-afford-it",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(随份子|旅行|婚礼|聚餐|活动|出去玩).{0,12}(太贵|没钱|花不起|去不起|负担不起).{0,16}(说|拒绝|怎么办|开口)?|(太贵|花不起|去不起|负担不起).{0,12}(怎么说|怎么拒绝|婚礼|旅行)/,
      /\bcan'?t afford\b.{0,10}\b(her|his|their|the|my|to (go|come|join|be in))\b.{0,20}\b(wedding|trip|party|shower|dinner|vacation|weekend|gift|go|come|join|bachelor\w*)?\b/,
    ],
    how: [
      "早点说，一句就够：“这次我花不起，可我真想替你高兴一场。”",
      "Say it early, in one sentence: “I can't afford it this time, and I'd love to celebrate with you.”",
    ],
    means: [
      "说没钱不丢人，编出来的理由才让人多心。",
      "There's no shame in it. It's the made-up excuse that makes people wonder.",
    ],
    watch: [
      "别刷信用卡去，还账的时候你会怨{他|对方}。",
      "don't put it on a card. You'd resent {him|them} with every payment.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“旅行我去不了，婚礼那天我一定在。之前单独请你吃碗面，好不好？”",
        "“I can't do the trip, and I'll be there on the day. Can I take you out for pancakes before it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "问问能不能只参加一半：少住一晚，自己开车去，跟人拼一间。",
        "ask whether you could do half of it: one night less, your own car, a shared room.",
      ],
    },
  },
  {
    name: "drunk-at-work",
    matter: "work",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(同事|司机|下属|工友).{0,8}(喝(了)?酒|喝醉|酒气).{0,10}(上班|来|开车)?.{0,16}(告诉|举报|说|领导|老板|怎么办)?/,
      /\b(coworker|colleague|boss|nurse|driver|teacher)\b.{0,16}\b(drunk|high|drinking at work|smells? (of|like) (alcohol|booze)|drinks on the job)\b/,
    ],
    how: [
      "有人开车、管机器或者照顾病人，现在就说。别的情况，先私下跟他说一次。",
      "If anybody drives, runs machines or looks after people, say so at once. Otherwise, speak to them first, in private.",
    ],
    means: [
      "这不是告状。喝到班上来的人，多半已经管不住了，越早有人拉一把越好。",
      "That isn't telling on somebody. Whoever drinks at work has mostly lost hold of it, and needs somebody to notice.",
    ],
    watch: [
      "只说看见的：几点，什么样。别说“他是酒鬼”。也别替他顶班、替他圆。",
      "say what you saw and when, and don't call anybody a drunk. Don't cover for them either.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我今天闻到酒味，我很担心你。你去看医生，我陪你。再有一次，我得跟主管说。”",
        "“I smelled alcohol today, and I'm worried about you. I'll go with you to get help. If it happens again, I have to tell somebody.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不敢当面说，就去人事，请他们别提你的名字。",
        "if you can't do it in person, go to HR, and ask them to leave out your name.",
      ],
    },
  },
  {
    name: "keeps-not-paying",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(朋友|同事|室友|闺蜜).{0,8}(总|老|每次|从来).{0,6}(忘带钱包|不(付钱|买单|带钱|还)|让我(付|买单|请))|(每次|总是|老是)(都)?(是)?我(付钱|买单|请客)/,
      /\b(forgets? (her|his|their) (wallet|purse|card)|never (pays(?! (me|it|him|her) back)|has cash|offers to pay)|i always (pay|end up paying)|(friend|buddy|roommate|he|she|they)\b.{0,50}\bdo i keep paying)\b/,
    ],
    how: [
      "下回进门前先说：“今天各付各的，好吗？”",
      "Next time, say it before you sit down: “Separate checks today, okay?”",
    ],
    means: [
      "说在前头就只是个安排，等账单来了再说，就成了脸色。",
      "Said beforehand, it's a plan. Said when the check comes, it's a reproach.",
    ],
    watch: [
      "要是{他|对方}这阵子真没钱，就约不花钱的，别让人难堪。",
      "if money's really short on the other side, meet for a walk instead, and spare everybody the moment.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“上回我来的，这回归你，我要加个甜点。”",
        "“I got the last one, so this one's yours. I'm having dessert.”",
      ],
    },
    no: {
      when: "today",
      text: ["你就是乐意请，那就当请，别再记账。", "if you're happy to treat, treat, and stop counting."],
    },
  },
  {
    name: "ring-back",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(要回|退还|还给|拿回).{0,6}(戒指|彩礼|礼物|钻戒)|(戒指|彩礼|礼物).{0,10}(要回|该还|退|拿回来)/,
      /\b(ask for|get|want|give|giving|keep)\b.{0,6}\b(my|the|his|her)? ?(engagement )?ring back\b|\b(keep|return|give back) (the|his|her|my) (engagement )?ring\b/,
    ],
    how: [
      "订婚戒指可以要回，生日礼物就算了。",
      "An engagement ring, yes, you can ask. A birthday present is a present.",
    ],
    means: [
      "很多地方，婚没结成，订婚戒指就该还给买的人。问一次，写下来，别约在老地方。",
      "In many places an engagement ring goes back to the giver when there's no wedding. Ask once, in writing, and not over dinner.",
    ],
    watch: [
      "值很多钱又不肯还，先问律师。别自己上门去拿。",
      "if it's worth a lot and you get a no, ask a lawyer. Don't go and take it.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“戒指是我外婆的，我想拿回来。放在你朋友那儿，或者寄给我，都行，邮费我出。”",
        "“I'd like the ring back, please. You can leave it with a friend or mail it. I'll pay for that.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "想想你要的是戒指，还是再见一面。是后一样，就先别写。",
        "ask yourself whether it's the ring you want, or a reason to meet. If it's that, don't write yet.",
      ],
    },
  },
  {
    name: "hoarding",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(爸|妈|爷爷|奶奶|外婆|外公|婆婆|公公).{0,10}(什么都(不|舍不得)扔|囤|堆满|捡破烂|捡垃圾|舍不得扔)/,
      /\b(hoard\w*|won'?t throw (anything|things) (away|out)|throw things (away|out)|house is (packed|full of (stuff|junk)|a mess)|pack rat)\b/,
    ],
    how: [
      "别背着{他|老人}扔。先一起清出一条走道，从门口到床。",
      "Don't throw things out in secret. Clear one path together, from the door to the bed.",
    ],
    means: [
      "你看见的是杂物，{他|老人}看见的是还用得着、还记得的。讲安全，比讲干净说得通。",
      "You see clutter. They see what may still be useful, or who gave it to them. “So you won't trip” works better than “it's a mess.”",
    ],
    watch: [
      "灶边堆着纸、门打不开、有老鼠，就不能等，请社区或者医生帮忙。囤得停不下来，是能治的病。",
      "paper by the stove, blocked doors or mice can't wait: ask the doctor or the city for help. When somebody truly can't stop, it's an illness, and it can be treated.",
    ],
    yes: {
      when: "week",
      text: [
        "一次一个抽屉，让{他|老人}坐着定：留、送、扔。到半个钟头就停，喝茶。",
        "one drawer at a time, and they decide: keep, give, throw. Stop after half an hour, and have tea.",
      ],
    },
    no: {
      when: "week",
      text: [
        "从送人开始：“那口锅小敏正缺。”给得出去的，比扔得掉的多。",
        "begin with giving: “Anna needs a pot like that.” People give away what they'd never throw out.",
      ],
    },
  },
  {
    name: "home-alone-now",
    matter: "family",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老伴|老公|老婆|他|她).{0,10}(住院|进了?养老院|走了|不在家).{0,16}(一个人住|一个人在家).{0,8}(怕|害怕|不敢|不习惯)|一个人住.{0,6}(怕|害怕|不敢)/,
      /\b(scared|afraid|nervous|frightened|don'?t like|hate) (of |about |to )?(be(ing)?|liv(e|ing)|sleep(ing)?|stay(ing)?) (at )?(home )?alone\b/,
    ],
    how: [
      "让一个人每天早上等你的消息：一个“早”字就够。",
      "Have somebody who expects a word from you every morning. “Up!” is enough.",
    ],
    means: [
      "头几个星期，屋子夜里响得特别大。有人会发现你没起来，心就落了一半。",
      "In the first weeks a house is loud at night. Half of the fear goes once you know that somebody would notice.",
    ],
    watch: [
      "真有人敲门、电话里要钱，别开，别说自己一个人，打给邻居或者警察。",
      "don't open to strangers, and never say that you're alone. Call a neighbor or the police.",
    ],
    yes: {
      when: "today",
      text: [
        "门锁好，走廊留一盏灯，手机放枕头边，邻居的号码存在第一个。",
        "lock up, leave a light on in the hall, and keep the phone by your pillow with a neighbor's number first.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请一个朋友来住两晚，或者问问按一下就有人接的那种报警按钮。",
        "ask a friend to stay for two nights, or get one of those buttons that call for help.",
      ],
    },
  },
  {
    name: "silent-couple",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(跟|和)?(老公|老婆|他|她|对象).{0,8}(几天|好几天|一个星期|半个月|很久)(都)?(没|不)(说话|讲话)|(冷战).{0,10}(几天|多久|怎么办|完了)/,
      /\b(haven'?t (talked|spoken)|not (talking|speaking)|silent treatment|barely (talk|speak))\b.{0,24}\b(days|week|weeks|months|anymore|each other|home)\b|\bis my marriage over\b/,
    ],
    how: [
      "一场冷战说明不了结束。今天先说一句跟吵架没关系的话。",
      "A few silent days don't mean it's over. Say something today that has nothing to do with the fight.",
    ],
    means: [
      "两个人多半都在等对方先动。先动的那个不是输了，是让屋里又有了声音。",
      "You're probably both waiting for the other one. Whoever speaks first hasn't lost. There's a sound in the house again, that's all.",
    ],
    watch: [
      "拿不说话来罚你，一回比一回久，或者让你害怕，那就不是冷战了，找个信得过的人说。",
      "if silence is used to punish you, longer each time, or you're afraid, that's something else. Talk to somebody you trust.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我煮了面，也有你的。吵的那件事，我们明天再说。”",
        "“I made pasta, and there's some for you. Let's talk about the other thing tomorrow.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "自己说不下去，就找个人坐在中间：婚姻咨询师，一次就知道有没有用。",
        "if you can't do it alone, see a couples counselor. After one hour you'll know whether it helps.",
      ],
    },
  },
  {
    name: "visit-length",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(婆婆|公公|爸妈|岳母|岳父|亲戚|小姑|大姑|姐|妹|哥|弟|朋友|同学).{0,8}(要来|想来|来我家)(住|玩|待)?.{0,6}([一二两三四五六七八九十几\d]+个?(星期|周|月)|很久|一阵)/,
      /\b(wants? to|is going to|are going to|plans? to|plan on|invited (himself|herself|themselves) to) (come |stay|spend|visit|live)\b.{0,16}\b(for )?(a|one|two|three|four|five|six|several|\d+|the whole|all) (weeks?|months?|summer)\b/,
    ],
    how: [
      "别说不行，说个数：“住一个星期，我们很高兴。”",
      "Don't say no. Say a number: “A week would be lovely.”",
    ],
    means: [
      "客人多半不知道你们家能撑几天。说了哪天来、哪天走，两边都轻松。",
      "Most guests don't know how many days your household can stand. With a first and a last day, everybody relaxes.",
    ],
    watch: [
      "谁家的亲戚谁去说。也别等人到了再改口。",
      "whoever's family it is does the talking, and before the tickets are booked.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“七月十号到十七号我们有空，客房收拾好了等你们。后面要上班，就顾不上了。”",
        "“We'd love to have you from the 10th to the 17th. After that we're working and wouldn't be good company.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一定要住久，就分两段：一半住你家，一半住别的亲戚或者附近的旅馆。",
        "if it has to be longer, split it: half of it with you, and half with somebody else or in a rental nearby.",
      ],
    },
  },
  {
    name: "friends-dying",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老朋友|朋友|老同学|同龄人|老伙计)(们)?.{0,8}(一个个|都|接连|陆续)(走|没(?!有)|去世|死)/,
      /\b(my )?(friends|generation|classmates|everyone i know)\b.{0,10}\b(are|is|keep|have|has)\b.{0,8}\b(all )?(dying|died|dead|gone|passing)\b/,
    ],
    how: [
      "今天给还在的那一个打电话，不用等有事。",
      "Call one who's still here today. You don't need a reason.",
    ],
    means: [
      "少了一个，就少了一个记得你年轻时什么样的人。这份孤单是真的，不是你想不开。",
      "With each of them goes somebody who knew you young. That's a real loneliness, and nothing's wrong with you.",
    ],
    watch: [
      "吃不下、睡不着，或者想跟着走，今天就告诉家里人，去看医生。",
      "if you can't eat or sleep, or you think of following them, tell your family today, and see a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个有年轻人的地方，每星期去一次：读书会、教堂、社区厨房。讲讲他们的故事。",
        "go once a week where there are younger people, too: a choir, a garden, a kitchen. Tell them about your friends.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把他们的名字写下来，每人一句好笑的事。",
        "write down their names, with something funny about each.",
      ],
    },
  },
  {
    name: "pet-topic",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|他|她|爸|妈|同事).{0,6}(一直|总|老|天天|不停).{0,4}(讲|说|聊|谈)(政治|时事|股票|前任|工作|养生)|(话太多|说个没完|讲个不停)/,
      /\b(won'?t|can'?t|doesn'?t|never) (stop|quit|shut up)\b.{0,4}\b(talking|complaining|going on|ranting|lecturing)?\b.{0,4}\babout\b/,
    ],
    how: [
      "给它一个钟点：“早饭说十分钟，后面聊别的。”",
      "Give it a time: “Ten minutes at breakfast, and then something else.”",
    ],
    means: [
      "说不停的人，多半是觉得没人听进去。好好听完一次，常常就短了。",
      "People who can't stop mostly feel that nobody has heard them. Listen properly once, and it often gets shorter.",
    ],
    watch: [
      "别跟着吵，也别一边刷手机一边嗯。要是忽然整天激动、不睡觉，陪着去看医生。",
      "don't argue along, and don't nod at your phone. If somebody is suddenly agitated all day and hardly sleeps, see a doctor together.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我听见了，这事让你心里不踏实。现在换我说：我今天碰见谁了，你猜。”",
        "“I can hear that it worries you. My turn now. Guess who I ran into today.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "帮{他|对方}找个有人爱听的地方：老朋友，一个小组，一封写给报社的信。",
        "help {him|them} find somebody who likes that topic: an old friend, a club, a letter to the paper.",
      ],
    },
  },
  {
    name: "grown-child-money",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(儿子|女儿|孩子|儿女).{0,10}(老|总|一直|又|经常|不停)?(要钱|借钱|伸手|啃老).{0,16}(给|断|拒绝|怎么办|管)?/,
      /\b(son|daughter|kids?|children|stepson|stepdaughter|grandson)\b.{0,30}\b(keeps? (asking|begging|calling)( me| us)? for money|always (needs|wants|asks for) money|asks for money|borrows? money)\b|\bcut off my (son|daughter|kids?)\b/,
    ],
    how: [
      "断的是钱，不是人：“钱我不给了，饭桌上永远有你的位子。”",
      "End the money, and not the bond: “No more cash. There's always a chair for you at dinner.”",
    ],
    means: [
      "每次都兜着，{他|对方}就学不会算账，你也睡不好。说定了，头两个月最难。",
      "As long as you pay, there's nothing to learn, and you lie awake. The first two months of a clear no are the hardest.",
    ],
    watch: [
      "先问钱去哪儿了。是赌、是药、是被人逼债，那就不是给不给的事，一起去找人帮忙。",
      "ask where it goes. If it's gambling, drugs, or somebody who threatens, get help together.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个月我替你付一次房租，直接给房东。下个月起，你自己来，我陪你理一遍账。”",
        "“I'll pay your rent once, straight to the landlord. From next month it's yours. I'll go through your bills with you.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "还想帮，就定一个数、一个最后的日子，两边都写下来。",
        "if you'd still like to help, fix a sum and a last date, and write both down.",
      ],
    },
  },
  {
    name: "wedding-taken-over",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(婆婆|妈|岳母|爸妈|公婆).{0,10}(什么都|全都?|非要)(管|安排|做主|插手|定).{0,8}(婚礼|婚宴)?|(婚礼|婚宴).{0,10}(婆婆|妈|岳母|公婆).{0,8}(管|安排|做主|插手|说了算)/,
      /\b(mom|mother|mother-in-law|parents|in-laws|sister|dad)\b.{0,16}\b(plan(ning)?|taking over|control\w*|deciding|running|paying for)\b.{0,12}\b(the |my |our |whole |everything)+ ?\b(wedding|reception|party)?/,
    ],
    how: [
      "给她一块全归她管的：蛋糕、座位，或者花。",
      "Give her one thing that's all hers, such as the cake, the flowers or the seating.",
    ],
    means: [
      "插手的人多半是怕自己没份。有了自己的一摊，别的就松手了。",
      "People who take over are mostly afraid of being left out. With a job of their own, they let go of the rest.",
    ],
    watch: [
      "谁的妈谁去说。拿了她的钱，就先问清她想换到什么。",
      "whoever's mother it is does the talking. And if she's paying, ask first what she expects for it.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“花我们全交给您，谁也没您挑得好。衣服和名单，我们俩自己来。”",
        "“We'd love you to do the flowers. Nobody has your eye. The dress and the guest list, we'll do ourselves.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把你们俩非要不可的三样写下来，别的都可以让。",
        "write down the three things that matter most to the two of you, and give way on the others.",
      ],
    },
  },
  {
    name: "needed-again",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /(退休|不上班|不工作)(了|以后|后).{0,12}(没用|没价值|废人|多余|空|失落)/,
      /\b(useless|worthless|no purpose|not needed|bored|lost|empty|invisible)\b.{0,16}\b(since|now that|after)\b.{0,8}\b(i )?(retire\w*|stopped working|retirement|quit working|left work)\b/,
    ],
    how: [
      "找一个每星期有人等你的地方，从一个上午开始。",
      "Find one place where people expect you each week. A single morning is enough to begin with.",
    ],
    means: [
      "几十年来都有人等你上班，忽然没了，谁都会空。有用不是上班才有的。",
      "For decades somebody expected you at eight. When that stops, anybody feels empty. Being of use didn't end with the job.",
    ],
    watch: [
      "连着几个星期什么都不想做，去看医生。老想着自己多余，今天就告诉一个人。",
      "if nothing matters for weeks, see a doctor. And if you think that others would be better off without you, tell somebody today.",
    ],
    yes: {
      when: "week",
      text: [
        "写下三样你会、年轻人不会的事。去学校、图书馆或者修东西的铺子问一句：“用得上吗？”",
        "write down three things you can do and younger people can't. Ask at a school, a library or a repair café whether they could use one.",
      ],
    },
    no: {
      when: "today",
      text: [
        "今天就帮一个人一件小事：修一盏灯，教一道菜。",
        "do one small thing for somebody today: mend a lamp, teach a recipe.",
      ],
    },
  },
  {
    name: "teased",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(老|总|每次|又)?(拿|笑|说|嘲).{0,4}我.{0,6}(胖|瘦|矮|长相|单身|口音|工作).{0,6}(开玩笑|取笑|说事|笑)?|(开玩笑|取笑).{0,8}(说我|我的?)(胖|体重|身材|长相)/,
      /\b(jokes?|comments?|teases?|teasing|makes? fun of|picks? on|laughs? at)\b.{0,10}\b(about )?(me\b|my (weight|looks|accent|job|hair|age|size|body|height|clothes))/,
    ],
    how: [
      "当场说一句，不笑：“这个我不觉得好笑。”然后换话题。",
      "Say it once, on the spot, without a smile: “That one isn't funny to me.” Then change the subject.",
    ],
    means: [
      "你陪着笑，{他|对方}就当你也觉得好玩。不笑的那一下，多半就够了。",
      "As long as you laugh along, it looks as if you enjoyed it. One moment without a laugh is mostly enough.",
    ],
    watch: [
      "别拿{他|对方}的短处还回去。说了还来，你可以起身就走，不用等甜点。",
      "don't pay it back in kind. If it goes on, you may get up and leave, even before dessert.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“体重的玩笑到今天为止。我是来看你们的，不是来称重的。”",
        "“No more jokes about my weight, please. I came to see you, and not to be weighed.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先跟一个会站在你这边的人说好，下回他来接这句话。",
        "agree with somebody who's on your side that they'll say it next time.",
      ],
    },
  },
  {
    name: "ask-for-help",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么|不好意思|不敢|怕).{0,8}(求助|开口求|请人帮忙|麻烦(别)?人|开口要帮)/,
      /\b(ask|asking) for help\b.{0,30}\b(burden|bother|guilty|weak|without|hate|hard|embarrass\w*)\b|\b(burden|bother)\b.{0,20}\b(to|on) (my|people|others|them|everyone)\b/,
    ],
    how: [
      "只求一件小事，说清多久：“星期六能陪我半个钟头吗？”",
      "Ask for one small thing with an end to it: “Could you come for half an hour on Saturday?”",
    ],
    means: [
      "说得清楚的忙，人家好答应，也好说不。想想上回有人求你，你多半是高兴的。",
      "It's easy to say yes to, and easy to say no. Remember the last time somebody asked you. You were probably glad.",
    ],
    watch: [
      "别先道歉三遍。事情大了，就分给三个人。要是老觉得自己是累赘、不在了更好，今天就告诉一个人。",
      "leave out the three apologies. If it's a big thing, share it among three people. And if you often think that others would be better off without you, tell somebody today.",
    ],
    yes: {
      when: "today",
      text: [
        "列三件事，每件后面写一个人的名字。先发最容易的那条。",
        "write down three things, and a name after each. Send the easiest one now.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先帮别人一个小忙，再开口就顺了。",
        "do somebody a small favor first. Asking comes easier afterward.",
      ],
    },
  },
  {
    name: "give-away-now",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(首饰|镯子|戒指|东西|手表).{0,10}(现在|生前|提前)(给|分|送).{0,10}(还是|遗嘱|以后)?|(现在给|写进遗嘱)/,
      /\b(give|pass on|hand down)\b.{0,20}\b(jewelry|ring|watch|china|silver|things|heirlooms?)\b.{0,16}\b(now|while i'?m alive|away)\b/,
    ],
    how: [
      "你不再戴的，现在就给，把来历一起讲。",
      "What you no longer wear, give now, and tell the story that goes with it.",
    ],
    means: [
      "亲手戴上去的那一下，遗嘱里写不出来。还看得见她戴着出门。",
      "No will can do what your own hands can. And you get to see it worn.",
    ],
    watch: [
      "你还喜欢的就留着。给了谁、为什么，写下来让大家都知道。很值钱的，先问一句税。",
      "keep what you still love. Write down who got what, and why, so that nobody has to guess. With very valuable pieces, ask about taxes.",
    ],
    yes: {
      when: "week",
      text: [
        "请她们来喝茶，都摆在桌上，每人先挑一样。",
        "invite them for tea, lay everything on the table, and let each choose one.",
      ],
    },
    no: {
      when: "week",
      text: [
        "贴一张小条在盒子里：给谁，从哪儿来的，那天你穿的什么。",
        "put a note in each box: whom it's for, where it came from, and what you were wearing that day.",
      ],
    },
  },
  {
    name: "never-good-enough",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(妈|爸|爸妈|父母|婆婆).{0,8}(什么都|从来不?|总是?|老)(不满意|看不上|否定|打击|不认可|挑剔|说我不行)/,
      /\b(mother|mom|mum|father|dad|parents?)\b.{0,10}\b(disapproves?|never (satisfied|happy with|proud)|criticizes? everything|nothing is (ever )?good enough)\b|\bnever good enough for (my|her|him)\b/,
    ],
    how: [
      "别再拿去给{他|对方}打分了。好消息先告诉会替你高兴的人。",
      "Stop handing your life in to be graded. Take good news first to somebody who's glad for you.",
    ],
    means: [
      "有的人一辈子没被夸过，也就不会夸。那是{他|对方}的难处，不是你的成绩单。",
      "Some people never heard a kind word and never learned to say one. That's their trouble, and not your report card.",
    ],
    watch: [
      "别在{他|对方}面前替自己辩，越辩，越像在等批准。骂得你好几天起不来，就少见几回。",
      "don't defend yourself. It sounds as if you were asking for permission. If it knocks you down for days, see each other less.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我听见了。这件事我已经定了。您的茶要不要添？”",
        "“I hear you. It's settled, though. More tea?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下三件你自己满意的事，谁的意见都不算。",
        "write down three things that you're pleased with yourself, whatever anybody says.",
      ],
    },
  },
  {
    name: "lie-for-somebody",
    matter: "friends",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(让|叫|求)我.{0,6}(撒谎|骗|圆谎|打掩护|作伪证|说在我(这|家))/,
      /\b(asked|wants|begged|expects) me to (lie|cover for|say (she|he) was with me|be (her|his) alibi)\b/,
    ],
    how: [
      "不替人撒谎。可以说：“问到我，我就说你自己跟他讲。”",
      "Don't lie for anybody. You can say, “If I'm asked, I'll tell him to talk to you.”",
    ],
    means: [
      "谎一拆开，三个人里最难做的是你。不说谎，也不等于去告状。",
      "When it comes out, you're the one in the middle. Not lying doesn't mean that you have to tell.",
    ],
    watch: [
      "要是她是怕挨打才瞒，那就帮她：留宿，陪她找人，别留下消息。",
      "if she's hiding something because she's afraid of being hurt, help her: a bed, a phone, somebody to go with.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你是我朋友，所以我不想替你骗人。出什么事了？”",
        "“You're my friend, and that's why I won't lie for you. What's going on?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "已经答应了，就今天收回来：“我想过了，我做不到。”",
        "if you've already said yes, take it back today: “I've thought about it, and I can't.”",
      ],
    },
  },
  {
    name: "child-handles-money",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(让|交给|给)(儿子|女儿|孩子).{0,6}(管|保管|打理|拿着).{0,6}(钱|存折|银行卡|账户|工资卡|退休金)/,
      /\b(son|daughter|kids?|child|nephew|niece|grandson|granddaughter)\b.{0,12}\b(handle|manage|take over|have access to|be on|run|control)\b.{0,10}\b(my|our)\b.{0,10}\b(money|bank|accounts?|finances|bills|checkbook)\b/,
    ],
    how: ["让他帮着看，签字还是你来。", "Accept the help, and keep the signature yourself."],
    means: [
      "帮着交电费、盯着骗子，是好事。全交出去，你就得伸手要自己的钱。",
      "Paying bills and watching for scams is a real help. Hand over everything, and you'll have to ask for your own money.",
    ],
    watch: [
      "别把名字直接加到账户上：那就成了两个人的钱。有别的孩子，让他们也看得到。催你快签的，更要慢。",
      "don't just add a name to the account: then the money belongs to both of you. Let your other children see the statements, too. If anybody hurries you, wait.",
    ],
    yes: {
      when: "week",
      text: [
        "去银行问“只能查看”的权限，或者每月有限额的。再请律师写一份万一你病了才用的委托书。",
        "ask the bank for access that only lets somebody look, or has a limit. And have a lawyer draw up a power of attorney for when you're ill.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先让水电煤气自动扣，大半的事就不用谁管了。",
        "have the regular bills paid automatically. That takes care of most of it.",
      ],
    },
  },
  {
    name: "forgot-their-day",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(忘了|忘记)(给)?.{0,8}(生日|纪念日).{0,16}(现在|补|晚不晚|打电话|还)/,
      /\bforgot\b.{0,20}\b(birthday|anniversary)\b.{0,50}\b(call|text|now|late|wait|do|make up)\b/,
    ],
    how: ["现在就打：“我忘了，对不起。生日快乐。”", "Call now: “I forgot, and I'm sorry. Happy birthday!”"],
    means: [
      "晚一天是糊涂，晚一个星期像是不在意。听见你的声音，多半就好了。",
      "A day late is human. A week late looks like something else. Hearing your voice mends most of it.",
    ],
    watch: ["别编理由，也别等买好礼物再说。", "no excuses, and don't wait until you have a present."],
    yes: {
      when: "week",
      text: ["补一顿饭，{他|对方}来点菜。", "make up for it with a meal, and let {him|them} choose."],
    },
    no: {
      when: "today",
      text: ["把明年的日子存进手机，提前三天响。", "put next year's date into your phone, three days early."],
    },
  },
  {
    name: "lonely-parent",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(妈|爸|奶奶|爷爷|外婆|外公|婆婆|老人).{0,10}(孤单|寂寞|孤独|冷清|没人说话)/,
      /\b(mom|mum|mother|dad|father|grandma|grandpa|grandmother|grandfather|aunt|uncle|neighbor)\b.{0,24}\b(lonely|loneliness|alone all day|isolated|has nobody)\b/,
    ],
    how: [
      "定一个固定的钟点打电话，十分钟，天天都在那个点。",
      "Call at a fixed time, ten minutes, every day. Then there's something to look forward to.",
    ],
    means: [
      "一个月去一次大的，不如天天有一小段。再请{他|老人}替你做件事，有人要用得着，就不那么孤单。",
      "A little each day does more than a big visit each month. And ask for something: a recipe, advice, a seam to mend. Being needed helps most.",
    ],
    watch: [
      "忽然不爱出门、不吃饭、听不清，先带去看医生：有时候是耳朵，有时候是抑郁。",
      "if there's suddenly no appetite, or no wish to go out, see a doctor. It may be the hearing, or a depression.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个走得到的地方，有人一起吃饭打牌的，头两回你陪着去。",
        "find a place nearby with lunch or cards, and go along the first two times.",
      ],
    },
    no: {
      when: "today",
      text: [
        "发一张你正在做的事的照片，不用写什么。",
        "send a picture of whatever you're doing. It needs no words.",
      ],
    },
  },
  {
    name: "mom-and-wife",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(我妈|我爸妈|老妈).{0,4}(和|跟|看).{0,4}(老婆|媳妇|女朋友|老公|男朋友).{0,8}(不和|合不来|处不来|吵|不对付|不顺眼)|(老婆|媳妇|老公).{0,4}(和|跟).{0,3}我妈.{0,8}(不和|合不来|处不来|吵|不对付)/,
      /\bmy (mom|mum|mother|dad|parents|family) and my (wife|husband|girlfriend|boyfriend|partner|fianc[eé]e?)\b.{0,16}\b(don'?t|do not|can'?t|never|always|hate|fight)\b|\bmy (wife|husband|girlfriend|boyfriend|partner)\b.{0,8}\b(hates|can'?t stand|fights with) my (mom|mum|mother|dad|parents|family)\b/,
    ],
    how: [
      "别传话，也别当裁判。你自己妈那边，你去说。",
      "Carry no messages, and don't be the judge. With your own mother, you do the talking.",
    ],
    means: [
      "她们争的常常是你：谁说了算，谁更要紧。你先把“这是我们俩定的”说出口，一大半就没得争了。",
      "What they fight over is often you. Say “we decided this together,” and much of it ends there.",
    ],
    watch: [
      "别在一个面前说另一个不好。有人骂人、动手、翻东西，就别再硬凑到一起。",
      "never run one down in front of the other. And where there's insulting or snooping, stop bringing them together.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“妈，这事是我们俩商量好的。您要是不高兴，冲我来。”",
        "“Mom, we decided that together. If you're upset, be upset with me.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "让她们少见、见短一点：外面吃顿饭，一个半钟头，各回各家。",
        "let them meet less, and for shorter: lunch somewhere, ninety minutes, and everybody goes home.",
      ],
    },
  },
  {
    name: "distrust-sitter",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(不放心|不信任|信不过).{0,6}(保姆|阿姨|月嫂|托班|老师)/,
      /\b(don'?t|do not|can'?t) trust\b.{0,6}\b(my|our|the) (babysitter|sitter|nanny|daycare)\b/,
    ],
    how: [
      "先别让她单独带，明天提早一个钟头回家看看。",
      "Don't leave them alone together for now, and come home an hour early one day.",
    ],
    means: [
      "说不清哪儿不对，也可以停。你要交出去的是孩子，用不着证据。",
      "You may stop even if you can't say why. It's your child, and you need no proof.",
    ],
    watch: [
      "孩子见了她就躲、身上有伤、忽然怕黑，今天就停，去看医生。",
      "if your child hides from her, has bruises, or is suddenly afraid, end it today and see a doctor.",
    ],
    yes: {
      when: "today",
      text: [
        "问孩子：“今天最好玩的是哪样？有没有哪样你不喜欢？”听完，别追。",
        "ask your child what was fun today, and what wasn't. Listen, and don't press.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给她从前带过的那家打个电话，问一句：“您还会再请她吗？”",
        "call the last family she worked for, and ask, “Would you hire her again?”",
      ],
    },
  },
];
