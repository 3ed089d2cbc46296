import { memo } from "react";
import { useLoaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { Neighbors } from "#/components/book/Neighbors";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { ProseHeading, ProseQuote, RichText } from "#/components/prose/Prose";
import { ProseList, ProseTable } from "#/components/prose/Written";
import { UserPage } from "#/components/UserPage";
import { contentsOf, userGuideIntroId } from "#/content/guide/contents";
import {
  type UserGuideDoc,
  type UserGuideNode,
  type UserGuideSection,
  userGuideDocFor,
} from "#/content/guide/documents";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { depth, relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./chapter.module.css";

/** One entry of the manual: how to use it, a chapter or the glossary. */
export default function UserGuideChapter() {
  const { t, language } = useTranslation();
  const loaded = useLoaded(() => userGuideDocFor(language), { guests: true, once: true });
  return (
    <UserPage title={t("compendium.userGuideTitle")} loaded={loaded}>
      {(doc) => <Chapter doc={doc} />}
    </UserPage>
  );
}

function Chapter({ doc }: { doc: UserGuideDoc }) {
  const { t, language } = useTranslation();
  const page = usePage<"pages/user-guide-chapter/index">();
  const zh = !isEnLang(language);
  const contents = contentsOf(doc);
  const place = Math.max(
    0,
    contents.findIndex(({ id }) => id === page.values.ch),
  );
  const { id, no, title } = contents[place] as (typeof contents)[number];
  const neighbor = (label: string, at: number) => ({
    label,
    title: contents[at]?.nav,
    onOpen: () => page.replace("pages/user-guide-chapter/index", { ch: contents[at]?.id }),
  });
  const chapter = [...doc.chapters, doc.glossary].find((one) => one.id === id);
  const before: UserGuideNode[] =
    id === userGuideIntroId ? doc.intro.map((text) => ({ kind: "p", text })) : (chapter?.nodes ?? []);
  return (
    <Column>
      <div className={styles.head}>
        <span>{no}</span>
        <h2>{title}</h2>
      </div>
      {before.length > 0 && (
        <Card>
          <Nodes nodes={before} zh={zh} />
        </Card>
      )}
      {chapter?.sections.map((section) => (
        <Section key={section.id} section={section} zh={zh} />
      ))}
      <Neighbors
        before={neighbor(`← ${t("culture.prevChapter")}`, place - 1)}
        after={neighbor(`${t("culture.nextChapter")} →`, place + 1)}
      />
      <p className={styles.back}>
        <TextButton onClick={() => (depth() > 1 ? page.back() : relaunch("pages/user-guide/index"))}>
          ‹ {t("culture.back")}
        </TextButton>
      </p>
    </Column>
  );
}

const Section = memo(({ section, zh }: { section: UserGuideSection; zh: boolean }) => (
  <Card className={styles.section}>
    <ProseHeading>
      <RichText text={section.title} zh={zh} />
    </ProseHeading>
    <Nodes nodes={section.nodes} zh={zh} />
    {section.subs.map((sub) => (
      <div key={sub.title} className={styles.sub}>
        <h4>{sub.title}</h4>
        <Nodes nodes={sub.nodes} zh={zh} />
      </div>
    ))}
  </Card>
));

const Nodes = ({ nodes, zh }: { nodes: UserGuideNode[]; zh: boolean }) => (
  <div className={styles.text}>
    {nodes.map((node, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: written texts never change places
      <Node key={index} node={node} zh={zh} />
    ))}
  </div>
);

function Node({ node, zh }: { node: UserGuideNode; zh: boolean }) {
  const rich = (text: string) => <RichText text={text} zh={zh} />;
  switch (node.kind) {
    case "p":
      return <p>{rich(node.text)}</p>;
    case "quote":
      return (
        <ProseQuote>
          <p>{rich(node.text)}</p>
        </ProseQuote>
      );
    case "list":
      return (
        <ProseList ordered={node.ordered}>
          {node.items.map((item) => (
            <li key={item}>{rich(item)}</li>
          ))}
        </ProseList>
      );
    case "table":
      return <ProseTable head={node.head} rows={node.rows} zh={zh} />;
  }
}
