/*
 * Builds the list of built-in avatars from compact tables. Occupations come from `jobGroups`,
 * zodiac animals and constellations from the lore lists, and cute animals from a text of their
 * own; all become the same `PresetAvatar` shape and are joined in `presetAvatarCatalogue`.
 * Everything is computed once, when the module loads. Ids end up in stored avatars, so renaming a
 * slug or key leaves accounts with a value that no longer finds its picture.
 */
import { chineseZodiac } from "#/lore/animals";
import { branches } from "#/lore/ganzhi";
import { westernSigns } from "#/lore/signs";

export type AvatarCategory = "occupation" | "cute_animal" | "zodiac" | "constellation";

export interface PresetAvatar {
  /** Follows "preset:" in a stored avatar. */
  id: string;
  category: AvatarCategory;
  /**
   * In Chinese, whatever the language of the app; `presetName` gives the one to show.
   */
  name: string;
  /** Occupations only. */
  group?: string;
  gender?: "male" | "female";
  /** Stands for the avatar where only text can be shown. */
  emoji: string;
  /** On the gradient, while there is no picture. */
  cnChar: string;
  bgGrad: [from: string, to: string];
  /**
   * Without a leading slash, so as an image source it is resolved against the page's base address.
   */
  imgPath: string;
}

const assets = "static/images/assets";

/**
 * `jobs` holds pairs of slug and Chinese name, parted by one space, with commas between the pairs.
 * The slug goes into both id and file name, and `as const` keeps names and keys as literal types
 * for `JobGroup` and the label keys.
 */
const jobGroups = [
  {
    name: "医疗健康",
    key: "login.avatarGroupMedical",
    emoji: "🩺",
    bgGrad: ["#A8C8CE", "#4A6E78"],
    jobs: `doctor 医生, nurse 护士, dentist 牙医, veterinarian 兽医, pharmacist 药剂师, psychologist 心理咨询师,
      midwife 助产士, physical_therapist 理疗师, tcm_doctor 中医, surgeon 外科医生`,
  },
  {
    name: "公共安全",
    key: "login.avatarGroupPublicSafety",
    emoji: "🛡️",
    bgGrad: ["#8FA3B8", "#3A4A5E"],
    jobs: `police_officer 警察, firefighter 消防员, soldier 军人, judge 法官, lawyer 律师, detective 侦探,
      paramedic 急救人员, security_guard 保安`,
  },
  {
    name: "工业技术",
    key: "login.avatarGroupIndustry",
    emoji: "🛠️",
    bgGrad: ["#B0A08C", "#5A4A3A"],
    jobs: `construction_worker 建筑工人, carpenter 木匠, electrician 电工, plumber 水管工, mechanic 汽车修理工,
      miner 矿工, welder 焊接工, engineer 工程师, programmer 程序员, scientist 科学家, pilot 飞行员,
      astronaut 宇航员`,
  },
  {
    name: "服务业",
    key: "login.avatarGroupService",
    emoji: "🍽️",
    bgGrad: ["#D8C0A8", "#8A6A4A"],
    jobs: `chef 厨师, waiter 餐厅服务员, barista 咖啡师, baker 面包师, bartender 调酒师, hairdresser 理发师,
      tailor 裁缝, delivery_person 快递员, postman 邮递员, cleaner 保洁员, cashier 收银员, flight_attendant 空乘,
      hotel_receptionist 酒店前台, tour_guide 导游`,
  },
  {
    name: "农业",
    key: "login.avatarGroupAgriculture",
    emoji: "🌾",
    bgGrad: ["#A8B888", "#4A5A30"],
    jobs: "farmer 农民, fisherman 渔民, shepherd 牧民, gardener 园丁, tea_farmer 茶农",
  },
  {
    name: "艺术文化",
    key: "login.avatarGroupArts",
    emoji: "🎨",
    bgGrad: ["#C0A8C8", "#6A4A78"],
    jobs: `painter_artist 画家, musician 音乐家, singer 歌手, dancer 舞蹈家, actor 演员, photographer 摄影师,
      writer 作家, film_director 导演`,
  },
  {
    name: "教育",
    key: "login.avatarGroupEducation",
    emoji: "📚",
    bgGrad: ["#B8B0C8", "#5A5070"],
    jobs: "teacher 老师, professor 教授, librarian 图书管理员, kindergarten_teacher 幼儿园老师",
  },
  {
    name: "商业金融",
    key: "login.avatarGroupBusiness",
    emoji: "💼",
    bgGrad: ["#C8B88A", "#6A5A2A"],
    jobs: `businessman 企业家, accountant 会计, banker 银行职员, journalist 记者, translator 翻译, diplomat 外交官,
      civil_servant 公务员`,
  },
  {
    name: "体育",
    key: "login.avatarGroupSports",
    emoji: "🏅",
    bgGrad: ["#C89C8A", "#7A4A3A"],
    jobs: "athlete 运动员, coach 教练",
  },
] as const;

/**
 * Derived from the table, so a new group there extends this type, the list and the label keys
 * together.
 */
export type JobGroup = (typeof jobGroups)[number]["name"];
export const occupationGroups: JobGroup[] = jobGroups.map(({ name }) => name);
/**
 * `Object.fromEntries` widens its keys to string; the cast brings the literal types back, which
 * holds because each group supplies its own entry.
 */
export const occupationGroupKeys = Object.fromEntries(
  jobGroups.map(({ name, key }) => [name, key]),
) as Record<JobGroup, (typeof jobGroups)[number]["key"]>;

