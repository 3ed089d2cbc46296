import type { BadgeCategory, BadgeRarity } from "#/contract/gamification";
import type { TextKey } from "#/locales";

const badgeEmojis = new Map(
  Object.entries({
    streak_3: "🎐",
    streak_7: "✨",
    streak_30: "🌙",
    streak_100: "☀️",
    streak_365: "🏮",
    streak_1000: "🔮",
    engine_bazi: "🏛",
    engine_iching: "☯",
    engine_tarot: "🃏",
    engine_compat: "💞",
    engine_date: "📅",
    engine_naming: "✒️",
    engine_company: "🏢",
    engine_all7: "🏅",
    engine_100x: "📿",
    kin_first: "🤝",
    kin_compare_first: "🔍",
    share_first: "🎁",
    kin_10: "🎊",
    share_50: "📣",
    timing_lichun: "🌱",
    timing_dongzhi: "❄️",
    timing_fullmoon: "🌕",
    timing_birthday: "🎂",
    timing_24jieqi: "🌿",
  }),
);

export const getBadgeEmoji = (code: string) => badgeEmojis.get(code) ?? "⭐";

export const rarityColors: Record<BadgeRarity, string> = {
  common: "#8B7355",
  rare: "#B8860B",
  epic: "#4A90D9",
  legendary: "#C0392B",
};

export const rarityLabelKeys: Record<BadgeRarity, TextKey> = {
  common: "gamification.rarities.common",
  rare: "gamification.rarities.rare",
  epic: "gamification.rarities.epic",
  legendary: "gamification.rarities.legendary",
};

export const badgeCategories: { key: BadgeCategory; labelKey: TextKey }[] = [
  { key: "practice", labelKey: "gamification.categories.practice" },
  { key: "insight", labelKey: "gamification.categories.insight" },
  { key: "kinship", labelKey: "gamification.categories.kinship" },
  { key: "timing", labelKey: "gamification.categories.timing" },
];
