import { branchOf, stemOf } from "./pairs";

/** What the almanac speaks of, by its Chinese name. */
export type Doing =
  | "祭祀"
  | "祈福"
  | "会友"
  | "出行"
  | "上任"
  | "求职"
  | "入学"
  | "开市"
  | "交易"
  | "立券"
  | "订盟"
  | "纳财"
  | "开仓"
  | "嫁娶"
  | "移徙"
  | "入宅"
  | "安床"
  | "修造"
  | "动土"
  | "拆卸"
  | "扫舍"
  | "沐浴"
  | "求医"
  | "栽种"
  | "纳畜"
  | "掘井"
  | "补垣"
  | "安葬"
  | "词讼"
  | "登高"
  | "行船";

const list = (names: string) => names.split(" ") as Doing[];

/** The twelve officers with what each one favors and what it leaves for another day. */
export const officers = (
  [
    ["建", "出行 上任 会友 求职", "动土 开仓 嫁娶"],
    ["除", "扫舍 沐浴 求医 拆卸", "上任 开市 移徙"],
    ["满", "祭祀 祈福 订盟 开市 交易", "栽种 动土 移徙"],
    ["平", "修造 祭祀 会友", "移徙 入宅 嫁娶 开市"],
    ["定", "交易 立券 订盟 纳畜 嫁娶", "词讼 出行 掘井"],
    ["执", "祭祀 祈福 立券 栽种", "开市 移徙 出行"],
    ["破", "拆卸 求医 扫舍", "动土 出行 移徙 开市 嫁娶"],
    ["危", "安床 祭祀 交易", "登高 行船"],
    ["成", "入学 开市 嫁娶 求医 立券 入宅", "词讼"],
    ["收", "纳财 订盟 入学 祭祀", "开市 安床 安葬 出行"],
    ["开", "开市 入学 求职 出行 交易 入宅", "安葬 动土"],
    ["闭", "补垣 安葬 纳财", "出行 开市 嫁娶"],
  ] as const
).map(([name, good, bad]) => ({ name, good: list(good), bad: list(bad) }));

export type Officer = (typeof officers)[number]["name"];

export const breakOfficer = 6;

// The old list also keeps people from medicine (未) and guests (酉). Nobody is told to stay away from either.
const stemTaboos: Partial<Record<number, Doing>> = { 0: "开仓", 1: "栽种", 9: "词讼" };
const branchTaboos: Partial<Record<number, Doing>> = {
  2: "祭祀",
  3: "掘井",
  5: "出行",
  8: "安床",
  11: "嫁娶",
};

export type GoodGod = "月德" | "天德" | "天赦" | "天恩" | "三合" | "六合";
const favors: Partial<Record<GoodGod, Doing[]>> = {
  月德: ["祈福", "嫁娶", "修造"],
  天德: ["祈福", "嫁娶", "修造"],
  天赦: ["祭祀"],
  三合: ["订盟", "会友"],
  六合: ["订盟", "会友"],
};

export function doingsOf(pair: number, officer: number, gods: GoodGod[]) {
  const { good, bad } = officers[officer] as (typeof officers)[number];
  const taboos = [stemTaboos[stemOf(pair)], branchTaboos[branchOf(pair)]].filter(
    (doing) => doing !== undefined,
  );
  const avoid = [...new Set([...bad, ...taboos])];
  const added = officer === breakOfficer ? [] : gods.flatMap((god) => favors[god] ?? []);
  return { good: [...new Set([...good, ...added])].filter((doing) => !avoid.includes(doing)), bad: avoid };
}

/** The gods of the twelve hours; the bright ones favor something, the dark ones leave something. */
export const hourGods = (
  [
    ["青龙", true, "祈福 出行", ""],
    ["明堂", true, "会友 求职", ""],
    ["天刑", false, "修造", "词讼"],
    ["朱雀", false, "入学", "词讼"],
    ["金匮", true, "纳财 订盟", ""],
    ["宝光", true, "祭祀 会友", ""],
    ["白虎", false, "祭祀", "动土"],
    ["玉堂", true, "入学 立券", ""],
    ["天牢", false, "扫舍", "出行"],
    ["玄武", false, "沐浴", "交易"],
    ["司命", true, "修造 安床", ""],
    ["勾陈", false, "扫舍", "移徙"],
  ] as const
).map(([name, isGood, good, bad]) => ({
  name,
  isGood,
  good: list(good),
  bad: bad ? list(bad) : [],
}));
