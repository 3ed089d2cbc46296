import { t } from "#/locales";

/** What an installation may set at build time; the README lists the names. */
const env = import.meta.env;

/** Shown where a build doesn't know its own version. */
export const appVersion = "1.2.26";
export const appReleased = "2026.07";
export const buildVersion: string = env.VITE_APP_VERSION || "";

/** In the Android store; empty until the app is there. */
export const appPackageId: string = env.VITE_PACKAGE_ID || "";
const androidPage = appPackageId && `https://play.google.com/store/apps/details?id=${appPackageId}`;
export const storePages = {
  android: env.VITE_ANDROID_STORE_PAGE || androidPage,
  ios: env.VITE_IOS_STORE_PAGE || "",
} satisfies Record<string, string>;

/** Where people write to for help. */
export const supportEmail = (): string => env.VITE_SUPPORT_EMAIL || t("me.supportEmailAddress");
export const feedbackEmail = (): string => env.VITE_FEEDBACK_EMAIL || supportEmail();

/** Who runs this installation and answers for it. */
export const operator = (): string => env.VITE_OPERATOR || t("about.operator");