/**
 * Splits at commas with any white space behind them, line breaks included, then at each space:
 * "nurse 护士" becomes ["nurse", "护士"]. A name with a space in it would fall apart. Only the animal
 * rows have the third part, the emoji; for jobs it is undefined despite the type.
 */
const rows = (text: string) => text.split(/,\s*/).map((row) => row.split(" ") as [string, string, string]);
/**
 * Spreading goes by code point, so a character outside the basic plane stays whole: "老虎" gives
 * "老", and an empty name gives "".
 */
const firstOf = (name: string) => [...name][0] ?? "";
/** Two gradients in turn, so that neighbors differ. */
const inTurn = (index: number, odd: [string, string], even: [string, string]) => (index % 2 ? even : odd);

/** Every job twice, first the man, then the woman. */
const occupationAvatars: PresetAvatar[] = jobGroups.flatMap(({ name: group, emoji, bgGrad, jobs }) =>
  rows(jobs).flatMap(([slug, name]) =>
    (["male", "female"] as const).map((gender) => ({
      id: `${slug}_${gender}`,
      category: "occupation" as const,
      name,
      group,
      gender,
      emoji,
      cnChar: firstOf(name),
      bgGrad: [...bgGrad] as [string, string],
      imgPath: `${assets}/occupations/${slug}_${gender}.png`,
    })),
  ),
);

/**
 * Animals and `branches` are matched by index alone, so both lists must run in the same order. The
 * ids have no prefix: a stored "preset:rat" means the zodiac animal, and the pinyin aliases in the
 * lookup point to these ids too.
 */
const zodiacThemeAvatars: PresetAvatar[] = chineseZodiac.map(({ key, cn, symbol }, index) => {
  const id = key.toLowerCase();
  return {
    id,
    category: "zodiac",
    name: cn,
    emoji: symbol,
    cnChar: branches[index] ?? cn,
    bgGrad: inTurn(index, ["#E8D9BC", "#B89A6A"], ["#DCE6E6", "#8FA8A8"]),
    imgPath: `${assets}/theme-avatars/zodiac/zodiac_animal_${id}.png`,
  };
});

/**
 * Names lose their "座", so 白羊座 would become 白羊. The symbol serves both as emoji and as the
 * character on the gradient.
 */
const constellationThemeAvatars: PresetAvatar[] = westernSigns.map(({ key, cn, symbol }, index) => {
  const id = key.toLowerCase();
  return {
    id,
    category: "constellation",
    name: cn.replace("座", ""),
    emoji: symbol,
    cnChar: symbol,
    bgGrad: inTurn(index, ["#D8CBE8", "#8A7AA8"], ["#CBE0E8", "#7A9AA8"]),
    imgPath: `${assets}/theme-avatars/western/western_${id}.png`,
  };
});

/**
 * Three parts to a row: slug, Chinese name and emoji, parted by single spaces. The slug also names
 * the picture file.
 */
const animals = `tiger 老虎 🐯, lion 狮子 🦁, bull 公牛 🐂, cat 猫 🐱, dog 狗 🐶, wolf 狼 🐺, panda 熊猫 🐼, bear 熊 🐻,
  fox 狐狸 🦊, deer 鹿 🦌, rabbit 兔子 🐰, elephant 大象 🐘, monkey 猴子 🐵, eagle 鹰 🦅, owl 猫头鹰 🦉, swan 天鹅 🦢,
  horse 马 🐴, pig 猪 🐷, chicken 鸡 🐔, frog 青蛙 🐸, turtle 乌龟 🐢, snake 蛇 🐍, goldfish 金鱼 🐠, butterfly 蝴蝶 🦋,
  bee 蜜蜂 🐝, penguin 企鹅 🐧, koala 考拉 🐨, giraffe 长颈鹿 🦒, zebra 斑马 🦓, hippo 河马 🦛, crocodile 鳄鱼 🐊,
  camel 骆驼 🐫, squirrel 松鼠 🐿️, hedgehog 刺猬 🦔, dove 鸽子 🕊️, peacock 孔雀 🦚, flamingo 火烈鸟 🦩, dolphin 海豚 🐬,
  shark 鲨鱼 🦈, whale 鲸鱼 🐳`;

/**
 * The `theme_animal_` prefix keeps these apart from the zodiac: "rabbit", "tiger" and "snake"
 * occur in both, and without it the lookup's Map would hold just one of the two.
 */
const cuteAnimalThemeAvatars: PresetAvatar[] = rows(animals).map(([animal, name, emoji], index) => ({
  id: `theme_animal_${animal}`,
  category: "cute_animal",
  name,
  emoji,
  cnChar: firstOf(name),
  bgGrad: inTurn(index, ["#D9E8D2", "#89A87A"], ["#EADFCB", "#B09A72"]),
  imgPath: `${assets}/theme-avatars/animal/animal_${animal}.png`,
}));

/**
 * Lookups filter this list and keep its order, so each job's pair stays together. Ids must be
 * unique, as a later duplicate would replace the earlier one in the lookup by id.
 */
export const presetAvatarCatalogue = [
  ...occupationAvatars,
  ...zodiacThemeAvatars,
  ...constellationThemeAvatars,
  ...cuteAnimalThemeAvatars,
];

/**
 * In the order of the tabs, which is not that of the catalogue. Each `key` has to equal an
 * `AvatarCategory`, or its tab would list nothing.
 */
export const avatarCategoryTabs = [
  { key: "occupation", i18nKey: "login.avatarCatOccupation" },
  { key: "cute_animal", i18nKey: "login.avatarCatCuteAnimal" },
  { key: "zodiac", i18nKey: "login.avatarTabZodiac" },
  { key: "constellation", i18nKey: "login.avatarTabConstellation" },
] as const;
