import type { ChatTool } from "#/contract/chat";
import type { TextKey } from "#/locales";

export interface HubTool {
  type: ChatTool;
  mark: string;
  title: TextKey;
  about: TextKey;
  explained: TextKey;
}

export const hubTools: HubTool[] = [
  {
    type: "bazi",
    mark: "🏛",
    title: "ryne.toolBaziTitle",
    about: "ryne.toolBaziDesc",
    explained: "ryne.toolBaziExplain",
  },
  {
    type: "iching",
    mark: "🎯",
    title: "divination.ichingTitle",
    about: "divination.ichingDesc",
    explained: "divination.ichingExplain",
  },
  {
    type: "compatibility",
    mark: "💞",
    title: "ryne.toolCompatibilityTitle",
    about: "ryne.toolCompatibilityDesc",
    explained: "ryne.toolCompatibilityExplain",
  },
  {
    type: "date-selection",
    mark: "📅",
    title: "ryne.toolDateSelectionTitle",
    about: "ryne.toolDateSelectionDesc",
    explained: "ryne.toolDateSelectionExplain",
  },
  {
    type: "naming",
    mark: "✏",
    title: "ryne.toolNamingTitle",
    about: "ryne.toolNamingDesc",
    explained: "ryne.toolNamingExplain",
  },
  {
    type: "tarot",
    mark: "🃏",
    title: "divination.tarotTitle",
    about: "divination.tarotDesc",
    explained: "divination.tarotExplain",
  },
];

/** Other kinds have the names of the history. */
export const historyNames: Partial<Record<string, TextKey>> = {
  bazi: "ryne.historyTypeBazi",
  iching: "ryne.historyTypeIching",
  compatibility: "ryne.historyTypeCompatibility",
  date_selection: "ryne.historyTypeDateSelection",
  naming: "ryne.historyTypeNaming",
  tarot: "ryne.historyTypeTarot",
};
