import type { Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";

/** Whoever is to call somebody: where they are, and what they read. A visit is one. */
export type Reader = {
  lang: Lang;
  /** Minutes east of UTC. */
  offset: number;
  /** As the device names it: Asia/Shanghai. */
  timeZone?: string;
};

/** Where somebody listens to people in despair. */
type Line = {
  name: Pair;
  number: string;
  /** Not at every hour; so it is told what to do when nobody answers. */
  varies?: boolean;
};

export type Place = {
  name: Pair;
  /** The devices there name one of these time zones. */
  zones: RegExp;
  /** For devices that name none: minutes east of UTC, from the first to the last. */
  offsets?: readonly [number, number];
  ambulance: string;
  police: string;
  /** Who can't speak can write to the police. */
  readsTexts?: boolean;
  line?: Line;
};

const zones = (names: string) => new RegExp(`^(${names.trim().split(/\s+/).join("|")})$`);

/** Those that come first at the same offset are the ones where most readers of simplified Chinese live. */
const places: readonly Place[] = [
  {
    name: ["中国大陆", "mainland China"],
    zones: zones("Asia/(Shanghai|Urumqi|Chongqing|Chungking|Harbin|Kashgar) PRC"),
    offsets: [480, 480],
    ambulance: "120",
    police: "110",
    line: {
      name: ["全国统一心理援助热线", "National Psychological Support Hotline"],
      number: "12356",
      varies: true,
    },
  },
  {
    name: ["台湾", "Taiwan"],
    zones: zones("Asia/Taipei ROC"),
    offsets: [480, 480],
    ambulance: "119",
    police: "110",
    line: { name: ["安心专线", "National Suicide Prevention Line"], number: "1925" },
  },
  {
    name: ["香港", "Hong Kong"],
    zones: zones("Asia/Hong_Kong Hongkong"),
    offsets: [480, 480],
    ambulance: "999",
    police: "999",
    line: { name: ["情绪通", "Mental Health Support Hotline"], number: "18111" },
  },
  {
    name: ["澳门", "Macau"],
    zones: zones("Asia/(Macau|Macao)"),
    ambulance: "999",
    police: "999",
    line: { name: ["明爱生命热线", "Caritas Life Hope Hotline"], number: "2852 5222" },
  },
  {
    name: ["新加坡", "Singapore"],
    zones: zones("Asia/Singapore Singapore"),
    ambulance: "995",
    police: "999",
    line: { name: ["全国心理热线", "national mindline"], number: "1771" },
  },
  {
    name: ["马来西亚", "Malaysia"],
    zones: zones("Asia/(Kuala_Lumpur|Kuching)"),
    ambulance: "999",
    police: "999",
    line: { name: ["Befrienders KL", "Befrienders KL"], number: "03-7627 2929" },
  },
  {
    name: ["美国", "the USA"],
    zones: zones(
      `America/(New_York|Detroit|Chicago|Menominee|Denver|Boise|Phoenix|Los_Angeles|Anchorage|Juneau|Sitka|Metlakatla|Yakutat|Nome|Adak|Louisville|Fort_Wayne|Indianapolis)
      America/(Kentucky|Indiana|North_Dakota)/\\w+ Pacific/Honolulu US/\\w+`,
    ),
    offsets: [-600, -240],
    ambulance: "911",
    police: "911",
    readsTexts: true,
    line: { name: ["988 自杀与危机生命线", "988 Suicide & Crisis Lifeline"], number: "988" },
  },
  {
    name: ["加拿大", "Canada"],
    zones: zones(
      `America/(Toronto|Montreal|Vancouver|Edmonton|Winnipeg|Regina|Swift_Current|Halifax|Glace_Bay|Moncton|Goose_Bay|St_Johns|Thunder_Bay|Nipigon|Atikokan|Rainy_River|Iqaluit|Pangnirtung|Rankin_Inlet|Resolute|Cambridge_Bay|Yellowknife|Inuvik|Whitehorse|Dawson|Dawson_Creek|Fort_Nelson|Creston|Blanc-Sablon)
      Canada/\\w+`,
    ),
    offsets: [-210, -150],
    ambulance: "911",
    police: "911",
    line: { name: ["9-8-8 自杀危机热线", "9-8-8: Suicide Crisis Helpline"], number: "988" },
  },
  {
    name: ["英国和爱尔兰", "the UK and Ireland"],
    zones: zones("Europe/(London|Belfast|Dublin|Jersey|Guernsey|Isle_of_Man) GB GB-Eire Eire"),
    offsets: [0, 60],
    ambulance: "999",
    police: "999",
    line: { name: ["撒玛利亚会", "Samaritans"], number: "116 123" },
  },
  {
    name: ["澳大利亚", "Australia"],
    zones: zones("Australia/\\w+(/\\w+)?"),
    offsets: [570, 660],
    ambulance: "000",
    police: "000",
    line: { name: ["生命线", "Lifeline"], number: "13 11 14" },
  },
  {
    name: ["新西兰", "New Zealand"],
    zones: zones("Pacific/(Auckland|Chatham) NZ NZ-CHAT"),
    offsets: [720, 825],
    ambulance: "111",
    police: "111",
    line: { name: ["1737", "1737, Need to talk?"], number: "1737" },
  },
  {
    name: ["日本", "Japan"],
    zones: zones("Asia/Tokyo Japan"),
    offsets: [540, 540],
    ambulance: "119",
    police: "110",
  },
  {
    name: ["欧盟", "the European Union"],
    zones: zones(
      `Europe/(Amsterdam|Athens|Berlin|Bratislava|Brussels|Bucharest|Budapest|Busingen|Copenhagen|Helsinki|Lisbon|Ljubljana|Luxembourg|Madrid|Malta|Mariehamn|Paris|Prague|Riga|Rome|Sofia|Stockholm|Tallinn|Vienna|Vilnius|Warsaw|Zagreb)
      Atlantic/(Azores|Canary|Madeira) Africa/Ceuta Asia/Nicosia`,
    ),
    offsets: [120, 120],
    ambulance: "112",
    police: "112",
  },
];

const isIn = ({ offsets: [first, last] = [1, 0] }: Place, offset: number) =>
  first <= offset && offset <= last;

/**
 * Where a reader is: one place where the device names its time zone, several or none where it names only the hour.
 */
export function placesOf({ offset, timeZone }: Reader): readonly Place[] {
  if (timeZone) return places.filter(({ zones }) => zones.test(timeZone));
  return places.filter((place) => isIn(place, offset));
}
