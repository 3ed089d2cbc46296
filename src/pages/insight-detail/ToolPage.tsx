/*
 * Puts together the page of the reading tools: tabs, heading, form and answer. All state comes
 * from one hook, whose result is also spread into the forms. Choosing a tab changes the tool, and
 * submitting leads to an answer below the form. An open tarot picking takes the place of the form,
 * and a running coin cast that of the answer.
 */
import { inTabs, tools } from "#/app/readings/tools";
import { Button } from "#/components/Button";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { Leaf } from "#/components/Leaf";
import { SignedOut } from "#/components/SignedOut";
import { Tabs } from "#/components/Tabs";
import { useTranslation } from "#/locales";
import { SubjectFold } from "./forms/SubjectFold";
import { CoinCast } from "./lines/CoinCast";
import { Results } from "./Results";
import { ToolForm } from "./ToolForm";
import { ToolHead } from "./ToolHead";
import styles from "./ToolPage.module.css";
import { TarotPicking } from "./tarot/TarotPicking";
import { useTools } from "./useTools";

/** Six tools, each with its form and its last reading. */
export function ToolPage() {
  const { t } = useTranslation();
  const its = useTools();
  const { tool, tarot, cast, answer } = its;
  // Stands after the hooks, since React needs them called in the same order on each render.
  if (its.isSignedOut) return <SignedOut />;
  // The cast counts only under its own tool. The tool is also the key of form and results, so a
  // change of tab mounts both anew.
  const isCasting = tool === "iching" && cast.isCasting;
  return (
    <Column>
      <Tabs
        label={t("navBar.titles.insightDetail")}
        tabs={inTabs.map((key) => ({ key, label: t(tools[key].names.tab) }))}
        value={tool}
        onChoose={its.choose}
      />
      <ToolHead tool={tool} fan={tool === "tarot" && !tarot.isOpen} />
      {tarot.isOpen ? (
        <TarotPicking picking={tarot} />
      ) : (
        <div key={tool} className={styles.form}>
          <Leaf className={styles.fields}>
            <ToolForm {...its} />
          </Leaf>
          {(tool === "iching" || tool === "tarot") && <SubjectFold {...its} />}
          <Button busy={its.isBusy} onClick={its.submit}>
            {t(its.isReading ? "insight.submitting" : "insight.submitBtn")}
          </Button>
        </div>
      )}
      <div id="answer" className={styles.answer}>
        {isCasting ? <CoinCast cast={cast} /> : answer && <Results key={tool} tool={tool} answer={answer} />}
      </div>
      <DisclaimerFooter variant="insight" />
    </Column>
  );
}
