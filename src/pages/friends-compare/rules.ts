import type { CompareDimension } from "#/contract/friendship";

export const dimensionLabels: Record<CompareDimension, string> = {
  communication: "沟通",
  emotion: "情感",
  values: "价值观",
  energy: "能量",
  interests: "兴趣",
};

export const scoreColor = (score: number) => (score >= 80 ? "#4CAF50" : score >= 60 ? "#FF9800" : "#9E9E9E");

export function levelText(score: number) {
  if (score >= 85) return "高度契合";
  if (score >= 70) return "较为契合";
  return score >= 55 ? "一般" : "需要更多磨合";
}
