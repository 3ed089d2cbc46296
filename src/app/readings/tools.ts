import type { ChatTool } from "#/contract/chat";
import type { InsightRecordType } from "#/contract/insight";
import { type TextKey, t } from "#/locales";
import { industries } from "./industries";

/** Also the `type` in the address of its page. */
export type Tool = ChatTool;

interface ToolRow {
  mark: string;
  /** Each place has a name of its own for it. */
  names: Record<"page" | "tab" | "filter" | "hub" | "mirror", TextKey>;
  /** For whoever doesn't know it, in a line and in a few paragraphs. */
  about: TextKey;
  explained: TextKey;
  markInMirror?: string;
}

/** The reading tools, in the order of their tabs. */
export const tools: Record<Tool, ToolRow> = {
  bazi: {
    mark: "🏛",
    names: {
      page: "insight.typeBazi",
      tab: "insight.tabBazi",
      filter: "insight.filterBazi",
      hub: "ryne.toolBaziTitle",
      mirror: "me.toolShortBazi",
    },
    about: "ryne.toolBaziDesc",
    explained: "ryne.toolBaziExplain",
  },
  iching: {
    mark: "🎯",
    names: {
      page: "insight.typeIching",
      tab: "insight.tabIching",
      filter: "insight.filterIching",
      hub: "divination.ichingTitle",
      mirror: "me.toolShortIching",
    },
    about: "divination.ichingDesc",
    explained: "divination.ichingExplain",
    markInMirror: "🔮",
  },
  "date-selection": {
    mark: "📅",
    names: {
      page: "insight.typeDateSelection",
      tab: "insight.tabDateSelection",
      filter: "insight.filterDateSelection",
      hub: "ryne.toolDateSelectionTitle",
      mirror: "me.toolShortDateSelection",
    },
    about: "ryne.toolDateSelectionDesc",
    explained: "ryne.toolDateSelectionExplain",
  },
  compatibility: {
    mark: "💞",
    names: {
      page: "insight.typeCompatibility",
      tab: "insight.tabCompatibility",
      filter: "insight.filterCompatibility",
      hub: "ryne.toolCompatibilityTitle",
      mirror: "me.toolShortCompatibility",
    },
    about: "ryne.toolCompatibilityDesc",
    explained: "ryne.toolCompatibilityExplain",
  },
  naming: {
    mark: "✏",
    names: {
      page: "insight.typeNaming",
      tab: "insight.tabNaming",
      filter: "insight.filterNaming",
      hub: "ryne.toolNamingTitle",
      mirror: "me.toolShortNaming",
    },
    about: "ryne.toolNamingDesc",
    explained: "ryne.toolNamingExplain",
    markInMirror: "✒",
  },
  tarot: {
    mark: "🃏",
    names: {
      page: "insight.typeTarot",
      tab: "insight.tabTarot",
      filter: "insight.filterTarot",
      hub: "divination.tarotTitle",
      mirror: "me.toolShortTarot",
    },
    about: "divination.tarotDesc",
    explained: "divination.tarotExplain",
  },
};

export const inTabs = Object.keys(tools) as Tool[];
/** The instrument of a tool. */
export const pictureOf = (tool: Tool) => `static/images/assets/objects/tool-${tool}.svg`;
/** In the hub and the mirror. */
export const inHub = [...new Set<Tool>(["bazi", "iching", "compatibility", ...inTabs])];

interface Kind {
  tool: Tool;
  /** Else that of its tool. */
  mark?: string;
  name: TextKey;
  nameInHub?: TextKey;
  /** What was asked, in one line. Its values are those of the request as it was once sent. */
  asked: (its: (value: string) => string) => string;
}

const genderOf = (gender: string) => t(gender === "female" ? "insight.female" : "insight.male");

/** The readings that the tools leave in the history. */
export const kinds: Record<InsightRecordType, Kind> = {
  bazi: {
    tool: "bazi",
    name: "insight.labelBazi",
    nameInHub: "ryne.historyTypeBazi",
    asked: (its) =>
      t("insight.summaryBazi", {
        year: its("birth_year"),
        month: its("birth_month"),
        day: its("birth_day"),
        gender: genderOf(its("gender")),
      }),
  },
  iching: {
    tool: "iching",
    name: "insight.labelIching",
    nameInHub: "ryne.historyTypeIching",
    asked: (its) => its("question"),
  },
  liuyao: {
    tool: "iching",
    mark: "📜",
    name: "insight.labelLiuyao",
    asked: (its) => its("matter") || its("question"),
  },
  tarot: {
    tool: "tarot",
    name: "insight.labelTarot",
    nameInHub: "ryne.historyTypeTarot",
    asked: (its) => its("question"),
  },
  compatibility: {
    tool: "compatibility",
    name: "insight.labelCompatibility",
    nameInHub: "ryne.historyTypeCompatibility",
    asked: (its) =>
      t("insight.summaryCompatibility", {
        yearA: its("person_a_birth_year"),
        yearB: its("person_b_birth_year"),
      }),
  },
  date_selection: {
    tool: "date-selection",
    name: "insight.labelDateSelection",
    nameInHub: "ryne.historyTypeDateSelection",
    asked: (its) =>
      its("event_type") || its("date_range_start")
        ? `${its("event_type")} · ${its("date_range_start")}`
        : its("event") || " · ",
  },
  naming: {
    tool: "naming",
    mark: "✒",
    name: "insight.labelNaming",
    nameInHub: "ryne.historyTypeNaming",
    asked: (its) => t("insight.summaryNaming", { name: its("family_name"), gender: genderOf(its("gender")) }),
  },
  company_naming: {
    tool: "naming",
    mark: "🏢",
    name: "insight.labelCompanyNaming",
    asked: (its) => {
      const known = industries.find(({ key }) => key === its("industry"));
      return known ? t(known.label) : its("industry");
    },
  },
};

/** Nothing for a kind that came with a later version. */
export const kindOf = (type: string): Kind | undefined =>
  Object.hasOwn(kinds, type) ? kinds[type as InsightRecordType] : undefined;

/** By its own name or that of its readings. */
export const toolOf = (type = ""): Tool | undefined =>
  Object.hasOwn(tools, type) ? (type as Tool) : kindOf(type)?.tool;
