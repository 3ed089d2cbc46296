import { archiveApi } from "#/app/api/chart";
import { useLoaded } from "#/app/useLoaded";
import { Column } from "#/components/Column";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { ArchiveHead } from "./ArchiveHead";
import { BooksFold } from "./BooksFold";
import { ChartFold } from "./ChartFold";
import { QuestionsFold } from "./QuestionsFold";
import { TimelineFold } from "./TimelineFold";

/** All that the app knows and has told about a person, in one file. */
export default function Archive() {
  const { t } = useTranslation();
  const archive = useLoaded(archiveApi.getArchive);
  return (
    <UserPage
      title={t("navBar.titles.archive")}
      loaded={archive}
      waiting={t("insight.loading")}
      failed={t("insight.loadFailed")}
      retry={t("insight.retry")}
    >
      {(record) => (
        <Column>
          <ArchiveHead record={record} />
          <ChartFold chart={record.bazi} />
          <BooksFold record={record} />
          <TimelineFold entries={record.timeline ?? []} />
          <QuestionsFold total={record.qa_total ?? 0} questions={record.qa_list ?? []} />
        </Column>
      )}
    </UserPage>
  );
}
