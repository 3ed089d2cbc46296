import { isEnLang } from "#/lore/language";
import { gregorianMonthShort } from "#/lore/romanize";

/** "2026年2月4日" or "Feb 4, 2026". */
export function coverDate(text: string | undefined, language: string) {
  // A day without a time would count from midnight in Greenwich.
  const date = new Date(/^\d{4}-\d\d-\d\d$/.test(text ?? "") ? `${text}T00:00` : (text ?? ""));
  if (Number.isNaN(date.getTime())) return "";
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return isEnLang(language)
    ? `${gregorianMonthShort(month, language)} ${day}, ${year}`
    : `${year}年${month}月${day}日`;
}
