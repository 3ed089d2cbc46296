import type { TextKey } from "#/locales";
import type { ElementInfo } from "#/lore/elements";

const [metal, wood, fire, water, earth] = [
  "terminology.elementMetal",
  "terminology.elementWood",
  "terminology.elementFire",
  "terminology.elementWater",
  "terminology.elementEarth",
] as const;

/** Of companies that look for a name, each with its element. */
export const industries: { key: string; label: TextKey; element: ElementInfo["nameKey"] }[] = [
  { key: "technology", label: "insight.industryTechnology", element: metal },
  { key: "finance", label: "insight.industryFinance", element: metal },
  { key: "manufacturing", label: "insight.industryManufacturing", element: metal },
  { key: "education", label: "insight.industryEducation", element: wood },
  { key: "culture", label: "insight.industryCulture", element: wood },
  { key: "publishing", label: "insight.industryPublishing", element: wood },
  { key: "medical", label: "insight.industryMedical", element: wood },
  { key: "restaurant", label: "insight.industryRestaurant", element: fire },
  { key: "energy", label: "insight.industryEnergy", element: fire },
  { key: "entertainment", label: "insight.industryEntertainment", element: fire },
  { key: "logistics", label: "insight.industryLogistics", element: water },
  { key: "tourism", label: "insight.industryTourism", element: water },
  { key: "trade", label: "insight.industryTrade", element: water },
  { key: "retail", label: "insight.industryRetail", element: water },
  { key: "agriculture", label: "insight.industryAgriculture", element: earth },
  { key: "real_estate", label: "insight.industryRealEstate", element: earth },
  { key: "construction", label: "insight.industryConstruction", element: earth },
  { key: "service", label: "insight.industryService", element: earth },
];
