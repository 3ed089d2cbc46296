import type { ShareOwner, TalismanShareData } from "#/app/share/records";
import { noDate, readTypedDate, type TypedDate } from "#/components/birthTime/typedDate";
import type { TalismanPattern, TalismanRecipient, TalismanRecord } from "#/contract/talisman";
import { codeText, type TextKey, t } from "#/locales";

export const themes = [
  { pattern: "peace", mark: "🏮", name: "talisman.themePeace" },
  { pattern: "wealth", mark: "💰", name: "talisman.themeWealth" },
  { pattern: "health", mark: "💪", name: "talisman.themeHealth" },
  { pattern: "love", mark: "💘", name: "talisman.themeLove" },
  { pattern: "career", mark: "💼", name: "talisman.themeCareer" },
] as const satisfies { pattern: TalismanPattern; mark: string; name: TextKey }[];

/** Addresses come from outside. */
export const patternOf = (type?: string): TalismanPattern | undefined =>
  type === "fortune" ? type : themes.find(({ pattern }) => pattern === type)?.pattern;

export type Template = NonNullable<TalismanRecord["template"]>;

/** Whatever has no name of its own is for peace. */
export const themeName = ({ pattern_type }: Template) =>
  t((themes.find(({ pattern }) => pattern === pattern_type) ?? themes[0]).name);

/** "「平安」之符 · 木命" */
export function themeLine(template: Template) {
  const { element = "" } = template;
  const nature = codeText(
    "talisman",
    element && `element${element.charAt(0).toUpperCase()}${element.slice(1)}`,
    "",
  );
  return (
    t("talisman.themeLabel", { theme: themeName(template) }) +
    (nature && t("talisman.elementSuffix", { element: nature }))
  );
}

/** Only a record with a number is a talisman. */
export const drawn = (record?: TalismanRecord) => (record?.id && record.id > 0 ? record : undefined);

/** Nothing when the date of birth is given and can't be right; no date is fine. */
export function recipientOf(name: string, birth: TypedDate, now = new Date()): TalismanRecipient | undefined {
  const recipient_name = name.trim();
  if (Object.keys(noDate).every((part) => !birth[part as keyof TypedDate].trim())) return { recipient_name };
  const date = readTypedDate(birth, now);
  return (
    date && {
      recipient_name,
      recipient_birth_year: date.year,
      recipient_birth_month: date.month,
      recipient_birth_day: date.day,
    }
  );
}

export const talismanPoster =
  (record: TalismanRecord, template: Template) =>
  (owner: ShareOwner): TalismanShareData => ({
    ...owner,
    type: "talisman",
    talismanId: record.id ?? "",
    templateName: template.name,
    patternType: template.pattern_type,
    sealText: template.seal_text,
    primaryColor: template.primary_color,
    svgPattern: template.svg_pattern,
    blessingText: record.blessing_text ?? "",
    talismanDescription: template.description ?? "",
    recipientName: record.recipient_name || undefined,
    blessingScope: record.blessing_scope,
    talismanDate: record.talisman_date ?? "",
    baziDayMaster: record.bazi_snapshot?.day_master,
    baziDayMasterElement: record.bazi_snapshot?.day_master_element,
  });
