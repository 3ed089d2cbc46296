/*
 * Lets the reader turn between two groupings of the same summary and look into one group at a
 * time. The view and the index of the chosen group are the state; groupsOf works out the groups
 * again from the summary at each render. Changing the view must also reset the index, since an
 * index means something else in the other row. People draws the chosen group, either as volumes
 * or, without items, as a progress card.
 */
import { useState } from "react";
import type { Cloth } from "#/components/book/Volume";
import { MissingVolume, Volume } from "#/components/book/Volume";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { Progress } from "#/components/Progress";
import { ScrollView } from "#/components/ScrollView";
import type { CelebrityTier, CompendiumSummary } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import styles from "./compendium.module.css";
import { type Group, groupsOf, percentOf, type View } from "./rules";

/**
 * Sets the cloth of a volume by the person's tier. The lookup in People falls back to the king's
 * cloth for a tier that is not here.
 */
const cloths: Record<CelebrityTier, Cloth> = { legendary: "ochre", master: "wine", king: "brown" };

/** The people by their time or by what they did, one group at a time. */
export function Groups({ summary }: { summary: CompendiumSummary }) {
  const { t, codeText } = useTranslation();
  const [view, setView] = useState<View>("era");
  const [chosen, setChosen] = useState(0);
  const groups = groupsOf(summary, view);
  // Kept within the row in case a new summary has fewer groups: an index of 5 among 3 groups reads
  // the last one, 2. With no groups the index is -1, group is undefined, and People is not drawn.
  const group = groups[Math.min(chosen, groups.length - 1)];

  function turnTo(next: View) {
    // Without this, tapping the view that is already open would throw the reader back to its first
    // group.
    if (next === view) return;
    setView(next);
    setChosen(0);
  }

  // The view is the key of the scroll row, so a change of view mounts a new one and the scroll
  // position of the old row is not carried over.
  return (
    <>
      <Chips>
        <Chip selected={view === "era"} onClick={() => turnTo("era")}>
          {t("compendium.tabEra")}
        </Chip>
        <Chip selected={view === "domain"} onClick={() => turnTo("domain")}>
          {t("compendium.tabDomain")}
        </Chip>
      </Chips>
      <ScrollView key={view} sideways className={styles.groups}>
        {groups.map(({ code, collected, available }, index) => (
          <button key={code} type="button" aria-pressed={index === chosen} onClick={() => setChosen(index)}>
            <span>{codeText(`compendium.${view}`, code, code)}</span>
            <span>{t("compendium.sectionProgress", { collected, available })}</span>
          </button>
        ))}
      </ScrollView>
      {group && <People group={group} />}
    </>
  );
}

function People({ group: { items, collected, available } }: { group: Group }) {
  const { t } = useTranslation();
  // A group can have counts without having its people listed. Progress takes a fraction, so 1 of 4
  // becomes 25 per cent and then 0.25.
  if (!items.length) {
    return (
      <Card>
        <p>{t("compendium.collectedOfTotal", { collected, total: available })}</p>
        <Progress done={percentOf(collected, available) / 100} height={8} className={styles.bar} />
        <p className={styles.hint}>{t("compendium.emptyHint")}</p>
      </Card>
    );
  }
  // A person not yet collected gets a blank volume without name, years or trade, so the list does
  // not tell who is missing.
  return (
    <ul className={styles.people}>
      {items.map((person) => (
        <li key={person.id}>
          {person.is_collected ? (
            <Volume
              cloth={cloths[person.tier] ?? cloths.king}
              title={person.name}
              mark={t("compendium.collected")}
              years={yearsOf(person)}
              note={person.occupation}
              line={person.tagline}
            />
          ) : (
            <MissingVolume note={t("compendium.locked")} />
          )}
        </li>
      ))}
    </ul>
  );

  // Declared after the return, which works because function declarations are hoisted; it stays
  // inside People to use its t. Without a birth year the death year is not shown either.
  function yearsOf({ birth_year: birth, death_year: death }: Group["items"][number]) {
    if (!birth) return "—";
    return death ? t("compendium.lifeYears", { birth, death }) : t("compendium.lifeYearsAlive", { birth });
  }
}
