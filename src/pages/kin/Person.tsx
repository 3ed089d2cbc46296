import { type ReactNode, useState } from "react";
import { aiChatApi } from "#/app/api/chat";
import { birthdayOf, nameOf, nationalityOf, occupationOf, tierLabel, yearsOf } from "#/app/kin/celebrity";
import { kinPoster } from "#/app/share/kinPoster";
import { useSharePoster } from "#/app/share/useSharePoster";
import { useSend } from "#/app/useSend";
import { Button, TextButton } from "#/components/Button";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Compliment } from "#/components/famous/Compliment";
import { FamousPerson } from "#/components/famous/FamousPerson";
import { Leaf } from "#/components/Leaf";
import { LineIcon, type LineIconName } from "#/components/LineIcon";
import { Pictograph } from "#/components/pictographs";
import { SectionTitle } from "#/components/SectionTitle";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import { Charts } from "./Charts";
import styles from "./Person.module.css";
import { TierSheet } from "./TierSheet";
import type { Kin } from "./useKin";

interface PersonProps {
  kin: Kin;
  match: CelebrityMatch;
  person: Celebrity;
}

/** Who was born on the reader's day, and what the two have in common. */
export function Person({ kin, match, person }: PersonProps) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  const { month, day } = birthdayOf(person.birth_date);
  const facts = [
    t("kin.birthDate", { month, day }),
    yearsOf(person),
    t("kin.nationality", { nationality: nationalityOf(person, english) }),
    occupationOf(person, english),
  ];
  const [explains, setExplains] = useState(false);

  return (
    <Leaf>
      <div className={styles.content} data-leaving={kin.isSwitching || undefined} aria-busy={kin.isSwitching}>
        <div className={styles.tier}>
          <span>
            {tierLabel(person.tier)}
            <button
              type="button"
              className={`${styles.help} reach`}
              aria-label={t("kin.tierHelp")}
              onClick={() => setExplains(true)}
            >
              ?
            </button>
          </span>
          <TextButton disabled={kin.isCollecting} onClick={() => kin.collect(person)}>
            {person.is_collected ? `★ ${t("kin.collected")}` : `☆ ${t("kin.collect")}`}
          </TextButton>
        </div>
        <FamousPerson person={person} facts={facts} />
        <Words match={match} />
        <p className={styles.divider}>{t("kin.divider").replace(/─/g, "").trim()}</p>
        <Charts match={match} person={person} user={kin.user} />
        <hr />
        <Foot kin={kin} match={match} person={person} />
      </div>
      <TierSheet open={explains} onClose={() => setExplains(false)} />
    </Leaf>
  );
}

/** What the backend writes about the two charts. */
function Words({ match }: { match: CelebrityMatch }) {
  const { t } = useTranslation();
  const { compliment, resonance_points: points = [], bazi_link, knowledge_tip } = match;
  return (
    <>
      <Compliment>{compliment}</Compliment>
      {points.length > 0 && (
        <>
          <hr />
          <SectionTitle>{t("kin.resonanceTitle")}</SectionTitle>
          <ul className={styles.points}>
            {points.map(({ icon, title, desc }) => (
              <li key={title}>
                <Pictograph className={styles.icon}>{icon}</Pictograph>
                <div>
                  <p className={styles.point}>{title}</p>
                  <p>
                    <ChineseTerms>{desc}</ChineseTerms>
                  </p>
                </div>
              </li>
            ))}
          </ul>
        </>
      )}
      {bazi_link && (
        <Further title={t("kin.baziLinkTitle")}>
          <ChineseTerms>{bazi_link}</ChineseTerms>
        </Further>
      )}
      {knowledge_tip && (
        <div className={styles.tip}>
          <Pictograph className={styles.icon}>{t("kin.knowledgeTipIcon")}</Pictograph>
          <p>
            <ChineseTerms>{knowledge_tip}</ChineseTerms>
          </p>
        </div>
      )}
    </>
  );
}

const Further = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <hr />
    <SectionTitle>{title}</SectionTitle>
    <p>{children}</p>
  </>
);

/** How well the two match, and what to do next. */
function Foot({ kin, match, person }: PersonProps) {
  const { t, language } = useTranslation();
  const page = usePage();
  const [share, isSharing] = useSharePoster();
  const [send, isOpening] = useSend();
  const score = match.match_score;
  const stars = Math.min(5, Math.max(0, Math.floor(score / 20)));

  async function chat() {
    const sent = await send(() => aiChatApi.createSession({ celeb_id: person.id }), {
      failed: t("kin.chatFailed"),
    });
    const { session_id } = sent?.answer ?? {};
    if (session_id)
      await page.open("pages/ai-chat/index", { session_id, celeb_name: nameOf(person, isEnLang(language)) });
  }

  return (
    <>
      <div className={styles.score}>
        <span>{t("kin.matchScoreLabel")}</span>
        <span className={styles.stars} aria-hidden="true">
          {"★".repeat(stars)}
          {"☆".repeat(5 - stars)}
        </span>
        <span className={styles.percent}>{score}%</span>
      </div>
      <div className={styles.buttons}>
        <IconButton
          icon="star"
          text={t(person.is_collected ? "kin.collected" : "kin.collect")}
          isOn={person.is_collected}
          busy={kin.isCollecting}
          onClick={() => kin.collect(person)}
        />
        <IconButton icon="user" text={t("kin.switchAnother")} busy={kin.isSwitching} onClick={kin.another} />
        <IconButton
          icon="share"
          text={t("kin.share")}
          busy={isSharing}
          onClick={() => share(kinPoster(match, person, language), kin.user)}
        />
        <Button className={styles.chat} busy={isOpening} onClick={chat}>
          {t("kin.chat")}
        </Button>
      </div>
    </>
  );
}

interface IconButtonProps {
  icon: LineIconName;
  text: string;
  isOn?: boolean;
  busy: boolean;
  onClick(): void;
}

const IconButton = ({ icon, text, isOn, busy, onClick }: IconButtonProps) => (
  <button
    type="button"
    className={styles.icons}
    data-on={isOn || undefined}
    aria-busy={busy || undefined}
    onClick={onClick}
  >
    <LineIcon name={icon} />
    {text}
  </button>
);
