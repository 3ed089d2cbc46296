import { useState } from "react";
import { appReleased, appVersion } from "#/app/settings";
import { Rows } from "#/components/Card";
import { ListRow } from "#/components/ListRow";
import { useTranslation } from "#/locales";
import { useOpened } from "#/platform/page";
import { findVersion, type Version } from "./version";

export function VersionRows() {
  const { t } = useTranslation();
  const [version, setVersion] = useState<Version>();
  useOpened(async () => setVersion(await findVersion()));
  return (
    <Rows title={t("about.versionTitle")}>
      <ListRow
        title={t("about.versionLabel")}
        value={version ? `${version.text} · ${t(version.origin)}` : appVersion}
      />
      <ListRow title={t("about.versionRelease")} value={appReleased} />
      <ListRow title={t("about.versionSource")} value={t("about.dataSource")} />
    </Rows>
  );
}
