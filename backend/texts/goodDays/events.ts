import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

export type DayEvent = {
  key: string;
  label: Pair;
  /** What the almanac calls it; a day that lists any of them will do. */
  doings: readonly Doing[];
  /** How people write of it. Earlier events win where several are meant. */
  words: RegExp;
  /** What helps on any day. */
  advice: Pair;
};

export const dayEvents: readonly DayEvent[] = [
  {
    key: "burial",
    label: ["安葬", "Burial"],
    doings: ["安葬"],
    words:
      /安葬|下葬|葬|入土|骨灰|(?<!扫)墓|送别|出殡|\b(burial|bury|burying|funeral|ashes|grave|tomb|cremation)\b/,
    advice: [
      "送别的日子，先照顾好活着的人：能来的人来得及，比哪一天都要紧。",
      "Look after the living first. That everyone can be there matters more than any date.",
    ],
  },
  {
    key: "medical",
    label: ["看病体检", "Medical visit"],
    doings: ["求医"],
    words:
      /看病|体检|手术|求医|就诊|看医生|牙|治疗|复查|住院|疫苗|剖腹|分娩|生孩子|生宝宝|绝育|\b(doctor|medical|surgery|operation|checkup|check-up|dentist|hospital|treatment|vaccin\w*|childbirth|give birth|c-section)\b/,
    advice: [
      "身体的事以医生的安排为准；急的、疼的，今天就去，不必等日子。",
      "Your doctor's schedule comes first. If it is urgent or hurts, go today and wait for no date.",
    ],
  },
  {
    key: "engagement",
    label: ["订婚", "Engagement"],
    doings: ["订盟"],
    words: /订婚|定亲|订亲|提亲|求婚|下聘|彩礼|见家长|\b(engage\w*|propos\w*|betroth\w*)\b/,
    advice: [
      "两家坐下来之前，你们俩先把想法对一遍。",
      "Before the families sit down together, agree between the two of you.",
    ],
  },
  {
    key: "wedding",
    label: ["结婚", "Wedding"],
    doings: ["嫁娶"],
    words: /结婚|婚礼|领证|嫁|娶|(?<!离)婚|喜酒|登记|\b(wedding|marry|married|marriage|bride|groom)\b/,
    advice: [
      "先问场地和最想请的三个人，再定下日子。",
      "Ask the venue, and the three people you most want there, before you fix the day.",
    ],
  },
  {
    key: "renovation",
    label: ["装修", "Renovation"],
    doings: ["修造"],
    words:
      /装修|修房|翻新|改造|开工|施工|动工|动土|上梁|盖房|修理|\b(renovat\w*|remodel\w*|repairs?|construction|build|decorat\w*)\b/,
    advice: [
      "开工前给邻居打声招呼，把水电位置拍下来。",
      "Tell the neighbors before you begin, and take pictures of where pipes and wires run.",
    ],
  },
  {
    key: "moving",
    label: ["搬家", "Moving house"],
    doings: ["移徙", "入宅"],
    words:
      /搬家|搬到|搬去|搬迁|搬|乔迁|入住|入宅|新家|新房|\b(mov(e|ing)|housewarming|new (home|house|flat|apartment))\b/,
    advice: [
      "第一晚要用的东西单独装一箱，最后上车，最先打开。",
      "Pack one box for the first night. Load it last and open it first.",
    ],
  },
  {
    key: "opening",
    label: ["开业", "Opening a business"],
    doings: ["开市"],
    words:
      /开业|开张|开市|创业|剪彩|上线|发布|新店|开[^，。]{0,8}(店|馆|铺|公司|工作室)|\b(open(ing)?|launch\w*|startup|start a (business|company|shop)|release)\b/,
    advice: [
      "先请熟人试一天，正式开门时就不慌了。",
      "Let friends try it out for a day first, and the real opening will be calm.",
    ],
  },
  {
    key: "signing",
    label: ["签约", "Signing a contract"],
    doings: ["立券", "交易"],
    words:
      /签约|签合同|合同|签字|签|买房|卖房|租房|买车|提车|成交|交易|过户|\b(sign(ing)?|contract|deal|agreement|lease|buy|buying|sell|selling|purchase)\b/,
    advice: [
      "日子再好，条款也要自己读一遍，不懂的当场问。",
      "However good the day, read the terms yourself and ask about what you don't understand.",
    ],
  },
  {
    key: "travel",
    label: ["出行", "Travel"],
    doings: ["出行"],
    words:
      /出行|旅行|旅游|出差|出国|出发|远行|自驾|回家|回老家|\b(travel\w*|trip|journey|flight|fly|vacation|holiday|road trip)\b/,
    advice: [
      "证件和充电器前一晚放在门口，早半小时出门。",
      "Put papers and charger by the door the night before, and leave half an hour early.",
    ],
  },
  {
    key: "job",
    label: ["求职入职", "New job"],
    doings: ["上任", "求职"],
    words:
      /工作|入职|上任|求职|面试|跳槽|上班|报到|辞职|应聘|\b(job|interview|resign|quit|first day at work|appl(y|ying) for)\b/,
    advice: [
      "把想说的三句话写下来，出门前念一遍。",
      "Write down the three things you want to say, and read them once before you leave.",
    ],
  },
  {
    key: "study",
    label: ["入学", "Starting studies"],
    doings: ["入学"],
    words:
      /入学|开学|上学|报名|拜师|考试|学习|学车|驾照|读书|培训|幼儿园|\b(school|study|studies|studying|enroll\w*|course|exam|class|lessons?|learn\w*)\b/,
    advice: ["头一周只求坐得住，不求学得快。", "For the first week, aim to sit down to it, not to be fast."],
  },
  {
    key: "haircut",
    label: ["理发", "Haircut"],
    doings: ["沐浴"],
    words: /理发|剪发|剪头|头发|刘海|烫发|染发|美容|沐浴|胎发|\b(hair\w*|barber|salon|spa)\b/,
    advice: ["带一张照片给理发师看，比说十句都清楚。", "Bring a picture. It says more than ten sentences."],
  },
  {
    key: "bed",
    label: ["安床", "Placing a bed"],
    doings: ["安床"],
    words: /安床|换床|买床|婴儿床|床|\b(bed|crib|cot)\b/,
    advice: [
      "床头靠实墙，躺下试试光从哪边来。",
      "Set the headboard against a solid wall, and lie down once to see where the light falls.",
    ],
  },
  {
    key: "planting",
    label: ["栽种", "Planting"],
    doings: ["栽种"],
    words: /栽|种树|种花|种菜|播种|植树|\b(plant\w*|garden\w*|sow\w*|tree)\b/,
    advice: ["种下后先浇透一次，再让它自己缓两天。", "Water it well once, then leave it alone for two days."],
  },
  {
    key: "pet",
    label: ["接宠物回家", "Bringing a pet home"],
    doings: ["纳畜"],
    words:
      /(接|买|领)[^，。]{0,5}(宠物|猫|狗)|养(宠物|猫|狗|鸟)|纳畜|\b(adopt\w*|kitten|puppy|(get|new|bring home) (a )?(pet|cat|dog))\b/,
    advice: [
      "头三天留一个安静角落，让它自己走出来。",
      "Give it a quiet corner for three days, and let it come out by itself.",
    ],
  },
  {
    key: "prayer",
    label: ["祭祀祈福", "Prayers"],
    doings: ["祭祀", "祈福"],
    words:
      /祭|祈福|拜神|拜佛|烧香|上香|还愿|扫墓|上坟|寺|庙|\b(pray\w*|temple|ancestors?|offering|worship|church)\b/,
    advice: ["心意到了就好，香烛一份便够。", "What you mean is what counts. One stick of incense will do."],
  },
  {
    key: "friends",
    label: ["会友聚餐", "Seeing friends"],
    doings: ["会友"],
    words:
      /聚会|聚餐|会友|请客|约会|相亲|表白|见面|家长|父母|生日|周岁|满月|百日宴|年会|派对|朋友(?!圈)|\b(party|meet\w*|(first|blind) date|date (night|with)|dinner|friends?|parents|reunion|birthday)\b/,
    advice: ["人数少一点，话就能说深一点。", "Invite fewer people, and the talk will go deeper."],
  },
  {
    key: "cleaning",
    label: ["大扫除", "House cleaning"],
    doings: ["扫舍"],
    words: /扫除|打扫|清洁|收拾|断舍离|整理|\b(clean\w*|declutter\w*|tidy\w*)\b/,
    advice: ["从一个抽屉开始，做完就算赢。", "Begin with one drawer. Once it is done, you have won."],
  },
];

/** What somebody means by their own words, in simplified and lower-case letters. */
export const eventMeant = (text: string) => dayEvents.find(({ words }) => words.test(text));
