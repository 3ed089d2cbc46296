/*
 * Lists the events that can be looked up in the almanac, each tying a stable key to a label in two
 * languages and to the almanac's own terms.
 */
import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

type DayEvent = {
  /**
   * Stands in the address of a request, as in /almanac/auspicious/:key, so renaming one breaks
   * callers.
   */
  key: string;
  label: Pair;
  /** What the almanac calls it; a day that lists any of them will do. */
  doings: readonly Doing[];
};

/**
 * Whatever follows the English label becomes the doings: "moving" gets both 移徙 and 入宅, and either
 * is enough.
 */
const event = (key: string, zh: string, en: string, ...doings: Doing[]): DayEvent => ({
  key,
  label: [zh, en],
  doings,
});

/**
 * The tests request days for each key listed here and expect at least one, so a new event needs
 * doings that the almanac lists often enough.
 */
export const dayEvents: readonly DayEvent[] = [
  event("burial", "安葬", "Burial", "安葬"),
  event("medical", "看病体检", "Medical visit", "求医"),
  event("engagement", "订婚", "Engagement", "订盟"),
  event("wedding", "结婚", "Wedding", "嫁娶"),
  event("renovation", "装修", "Renovation", "修造"),
  event("moving", "搬家", "Moving house", "移徙", "入宅"),
  event("opening", "开业", "Opening a business", "开市"),
  event("signing", "签约", "Signing a contract", "立券", "交易"),
  event("travel", "出行", "Travel", "出行"),
  event("job", "求职入职", "New job", "上任", "求职"),
  event("study", "入学", "Starting studies", "入学"),
  event("haircut", "理发", "Haircut", "沐浴"),
  event("bed", "安床", "Placing a bed", "安床"),
  event("planting", "栽种", "Planting", "栽种"),
  event("pet", "接宠物回家", "Bringing a pet home", "纳畜"),
  event("prayer", "祭祀祈福", "Prayers", "祭祀", "祈福"),
  event("friends", "会友聚餐", "Seeing friends", "会友"),
  event("cleaning", "大扫除", "House cleaning", "扫舍"),
];
