/*
 * Holds the long texts about the eight guardian deities and a two-character word for each. It is
 * data alone: nothing is computed, and GuardianKey ties both exports together. The rows also lead
 * from an animal to its key: narrative.test.ts takes the animal's deity from guardianByZodiac,
 * finds the row with the same buddhaZh and reads the key there. The strings are finished text,
 * with none of the {{ }} marks that narrative.ts hands to parseSegments. Chinese and English stand
 * side by side in a row, so a change of content in one calls for the same change in the other.
 */
import type { GuardianKey } from "./deities";

/**
 * No field is optional, so a deity added without one of its texts doesn't compile. The Zh and En
 * fields form pairs that tell much the same, each in its own way rather than word for word. The
 * interface stays inside this module; the test names a row's type as (typeof
 * guardianDeityLore)[number] instead.
 */
interface DeityLore {
  /**
   * The same key opens guardianNarratives and guardianSealWords, so it has to be unique in the
   * list. The compiler refuses a key that GuardianKey doesn't know, but it doesn't notice a key
   * that stands in two rows.
   */
  key: GuardianKey;
  /**
   * Doubles as a lookup value: the test compares it with the buddhaZh in guardianByZodiac by ===.
   * A changed character, or a title such as 菩萨 added on one side only, means that no row is found.
   */
  buddhaZh: string;
  /**
   * The full name with its title, in plain letters without diacritics. The English texts below
   * mostly use the bare name, as “Manjusri” for “Manjusri Bodhisattva”.
   */
  buddhaEn: string;
  symbolismZh: string;
  /**
   * Quotations inside use curly marks, since a straight double quote would end the string. The
   * English also speaks of a deity without “he” or “she”, where the Chinese has 祂.
   */
  symbolismEn: string;
  loreZh: string;
  /**
   * Where the texts come from, what statues look like and, for several deities, which mountain is
   * theirs. Numbers in it are part of the prose and aren't filled in from elsewhere.
   */
  loreEn: string;
  /** For those born in the years it guards. */
  meaningZh: string;
  /**
   * Names its animals in the text itself, in the same opening for each row: “To those born in a
   * year of …”, in Chinese “给属…的你：”. The eight rows cover the twelve animals once each,
   * 1+2+1+2+1+2+2+1. If guardianByZodiac gives an animal to another deity, this text and its
   * Chinese pair have to move with it.
   */
  meaningEn: string;
}

/**
 * An array, not a record: the compiler checks the shape of each row but not that each GuardianKey
 * has one. A search with find takes the first match. The rows follow the zodiac from the Rat on,
 * except at the end, where the Dog and the Pig (amituofo) come before the Rooster (budong).
 */
