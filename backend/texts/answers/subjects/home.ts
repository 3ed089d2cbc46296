/*
 * Holds the advice texts for questions about flats, neighbors, furniture, moving and travel, as
 * plain data with no logic of its own. An entry ties two regular expressions, one for Chinese and
 * one for English, to the wording that belongs to them, and the texts come in pairs in that same
 * order, so swapping a pair would hand a reader the wrong language. An entry's advice runs from
 * the general rule through its reason and a caution to one step for a yes and another for a no.
 * The import is type-only and vanishes at runtime, so loading this list pulls in nothing else.
 */
import type { Subject } from "./subject";

/**
 * Patterns have no i flag and spell English in lower case, so “Should I” matches only once
 * lowercased. Without g, test() keeps no position between calls. A leading ^(?!.*…) rejects a
 * question for a word anywhere in its first line: “should we move” fits "moving", but “should we
 * move to rome” is refused there for “move to” and fits "city". Entries can still overlap: “my
 * neighbor's dog is barking” fits both "neighbor" and "neighbor-line". English text under `when`
 * starts in lower case, while text under `label` is a complete quotation. Keep braces such as
 * {a|the new place} intact in both languages.
 */
export const home: readonly Subject[] = [
  {
    name: "flat",
    matter: "home",
    side: "doing",
    moments: ["apartment-hunt"],
    cues: [
      /租(这|一居|房|个|哪)|能租吗|合租(?!室友|的人)|一楼能住|(住|租).{0,4}(市区|郊区)|找房子|看房|房租.{0,16}(便宜|远|近)|(便宜|远|近).{0,10}房租/,
      /\b(rent|find|looking for|view) (this|the|an?) (apartment|flat|room|place|studio)\b|\bsign the lease\b|\bis this (flat|apartment|room) \w+|\b(city or suburbs|live downtown|house or apartment)\b/,
    ],
    how: [
      "晚上再去看一次，在屋里站五分钟，别说话。",
      "See it a second time, in the evening, and stand still for five minutes.",
    ],
    first: ["先在晚上再去看一次", "first see it once more in the evening"],
    means: [
      "上班路上每天多一个钟头，一年就是十个整天。",
      "One more hour on the road every workday makes ten whole days a year.",
    ],
    watch: [
      "没进过屋、没看过房东的证件，一分钱都别付。",
      "don't pay anything before you've been inside and know who owns it.",
    ],
    yes: {
      when: "first",
      text: [
        "签字以前，把灯和龙头都开一遍，冲一次马桶，坏的拍下来发给房东。",
        "before you sign, try every light, every tap and the toilet, and send the landlord pictures of what doesn't work.",
      ],
    },
    no: {
      when: "week",
      text: [
        "再看两处，一处贵一点，一处远一点。看完就知道这一处到底差在哪儿。",
        "see two more, one that costs more and one that's farther out. Then you'll know what's wrong with this one, if anything is.",
      ],
    },
  },
  {
    name: "neighbor",
    matter: "home",
    side: "people",
    moments: ["loud-neighbors"],
    cues: [
      /^(?!.*(姐妹|舞伴|约我|请我|送给?邻居|投诉|大爷)).*(邻居.{0,20}(吵|狗.{0,3}叫|闹|响|音乐|狗叫|噪|半夜|电钻|麻将|跳|弹|唱)|楼[上下].{0,12}(吵|跑|响|音乐|小孩|跳|拖|噪|弹|装修|漏水|半夜)|震楼器|隔壁.{0,6}(吵|电钻|音乐|唱)|对门)/,
      /\bnext door\b.{0,12}\b(barks?|barking|screams?|loud|party|parties|music)\b(.{0,60}\b(talk|say|call|complain|do)\b)?|\bneighbou?r.{0,60}\b(loud|noise|noisy|music|party|parties|bark\w*|stomp\w*|drill\w*|scream\w*|drums?|bass|piano|tv|awake|quiet|sleep)\b|\b(loud|noisy)\b.{0,20}\bneighbou?r|\bupstairs\b|\bneighbou?r'?s (music|dog|party|tv)\b.*\b(police|say|do|complain)\b/,
    ],
    how: [
      "挑白天、心平气和的时候去敲门，只说一件事。",
      "Knock in the daytime, when nobody's angry, and bring up one thing only.",
    ],
    means: [
      "吵到你的人未必知道。自己的脚步声，谁也听不见。",
      "The people who bother you may not know that they do. Nobody hears their own footsteps.",
    ],
    watch: [
      "对方喝了酒，或者你有点怕，就别自己去，请物业或房东出面。",
      "if they've been drinking, or they scare you, don't go yourself. Have the landlord or the building manager do it.",
    ],
    yes: {
      when: "week",
      text: [
        "别求安静，约一个时间：“十点以后能轻一点吗？”有个时间，人家才好答应。",
        "ask for a time instead of quiet: “Could you keep it down after ten?” People can say yes to that.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "戴上耳塞，把床挪到另一面墙。过几天还吵，再去敲门。",
        "use earplugs, and move your bed to another wall. If it's still bad in a few days, you can knock then.",
      ],
    },
  },
  {
    name: "neighbor-line",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /(邻居|对门|隔壁|楼[上下]).{0,24}(占|堆|停|垃圾|树|墙|味|烟|楼道|鞋柜|晾|滴水|监控|摄像头)|占.{0,6}车位/,
      /\bneighbou?r.{0,60}\b(fence|trees?|branches|park\w*|driveway|trash|garbage|yard|lawn|smell\w*|smoke|smoking|property|leaves|cameras?|cat|dog|poop\w*)\b/,
    ],
    how: [
      "白天过去说，带一张照片，再带一个办法。",
      "Go over in the daytime, with one picture and one suggestion.",
    ],
    means: [
      "你们还要隔着一堵墙住好多年。先当人家不知道，话就好说。",
      "You'll share that wall for years. If you begin as if they hadn't noticed, it stays friendly.",
    ],
    watch: [
      "别自己动手砍、搬、扔，那样理就到对方那边去了。先问清楚那条线到底在哪儿。",
      "don't cut, move or throw away anything yourself, or you'll be the one in the wrong. Find out first where the line really is.",
    ],
    yes: {
      when: "week",
      text: [
        "就说一件，说完给两条路：“这个挡着我了。您看是挪一挪，还是我们一起弄？”",
        "bring up one thing and offer two ways out: “This is in my way. Would you move it, or shall we do it together?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "拍照，写上日期，发给物业或者房东，请他们去说。还不行，就找居委会调解。",
        "take dated pictures, and have the landlord, the building manager or the homeowners' association talk to them. Many towns also have free mediators.",
      ],
    },
  },
  {
    name: "room",
    matter: "home",
    side: "rest",
    howFirst: true,
    cues: [
      /(床|书桌|办公桌|镜子|沙发|鱼缸|家具).{0,8}(朝|对着|放|摆|哪)|(客厅|卧室|房间|屋子).{0,4}(摆|布置)|布置.{0,3}(客厅|卧室|房间|屋)|风水(?!师|不好)/,
      /\b(bed|desk|mirror|couch|sofa)\b[^.?!]{0,12}\b(face|faces|facing|go|put)\b|\bwhere (should i|do i) put (the|my) (bed|desk|mirror|couch|sofa)\b|\bfeng ?shui\b|\b(decorate my|make my) (bed)?room\b/,
    ],
    how: [
      "床头和椅背靠着墙，看得见门，又不正对着门。",
      "Put a wall behind your bed and your chair, with the door in view but not straight ahead.",
    ],
    means: [
      "老规矩里讲究的，说到底是两件事：睡得踏实，坐着不被身后的人吓一跳。",
      "Most of the old rules come down to sleeping soundly and not being startled from behind.",
    ],
    watch: [
      "枕头上方别挂重东西，镜子别放在半夜起来会吓着自己的地方。",
      "hang nothing heavy over your pillow, and keep mirrors where they won't startle you at night.",
    ],
    yes: {
      when: "today",
      text: [
        "挪最轻的那一件，睡三晚再动别的。",
        "move the lightest piece, and sleep on it for three nights before you touch the rest.",
      ],
    },
    no: {
      when: "today",
      text: [
        "家具不动，把床底下清空，换一只光暖一点的灯泡。屋里待着不舒服，先怪这两样。",
        "leave the furniture. Clear out what's under the bed, and put in a warmer light bulb. Blame those two first.",
      ],
    },
  },
  {
    name: "near-children",
    matter: "home",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(女儿|儿子|孩子)(们)?(让|叫|要|劝|接)我.{0,14}(搬|住)(去|到|过去|一起)|(搬|住).{0,4}(到|去|离).{0,4}(儿子|女儿|孩子|孙子|孙女|外孙)(们)?.{0,6}(近|附近|那边|旁边|城市|那儿)|投奔(儿子|女儿|孩子)/,
      /\b(mov(e|ing)|be|live) (closer to|near(er)?( to)?|to be near(er)?( to)?) (the |our |my )?(grand(kids|children|son|daughter)|kids|children|son|daughter)\b|\b(kids|children|son|daughter)\b.*\b(mov(e|ing)|live) (closer|near(er)?|by|next door)( to)? (them|him|her)\b/,
    ],
    how: [
      "先在那边租住三个月，房子别急着卖。",
      "Rent there for three months first, and keep your house until then.",
    ],
    means: [
      "孩子有自己的日子，一星期也就见一两回。剩下那五天，你也得有人说话、有地方去。",
      "They have lives of their own, and you may see them once or twice a week. The other five days need friends and places, too.",
    ],
    watch: [
      "先问孩子一句：“你们会在那儿住多久？”他们也许过两年就搬。",
      "ask them, “How long do you think you'll stay there?” They may move in two years.",
    ],
    yes: {
      when: "week",
      text: [
        "把那边平常的一个星期二写下来：早上去哪儿，跟谁吃饭，看病找谁。写得满，再定。",
        "write out an ordinary Tuesday there: where you'd go, whom you'd eat with, who your doctor would be. If it fills up, go on.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把来往排稳：每个月哪几天去，哪几天他们来，车票先买好。",
        "settle the visits first: which days you go, and which days they come. Buy the tickets now.",
      ],
    },
  },
  {
    name: "city",
    matter: "home",
    side: "doing",
    moments: ["leaving-home"],
    cues: [
      /^(?!.*(腰|材料|签证|下周|周末|国庆|五一|假期|过年)).*((去|回|到|留在?|住|搬到?)(北京|上海|广州|深圳|杭州|成都|南方|北方|大城市|一线|老家|家乡|外地|国外|他的城市).{0,4}(发展|工作|生活|还是|定居|种地|吗|好)|还是(继续)?留在|移民|定居|要不要出国$|回老家)/,
      /\b(should i|should we|thinking of|i want to) (move|moving) (abroad|(back )?to )|\b(move|moving) to .{2,20} or\b|\bor stay in\b|\bstay(ing)? in \w+ or\b|\brelocat\w+\b|\banother (city|country)\b|\b(back|move) (to my )?home ?town\b|\bemigrate\b/,
    ],
    how: [
      "有了工作，也认识了两三个人，再搬过去。",
      "Have work there, and two or three people you know, before you go.",
    ],
    means: [
      "换座城市，房租、天气、路上的时间都会换，心事会跟着走。",
      "A new city changes the rent, the weather and the way to work. Your worries come along.",
    ],
    watch: [
      "头一年最缺的，往往是周末能叫出来吃饭的人。",
      "what people miss most in the first year is someone to call on a Saturday.",
    ],
    yes: {
      when: "first",
      text: [
        "去{a|那边}住两个星期，照常上班、买菜、洗衣服，别当旅游。回来再定日子。",
        "spend two weeks in {a|the new place} as if you lived there. Work, buy groceries, do the laundry. Set the date when you're back.",
      ],
    },
    no: {
      when: "first",
      text: [
        "你最想要那边的什么：海、安静，还是老朋友？说出来，这个月在这边也给自己一点。",
        "name the one thing you want most from over there: the sea, the quiet, an old friend around the corner. Get a little of it this month where you are.",
      ],
    },
    stems: {
      乙: [
        "你是乙木，藤要有东西可攀：到了哪儿，都先认识两三个人。",
        "You're Yi Wood, and a vine needs something to climb: wherever you go, get to know two or three people first.",
      ],
    },
  },
  {
    name: "moving",
    matter: "home",
    side: "doing",
    moments: ["moving-home"],
    cues: [
      /续.{0,3}还是.{0,3}[搬换]|[搬换].{0,3}还是.{0,3}续|搬(家|新家|进|走|到新)|入宅|乔迁|换房子/,
      /^(?!.*\b(assisted living|nursing home|care home|tell|parents|boyfriend|girlfriend|abroad|moving to|move to)\b).*(\bshould (i|we) move\b|\b(we'?re|i'?m) moving\b|\bmoving (day|house|in|next|this)\b|\bpack(ing)? boxes\b)/,
    ],
    how: [
      "第一晚要用的东西单独装一箱，最后上车，最先打开。",
      "Pack one box for the first night. Load it last and open it first.",
    ],
    means: [
      "搬家最累的不是那一天，是后面找不到剪刀的两个星期。",
      "The day itself isn't the worst of it. The two weeks when you can't find the scissors are.",
    ],
    watch: [
      "走的那天，把空屋子和水电表都拍下来，往后说不清的时候用得上。",
      "on the last day, take pictures of the empty rooms and the meters. They settle most arguments.",
    ],
    yes: {
      when: "week",
      text: [
        "把最占地方、两年没碰过的大件送走。少它一件，车上松一大块。",
        "give away the biggest thing you haven't touched in two years. That's one less to carry.",
      ],
    },
    no: {
      when: "first",
      text: [
        "人不搬，搬家具。把床和桌子换个位置住一个月，再看还想不想走。",
        "move the furniture instead. Put the bed and the table somewhere else, live with it for a month, and see whether you still want to leave.",
      ],
    },
  },
  {
    name: "trip",
    matter: "travel",
    side: "rest",
    moments: ["trip-planned"],
    cues: [
      /^(?!.*(安全|回来|方向|方位)).*(旅(行|游)|去.{1,6}(玩|合适吗|好不好)|跟团|自由行|自驾|去(海边|山里|日本|泰国|云南|西藏).{0,3}(还是|吗)|哪里玩|假期去)/,
      /^(?!.*\b(safe|back from|direction|me trip)\b).*(\b(trip|vacation|holiday(?! (party|dinner|card|shift|pay|bonus))|travel(ing)?)\b|\bshould i go to (?!(my|his|her|our|their) |(the (\w+ ){0,2}(vet|doctor|party|reunion|hospital|funeral|gym|dance|wedding|concert|game))|grad|therapy|bed|work|school|college|court|jail|rehab|a )\w+|\b(beach or mountains|japan or korea|lisbon or rome)\b)/,
    ],
    how: [
      "订好那件错过会可惜的，其余的空着。",
      "Book the one thing you'd be sorry to miss, and leave the rest open.",
    ],
    means: [
      "回来以后讲得最多的，是没排进计划的那半天。",
      "The story people bring home is mostly about the afternoon nobody had planned.",
    ],
    watch: [
      "住哪儿、坐哪班车，发给一个在家的人。一个人走，更要发。",
      "send somebody at home the address and your connections, above all if you travel alone.",
    ],
    yes: {
      when: "today",
      text: [
        "把证件翻出来看一眼有效期。出国的话，很多地方要求护照还剩六个月。",
        "get out your papers and look at the dates. If you're going abroad, many countries want your passport to be good for another six months.",
      ],
    },
    no: {
      when: "today",
      text: [
        "查清哪天以前退订不要钱，到那天早上再定。这个周末，去一小时车程的地方住一晚。",
        "look up until when you can cancel for free, and decide that morning. Meanwhile, spend a night somewhere an hour away.",
      ],
    },
  },
  {
    name: "landlord-repair",
    matter: "home",
    side: "doing",
    howFirst: true,

    cues: [
      /房东.{0,24}(不(修|管|理|回)|装死|拖着|没动静|推(给|来)).{0,30}|(自己|我).{0,6}修.{0,12}(房租|房东).{0,4}(扣|出|报销)/,
      /\blandlord\b.{0,40}\b(won't (fix|repair)|ignor\w*|hasn't fixed|not fixing|doing nothing)\b|\b(deduct|take) (it )?(from|out of) (the|my) rent\b/,
    ],
    how: [
      "先发条文字，给房东三天，写明过了就自己修、钱从房租里扣。",
      "Write to the landlord first, with a date by which it has to be fixed.",
    ],
    means: [
      "东西不是你弄坏的，多半该房东修。有了这条文字和发票，扣钱才说得清；一声不吭就少交，理会跑到他那边。",
      "If you didn't break it, it's mostly the landlord's to fix. With that message and the bill you have a case. If you just pay less, you may be the one in the wrong.",
    ],
    watch: [
      "先翻合同怎么写的。堵死的马桶、漏电、没热水，等不了三天，拍了照今天就修。",
      "look at the lease and at the rules where you live before you take anything off the rent. What's dangerous can't wait: take pictures and get it fixed today.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“马桶从星期一堵到现在。请您星期四以前来修，来不了我就请人修，发票给您，从下月房租里扣。”",
        "“The toilet's been blocked since Monday. Please have it fixed by Thursday. If you can't, tell me whom I may call, and who pays.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "打两个电话问价，挑开发票的那家。修前修后各拍一张。",
        "call two repair services, take the one that gives you a bill, and take pictures before and after.",
      ],
    },
  },
];
