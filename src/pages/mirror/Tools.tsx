import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";

const tools = [
  { type: "bazi", mark: "🏛", name: "me.toolShortBazi" },
  { type: "iching", mark: "🔮", name: "me.toolShortIching" },
  { type: "compatibility", mark: "💞", name: "me.toolShortCompatibility" },
  { type: "date-selection", mark: "📅", name: "me.toolShortDateSelection" },
  { type: "naming", mark: "✒️", name: "me.toolShortNaming" },
  { type: "tarot", mark: "🃏", name: "me.toolShortTarot" },
] as const;

export function Tools() {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <Card>
      <SectionTitle>{`🧭 ${t("home.insightTools")}`}</SectionTitle>
      <Entries>
        {tools.map(({ type, mark, name }) => (
          <Entry
            key={type}
            mark={mark}
            title={t(name)}
            onClick={() => page.open("pages/insight-detail/index", { type })}
          />
        ))}
      </Entries>
    </Card>
  );
}
