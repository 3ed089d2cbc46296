import { baziRoutes } from "#/backend/routes/insight/bazi";
import { companyNamingRoutes } from "#/backend/routes/insight/companyNaming";
import { compatibilityRoutes } from "#/backend/routes/insight/compatibility";
import { dateSelectionRoutes } from "#/backend/routes/insight/dateSelection";
import { historyRoutes } from "#/backend/routes/insight/history";
import { ichingRoutes } from "#/backend/routes/insight/iching";
import { namingRoutes } from "#/backend/routes/insight/naming";
import { tarotRoutes } from "#/backend/routes/insight/tarot";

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
