import { useState } from "react";
import { extensionApi } from "#/app/api/extension";
import { useLoaded } from "#/app/useLoaded";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { UserPage } from "#/components/UserPage";
import { type TextKey, useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Chapter } from "./Chapter";
import styles from "./extensionChapter.module.css";
import { type ChapterName, readRoute } from "./rules";

const titles: Record<ChapterName, { title: TextKey; summary: TextKey }> = {
  shensha: { title: "extChapter.chapters.shensha.title", summary: "extChapter.chapters.shensha.summary" },
  xingchong: {
    title: "extChapter.chapters.xingchong.title",
    summary: "extChapter.chapters.xingchong.summary",
  },
  changsheng: {
    title: "extChapter.chapters.changsheng.title",
    summary: "extChapter.chapters.changsheng.summary",
  },
  yingqi: { title: "extChapter.chapters.yingqi.title", summary: "extChapter.chapters.yingqi.summary" },
};

/** One of the four chapters that each month adds to the book: a figure and what it means. */
export default function ExtensionChapter() {
  const { t } = useTranslation();
  const { values } = usePage<"pages/extension-chapter/index">();
  const [{ year, month, chapter }] = useState(() => readRoute(values));
  const chapters = useLoaded(async () => (await extensionApi.getMonthly(year, month)).chapters ?? []);

  return (
    <UserPage
      title={t("extChapter.pageTitle")}
      loaded={chapters}
      waiting={t("extChapter.computing")}
      failed={t("extChapter.loadFailed")}
    >
      {(list) => {
        const record = list.find((entry) => entry.chapter === chapter);
        return (
          <Column>
            <Card>
              <div className={styles.head}>
                <h1 className={styles.title}>{record?.title || t(titles[chapter].title)}</h1>
                <span className={styles.month} lang="zh">
                  {record?.content.month_ganzhi}
                </span>
              </div>
              {record ? <Chapter record={record} /> : <p>{t(titles[chapter].summary)}</p>}
            </Card>
          </Column>
        );
      }}
    </UserPage>
  );
}
