/*
 * Turns the filled-in form into a request for one of the reading tools. requestOf picks the tool's
 * branch, which trims texts, checks what is required and builds the body with the field names of
 * the contract. The result is either a Request, whose ask sends that body when called, or a text
 * key naming the first thing missing. Callers tell the two apart by typeof, as a key is a string
 * and a request is an object.
 */
import { insightApi } from "#/app/api/insight";
import type { Tool } from "#/app/readings/tools";
import { type BirthDate, type DateChoice, isChosen } from "#/components/birthTime/birthDate";
import type { InsightReading, Subject } from "#/contract/insight";
import type { TextKey } from "#/locales";
import { type Birth, type Form, noBirth } from "./form";

export interface Request {
  /**
   * The same object that ask will send, open to be read without sending it.
   */
  body: object;
  ask(): Promise<InsightReading>;
}
/** What has to be filled in first. */
export type Missing = TextKey;

const noDate = "login.birthRequired";

/**
 * Puts a prefix before the three parts of a date: "founder_birth" with the year 1990 gives
 * founder_birth_year: 1990. The cast is needed because computed keys would otherwise lose their
 * exact names in the type.
 */
const born = <Name extends string>(name: Name, { year, month, day }: BirthDate) =>
  ({ [`${name}_year`]: year, [`${name}_month`]: month, [`${name}_day`]: day }) as Record<
    `${Name}_${keyof BirthDate}`,
    number
  >;

/** Empty when the question is the user's own. */
export function subjectOf({ isAboutOther, other: { date, gender } }: Form): Subject | Missing {
  if (!isAboutOther) return {};
  return isChosen(date) ? { ...born("subject_birth", date), subject_birth_gender: gender } : noDate;
}

/** The first of two people: the user, as long as the profile knows a date. */
const firstPerson = ({ isByHand, birth }: Form, own?: Birth): DateChoice =>
  (!isByHand && own ? own : (birth ?? noBirth)).date;

function request<Body extends object>(
  body: Body | Missing,
  ask: (body: Body) => Promise<InsightReading>,
): Request | Missing {
  // Passes a missing key straight through, so a caller can hand over either a body or a key
  // without checking first.
  return typeof body === "string" ? body : { body, ask: () => ask(body) };
}

/** Nothing but the cards that will be picked is missing for the tarot, which asks on its own. */
export function requestOf(tool: Exclude<Tool, "tarot">, form: Form, own?: Birth): Request | Missing {
  switch (tool) {
    case "bazi": {
      // One birth is taken as a whole, so a typed date is never mixed with the hour or gender of
      // the profile.
      const { date, hour, gender } = form.birth ?? own ?? noBirth;
      if (!isChosen(date)) return noDate;
      return request(
        { ...born("birth", date), birth_hour: hour, gender, include_detailed: false },
        insightApi.bazi,
      );
    }
    case "iching": {
      const question = form.question.trim();
      const subject = subjectOf(form);
      // Asked for before the subject's date is reported, so with both missing the question comes
      // first.
      if (!question) return "insight.inputQuestion";
      return request(typeof subject === "string" ? subject : { question, ...subject }, insightApi.iching);
    }
    case "date-selection": {
      const event = form.event.trim();
      if (!event) return "insight.inputEvent";
      // This call takes the bare text, so it is unwrapped from the body again.
      return request({ event }, ({ event }) => insightApi.dateSelectionInterpret(event));
    }
    case "compatibility": {
      const first = firstPerson(form, own);
      // Either date missing gives the same key.
      if (!isChosen(first) || !isChosen(form.partner)) return noDate;
      return request(
        {
          ...born("person_a_birth", first),
          ...born("person_b_birth", form.partner),
          relationship_type: form.relationship,
        },
        insightApi.compatibility,
      );
    }
    case "naming":
      return form.isCompany ? companyRequest(form) : nameRequest(form);
  }
}

/**
 * The user's own birth isn't handed in, so only a birth in the form counts. The family name is
 * asked for before the date.
 */
function nameRequest({ familyName, birth: { date, hour, gender } = noBirth }: Form) {
  const family_name = familyName.trim();
  if (!family_name) return "insight.inputFamilyName";
  if (!isChosen(date)) return noDate;
  return request({ ...born("birth", date), birth_hour: hour, gender, family_name }, (body) =>
    insightApi.naming(body),
  );
}

function companyRequest({ industry, style, length, hasFounder, founder, ...form }: Form) {
  const keywords = form.keywords.trim();
  // The founder's date is required only while hasFounder is set; otherwise whatever was entered is
  // left out of the body.
  if (hasFounder && !isChosen(founder)) return noDate;
  return request(
    {
      industry,
      style,
      name_length: length,
      ...(keywords && { keywords }),
      ...(hasFounder && isChosen(founder) && born("founder_birth", founder)),
    },
    (body) => insightApi.companyNaming(body),
  );
}
