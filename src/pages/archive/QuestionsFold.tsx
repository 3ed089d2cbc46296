import { TextButton } from "#/components/Button";
import { StepLine } from "#/components/book/StepLine";
import { EmptyState } from "#/components/EmptyState";
import { Pictograph } from "#/components/pictographs";
import { getReportQaChapterMeta } from "#/components/reportChapters";
import type { ChartArchive } from "#/contract/chart";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Kept } from "./Kept";
import { KeptFold } from "./KeptFold";

interface QuestionsFoldProps {
  total: number;
  questions: ChartArchive["qa_list"];
}

/** What the reader has asked about the chapters of their book. */
export function QuestionsFold({ total, questions }: QuestionsFoldProps) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <KeptFold name="reportqa" title={t("archive.sectReportQaWithCount", { count: total })}>
      {questions.length === 0 ? (
        <EmptyState mark="💬" title={t("archive.reportQaEmptyTitle")} text={t("archive.reportQaEmptyDesc")}>
          <TextButton leads onClick={() => page.open("pages/fate-book-x2/index")}>
            {t("archive.reportQaEmptyCta")}
          </TextButton>
        </EmptyState>
      ) : (
        <StepLine
          steps={questions.map(({ id, chapter_key, question, answer, created_at }) => ({
            key: id,
            badge: <Pictograph>💬</Pictograph>,
            content: (
              <Kept
                title={t(getReportQaChapterMeta(chapter_key)?.nameKey ?? "archive.reportQaLabel")}
                time={created_at}
                first={question}
                second={answer}
              />
            ),
          }))}
        />
      )}
    </KeptFold>
  );
}
