/*
 * Lists the reading tools with their marks and text keys, and finds the tool that a type from
 * outside stands for. toolOf tries the tools' own keys first and then the other names.
 */
import type { ChatTool } from "#/contract/chat";
import type { TextKey } from "#/locales";

export type Tool = ChatTool;

interface ToolRow {
  key: Tool;
  mark: string;
  title: TextKey;
  tab: TextKey;
}

export const tools: ToolRow[] = [
  { key: "bazi", mark: "🏛", title: "insight.typeBazi", tab: "insight.tabBazi" },
  { key: "iching", mark: "🎯", title: "insight.typeIching", tab: "insight.tabIching" },
  {
    key: "date-selection",
    mark: "📅",
    title: "insight.typeDateSelection",
    tab: "insight.tabDateSelection",
  },
  {
    key: "compatibility",
    mark: "💞",
    title: "insight.typeCompatibility",
    tab: "insight.tabCompatibility",
  },
  { key: "naming", mark: "✏", title: "insight.typeNaming", tab: "insight.tabNaming" },
  { key: "tarot", mark: "🃏", title: "insight.typeTarot", tab: "insight.tabTarot" },
];

/** Stored readings name some tools otherwise. */
const otherNames: Record<string, Tool> = {
  company_naming: "naming",
  date_selection: "date-selection",
  liuyao: "iching",
};

/**
 * "liuyao" gives "iching"; a missing or unknown type gives "bazi". Object.hasOwn keeps inherited
 * names such as "toString" from passing as a tool.
 */
export const toolOf = (type = ""): Tool =>
  tools.find(({ key }) => key === type)?.key ??
  (Object.hasOwn(otherNames, type) ? otherNames[type] : undefined) ??
  "bazi";
