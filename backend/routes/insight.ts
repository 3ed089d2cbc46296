import { baziRoutes } from "#/backend/insights/bazi";
import { companyNamingRoutes } from "#/backend/insights/companyNaming";
import { compatibilityRoutes } from "#/backend/insights/compatibility";
import { dateSelectionRoutes } from "#/backend/insights/dateSelection";
import { historyRoutes } from "#/backend/insights/history";
import { ichingRoutes } from "#/backend/insights/lines";
import { namingRoutes } from "#/backend/insights/naming";
import { tarotRoutes } from "#/backend/insights/tarot";

export const insightRoutes = [
  ...baziRoutes,
  ...companyNamingRoutes,
  ...compatibilityRoutes,
  ...dateSelectionRoutes,
  ...historyRoutes,
  ...ichingRoutes,
  ...namingRoutes,
  ...tarotRoutes,
];
