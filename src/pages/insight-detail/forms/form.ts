import type { DateChoice } from "#/components/birthTime/birthDate";
import { fitText } from "#/components/fitText";
import type { RelationshipType, TarotSpread } from "#/contract/insight";
import { limits as shared } from "#/contract/limits";
import type { UserProfile } from "#/contract/user";
import { toolHour } from "#/lore/hours";
import type { Read } from "#/platform/routes";
import { relationships } from "./choices";

export interface Birth {
  date: DateChoice;
  /** Even, 0 to 22. */
  hour: number | null;
  gender: "male" | "female";
}

/** Everything typed on the page: what several tools ask for is typed once. */
export interface Form {
  /** Missing as long as nobody has entered one. */
  birth?: Birth;
  question: string;
  event: string;
  /** Whom the question is about, when it is not the user. */
  isAboutOther: boolean;
  other: Birth;
  partner: DateChoice;
  relationship: RelationshipType;
  isByHand: boolean;
  familyName: string;
  isCompany: boolean;
  industry: string;
  style: string;
  length: 2 | 3 | 4 | null;
  keywords: string;
  hasFounder: boolean;
  founder: DateChoice;
  spread: TarotSpread;
}

export interface FormProps {
  form: Form;
  change(part: Partial<Form>): void;
  /** The user's own birth. */
  own?: Birth;
  isLoadingProfile?: boolean;
}

export const noBirth: Birth = { date: {}, hour: null, gender: "male" };

export const limits = { question: shared.question, event: 30, familyName: shared.familyName, keywords: 30 };

const whole = (text = "") => (/^\d+$/.test(text) ? Number(text) : Number.NaN);

/** All three numbers or none. */
function dateIn(...texts: [year?: string, month?: string, day?: string]): DateChoice {
  const [year = 0, month = 0, day = 0] = texts.map(whole);
  const isDate = year > 1900 && year < 2100 && month >= 1 && month <= 12 && day >= 1 && day <= 31;
  return isDate ? { year, month, day } : {};
}

/** The form as the page's address fills it in. */
export function formOf(values: Read<"pages/insight-detail/index">): Form {
  const date = dateIn(values.birth_year, values.birth_month, values.birth_day);
  const hour = whole(values.birth_hour);
  const gender = values.gender === "female" ? "female" : "male";
  const isGiven = date.year || values.gender;
  return {
    birth: isGiven ? { date, hour: hour <= 22 && hour % 2 === 0 ? hour : null, gender } : undefined,
    question: fitText(values.question ?? "", limits.question).text,
    event: fitText(values.event ?? "", limits.event).text,
    isAboutOther: false,
    other: noBirth,
    partner: dateIn(values.person_b_birth_year, values.person_b_birth_month, values.person_b_birth_day),
    relationship: relationships.find(({ key }) => key === values.relationship_type)?.key ?? "friend",
    isByHand: values.person_a_manual === "1",
    familyName: fitText(values.family_name ?? "", limits.familyName).text,
    isCompany: values.type === "company_naming",
    industry: "technology",
    style: "grand",
    length: null,
    keywords: "",
    hasFounder: false,
    founder: {},
    spread: "three_card",
  };
}

/** Whether a link leads to the user's own chart: those name the date, but neither always the hour nor the gender. */
export const isOwnDate = ({ date }: Birth, own: Birth) =>
  date.year === own.date.year && date.month === own.date.month && date.day === own.date.day;

/** The user's own birth, if the profile has a date. */
export function birthOf(user?: UserProfile): Birth | undefined {
  if (!user?.birth_year) return;
  return {
    date: { year: user.birth_year, month: user.birth_month, day: user.birth_day },
    hour: toolHour(user.birth_hour),
    gender: user.gender === "female" ? "female" : "male",
  };
}