export const guardianDeityLore: readonly DeityLore[] = [
  {
    key: "qianshouGuanyin",
    buddhaZh: "千手观音",
    buddhaEn: "Thousand-Armed Avalokitesvara",
    symbolismZh:
      "观世音，意思是看见世间的声音：有人喊苦，祂先听见。千手千眼说的是同一件事，手要伸得出去，眼要看得见该往哪里伸。慈悲在这里不是心软，而是看清楚之后的帮忙。",
    symbolismEn:
      "The Chinese name Guanshiyin means “who beholds the sounds of the world”: when somebody cries out, it is heard. A thousand hands and a thousand eyes say one thing. To help, one must reach out, and see where to. Compassion here is no softness but help that has looked first.",
    loreZh:
      "唐代伽梵达摩译出的《千手千眼观世音菩萨大悲心陀罗尼经》流传最广，寺院里常诵的大悲咒就在其中。造像多作四十二臂，除去合掌的两手，其余四十手各护二十五种世界，合成一千。浙江普陀山自唐代以后渐成祂的道场。",
    loreEn:
      "The best-known scripture was translated in the Tang dynasty by Bhagavaddharma; it holds the Great Compassion Dharani still chanted in temples. Statues usually have forty-two arms: two are joined in prayer, and each of the other forty protects twenty-five realms, which makes a thousand. The sacred place is Mount Putuo in Zhejiang.",
    meaningZh: "给属鼠的你：愿你替别人备下的粮，也有一份写着自己的名字。累的时候，有手接住你。",
    meaningEn:
      "To those born in a year of the Rat: may one of the shares you put by for others bear your own name. And when you are tired, may there be a hand to catch you.",
  },
  {
    key: "xukongzhang",
    buddhaZh: "虚空藏菩萨",
    buddhaEn: "Akasagarbha Bodhisattva",
    symbolismZh:
      "虚空藏，是说智慧与福德像天空一样，藏得下万物，又取不完。天空不留云，所以云来云去都自在。祂提醒人的是：记性再好，也要给新东西留地方。",
    symbolismEn:
      "Akasagarbha means “storehouse of space”: wisdom and blessings as wide as the sky, which holds everything and never runs out. The sky keeps no cloud, and so clouds come and go. However good your memory is, leave room for something new.",
    loreZh:
      "后秦佛陀耶舍译有《虚空藏菩萨经》。造像多戴五佛冠，手持宝剑与如意宝珠。古人把黎明前的启明星看作祂的化身，日本僧人空海年轻时曾在室户岬对着晨星修习求取记忆的法门。",
    loreEn:
      "A sutra of that name was translated under the Later Qin by Buddhayasas. Statues wear a crown with five buddhas and hold a sword and a wish-granting jewel. People saw the bodhisattva in the morning star; as a young man, the Japanese monk Kukai practiced before it at Cape Muroto, to gain a perfect memory.",
    meaningZh: "给属牛、属虎的你：愿你低头耕种时有人替你看天，往前冲时有一片天装得下你。",
    meaningEn:
      "To those born in a year of the Ox or the Tiger: may somebody watch the sky for you while you plow, and may there be sky enough when you leap.",
  },
  {
    key: "wenshu",
    buddhaZh: "文殊菩萨",
    buddhaEn: "Manjusri Bodhisattva",
    symbolismZh:
      "文殊师利，译作妙吉祥。祂代表的智慧叫般若，不是知道得多，而是看得透：把绕住自己的那根线找出来，剪断。右手的剑剪的就是它。",
    symbolismEn:
      "Manjusri means “gentle glory.” The wisdom Manjusri stands for is called prajna: not knowing much but seeing through, finding the one thread that ties you and cutting it. That is what the sword in the right hand is for.",
    loreZh:
      "《维摩诘经》里，众弟子都怕与维摩诘论辩，是文殊带头去探病，留下一场著名的问答。造像右手持剑，左手的莲花上托着般若经卷，坐骑是一头青狮。山西五台山是祂的道场。",
    loreEn:
      "In the Vimalakirti Sutra all disciples fear to debate with the sick layman Vimalakirti; Manjusri goes, and their talk became famous. Statues hold a sword in the right hand and a lotus with a book of the perfection of wisdom in the left, and ride a lion. The sacred place is Mount Wutai in Shanxi.",
    meaningZh: "给属兔的你：愿你听得见许多声音，也认得出哪一个是自己的；问题想清楚了，脚步就轻。",
    meaningEn:
      "To those born in a year of the Rabbit: may you hear many voices and know your own among them. When the question is clear, the step is light.",
  },
  {
    key: "puxian",
    buddhaZh: "普贤菩萨",
    buddhaEn: "Samantabhadra Bodhisattva",
    symbolismZh:
      "普贤，是处处都好、件件都做的意思。文殊管看清，普贤管去做，两位常站在释迦牟尼左右。祂的愿望很大，办法却朴素：一步，再一步。",
    symbolismEn:
      "Samantabhadra means “good in every way”. Manjusri sees, Samantabhadra does; the two often stand at the sides of the Buddha. The vows are vast and the method is plain: one step, then another.",
    loreZh:
      "《华严经》末尾的《普贤行愿品》列出十大愿，从礼敬诸佛到普皆回向。坐骑是六牙白象，六牙常解作六种修行。四川峨眉山是祂的道场，万年寺里那尊骑象铜像铸于宋初，至今还在。",
    loreEn:
      "The chapter on Samantabhadra's practice at the end of the Avatamsaka Sutra lists ten great vows. The white elephant has six tusks, often read as six practices. The sacred place is Mount Emei in Sichuan, where a bronze statue on an elephant, cast at the beginning of the Song dynasty, still stands in Wannian Temple.",
    meaningZh: "给属龙、属蛇的你：愿你的心愿够大，今天的那一步够小，小到现在就能迈出去。",
    meaningEn:
      "To those born in a year of the Dragon or the Snake: may your wish be large, and today's step so small that you can take it now.",
  },
  {
    key: "dashi",
    buddhaZh: "大势至菩萨",
    buddhaEn: "Mahasthamaprapta Bodhisattva",
    symbolismZh:
      "大势至，意思是大力量到来。这股力量不是推，而是照：经里说祂以智慧光普照一切。跑得再快，也要有光照着前面的路，力气才不会白费。",
    symbolismEn:
      "Mahasthamaprapta means “arrival of great strength.” It doesn't push; it shines: the light of wisdom falls on everything, says the sutra. However fast one runs, strength is wasted without light on the road.",
    loreZh:
      "《观无量寿经》说祂头冠中有一只宝瓶，盛满光明，举步时十方世界为之震动。祂与观世音分立阿弥陀佛两侧，合称西方三圣。《楞严经》里，祂讲的是专心念佛的方法，像孩子想念母亲。",
    loreEn:
      "The Contemplation Sutra describes a crown with a vase full of light, and worlds that tremble at each step. With Avalokitesvara it stands beside Amitabha; together they are the Three Holy Ones of the West. The teaching in the Surangama Sutra is to think of the Buddha as a child thinks of its mother.",
    meaningZh: "给属马的你：愿你跑起来有风，停下来有光；要去的地方，一直看得见。",
    meaningEn:
      "To those born in a year of the Horse: may there be wind when you run and light when you rest, and may the place you are going stay in sight.",
  },
  {
    key: "dari",
    buddhaZh: "大日如来",
    buddhaEn: "Vairocana Buddha",
    symbolismZh:
      "大日，就是比太阳更大的太阳：太阳照得到白天，照不到夜里和屋里，这道光没有照不到的地方。祂坐在正中，四方诸佛围着祂，说的是人心里也有这样一个中间。",
    symbolismEn:
      "The great sun is larger than the one we know: that one shines by day and outdoors, this light has no place it can't reach. Vairocana sits in the middle with the buddhas of the four directions all around, for a heart has such a middle, too.",
    loreZh:
      "唐代善无畏与一行译出《大日经》，祂是密教的根本佛。金刚界造像结智拳印，一手握住另一手竖起的食指；胎藏界造像则双手叠放膝上。两幅曼荼罗都以祂为中心。",
    loreEn:
      "The Mahavairocana Sutra was translated in the Tang dynasty by Subhakarasimha and Yixing; this buddha is the source of the esoteric schools. In the Diamond Realm one hand clasps the raised finger of the other, in the Womb Realm both lie in the lap. Both mandalas have Vairocana at their center.",
    meaningZh: "给属羊、属猴的你：愿你不必看谁的脸色也觉得暖，点子再多，心里也有一个不动的太阳。",
    meaningEn:
      "To those born in a year of the Goat or the Monkey: may you be warm without anybody's nod, and may your many ideas have one sun that stays.",
  },
  {
    key: "amituofo",
    buddhaZh: "阿弥陀佛",
    buddhaEn: "Amitabha Buddha",
    symbolismZh:
      "阿弥陀，意思是无量：光无量，寿无量，耐心也就无量。人们见面、道别、受惊时都会念一声，它成了汉语里最短的一句安慰。",
    symbolismEn:
      "Amitabha means “boundless light”, and another of the names “boundless life”: there is no end to the patience either. People say the name when they meet, part or take fright; it may be the shortest comfort in the Chinese language.",
    loreZh:
      "《无量寿经》说，祂曾是一位名叫法藏的比丘，立下四十八愿，愿成而有西方极乐世界。鸠摩罗什译的《阿弥陀经》写那里的七宝池与莲花。造像或坐莲台，双手叠放；或站立垂手，作接引的姿势。",
    loreEn:
      "The Sutra of Immeasurable Life tells of a monk named Dharmakara who made forty-eight vows; when they were fulfilled, the Pure Land in the west came to be. Kumarajiva's translation of the Amitabha Sutra describes its ponds and lotuses. Statues sit on a lotus with hands in the lap, or stand with one hand lowered to lead people in.",
    meaningZh: "给属狗、属猪的你：愿守夜的时候有光陪着，走得慢的时候没人催你。岁岁平安。",
    meaningEn:
      "To those born in a year of the Dog or the Pig: may there be light while you keep watch, and nobody to hurry you when you walk slowly. Peace, year after year.",
  },
  {
    key: "budong",
    buddhaZh: "不动明王",
    buddhaEn: "Acala Vidyaraja",
    symbolismZh:
      "不动，说的是心，不是手脚。祂面带怒容，怒的是让人害怕的东西；身后是火，座下是石。火能烧，石不移，合起来就是定力。",
    symbolismEn:
      "Acala means “the immovable one”: the heart, not the hands. The face is angry at whatever frightens people. There is fire behind and rock below. Fire burns, rock stays; together they are firmness.",
    loreZh:
      "《大日经》里已有祂的名字，密教视之为大日如来的忿怒化身，为五大明王之首。右手持剑，左手持索：剑断迷惑，索把走散的人拉回来。唐代传入日本后信仰极盛，许多山中瀑布旁都供着祂。",
    loreEn:
      "The name stands in the Mahavairocana Sutra already. The esoteric schools see in it the wrathful form of Vairocana and the first of the five wisdom kings. The sword cuts delusion, the rope draws back those who have strayed. Brought to Japan in the Tang era, Acala is loved there to this day, and stands beside many a mountain waterfall.",
    meaningZh: "给属鸡的你：愿你说的话有人信，心里的石头不动；该叫的那一声，不早也不晚。",
    meaningEn:
      "To those born in a year of the Rooster: may your word be trusted and the stone within you stay put, and may your call come neither early nor late.",
  },
];

/**
 * As a Record over GuardianKey this one is checked for completeness: a new key without a word
 * doesn't compile. Each word has exactly two characters, and there is no English pair. Seven of
 * the eight also occur in the deity's own Chinese texts above, such as 定力 for budong; 圆满 for dari
 * is the exception.
 */
export const guardianSealWords: Readonly<Record<GuardianKey, string>> = {
  qianshouGuanyin: "慈悲",
  xukongzhang: "智慧",
  wenshu: "般若",
  puxian: "行愿",
  dashi: "光明",
  dari: "圆满",
  amituofo: "无量",
  budong: "定力",
};
