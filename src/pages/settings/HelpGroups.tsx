import { feedbackEmail, supportEmail } from "#/app/settings";
import { Rows } from "#/components/Card";
import { copyWithToast } from "#/components/copying";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";

export function HelpGroups() {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <>
      <Rows title={t("settings.feedbackAndAgreement")}>
        <ListRow
          icon={<LineIcon name="chat" size={19} />}
          title={t("settings.feedback")}
          leads={false}
          onClick={() => copyWithToast(feedbackEmail(), t("settings.feedbackEmailCopied"))}
        />
        <ListRow
          icon={<LineIcon name="lock" size={19} />}
          title={t("settings.privacyPolicy")}
          onClick={() => page.open("pages/about/index", { type: "privacy" })}
        />
        <ListRow
          icon={<LineIcon name="order" size={19} />}
          title={t("settings.userAgreement")}
          onClick={() => page.open("pages/about/index", { type: "agreement" })}
        />
      </Rows>
      <Rows title={t("settings.contactUs")}>
        <ListRow
          icon={<LineIcon name="mail" size={19} />}
          title={t("settings.supportEmail")}
          value={supportEmail()}
          leads={false}
          onClick={() => copyWithToast(supportEmail(), t("settings.emailCopied"))}
        />
      </Rows>
    </>
  );
}
