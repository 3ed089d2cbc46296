/*
 * Joins the route lists of the insight tools into one, so that they can be registered with a
 * single import. A new tool's list has to be spread in here to be part of it.
 */
import { baziRoutes } from "./insight/bazi";
import { companyNamingRoutes } from "./insight/companyNaming";
import { compatibilityRoutes } from "./insight/compatibility";
import { dateSelectionRoutes } from "./insight/dateSelection";
import { historyRoutes } from "./insight/history";
import { ichingRoutes } from "./insight/iching";
import { namingRoutes } from "./insight/naming";
import { tarotRoutes } from "./insight/tarot";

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
