/*
 * Lists the tools of the hub as tappable entries in the order of inHub. Each entry shows the
 * tool's own mirror mark when it has one, else its general mark, and opens the shared detail page
 * with its type.
 */
import { inHub, tools } from "#/app/readings/tools";
import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";

export function Tools() {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <Card>
      <SectionTitle>{`🧭 ${t("home.insightTools")}`}</SectionTitle>
      <Entries>
        {inHub.map((type) => (
          <Entry
            key={type}
            mark={tools[type].markInMirror ?? tools[type].mark}
            title={t(tools[type].names.mirror)}
            onClick={() => page.open("pages/insight-detail/index", { type })}
          />
        ))}
      </Entries>
    </Card>
  );
}
