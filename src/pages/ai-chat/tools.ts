import type { ChatTool, ChatToolResult } from "#/contract/chat";
import type { RelationshipType } from "#/contract/insight";
import { toolHour } from "#/lore/hours";
import type { PageValues } from "#/platform/routes";

type ToolValues = NonNullable<PageValues["pages/insight-detail/index"]>;
/** As a model wrote them. */
type Params = Partial<Record<string, unknown>>;

const whole = (value: unknown) => (/^\d{1,4}$/.test(String(value)) ? Number(value) : Number.NaN);
const words = (value: unknown) => (typeof value === "string" ? value.trim() : "");

function dateOf(params: Params, prefix = "") {
  const [year = 0, month = 0, day = 0] = ["year", "month", "day"].map((part) => whole(params[prefix + part]));
  const isDate = year > 1900 && year < 2100 && month >= 1 && month <= 12 && day >= 1 && day <= 31;
  return isDate ? { year, month, day } : null;
}

const birth = ({ year, month, day }: { year: number; month: number; day: number }) => ({
  birth_year: year,
  birth_month: month,
  birth_day: day,
});

/** The values of each tool's page; nothing when what it needs is missing or no such thing. */
const valuesOf: Record<ChatTool, (params: Params) => ToolValues | null> = {
  bazi(params) {
    const date = dateOf(params);
    return date && { ...birth(date), birth_hour: toolHour(whole(params.hour)) ?? undefined };
  },
  iching: ({ question }) => (words(question) ? { question: words(question) } : null),
  tarot: ({ question }) => (words(question) ? { question: words(question) } : null),
  "date-selection": ({ event }) => (words(event) ? { event: words(event) } : null),
  compatibility(params) {
    const first = dateOf(params, "person_a_birth_");
    const other = dateOf(params, "person_b_birth_");
    return (
      other && {
        person_b_birth_year: other.year,
        person_b_birth_month: other.month,
        person_b_birth_day: other.day,
        // The tool's page takes an unknown one for friends.
        relationship_type: (words(params.relationship_type) || "friend") as RelationshipType,
        ...(first && { person_a_manual: "1", ...birth(first) }),
      }
    );
  },
  naming({ family_name, gender }) {
    if (!words(family_name)) return null;
    return {
      family_name: words(family_name),
      gender: gender === "female" || gender === "male" ? gender : undefined,
    };
  },
};

/** What the tool's page is opened with that an answer offers. */
export function toolValues({ tool, params }: ChatToolResult): ToolValues | null {
  const values = Object.hasOwn(valuesOf, tool) ? valuesOf[tool](params ?? {}) : null;
  return values && { type: tool, ...values };
}
