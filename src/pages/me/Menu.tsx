/*
 * Lists the rows of the user's menu as data and draws one list row for each. Most rows open a
 * page, while others open the store rating, offer a support mail or set the state that opens the
 * voice sheet. That sheet stands beside the rows and reports its closing back to the same state.
 */
import { useState } from "react";
import { openStoreRating } from "#/app/storeRating";
import { Rows } from "#/components/Card";
import { LineIcon, type LineIconName } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { offerSupportEmail } from "#/components/offerSupportEmail";
import { type TextKey, useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { VoiceSheet } from "./VoiceSheet";

interface Entry {
  icon: LineIconName;
  /**
   * Serves as the row's React key as well as its title, so two entries must not share a text.
   */
  text: TextKey;
  /**
   * The result goes unused, so handlers that return nothing and handlers that return a promise
   * both fit.
   */
  act(): unknown;
}

export function Menu() {
  const { t } = useTranslation();
  const page = usePage();
  const [voiceOpen, setVoiceOpen] = useState(false);
  const entries: Entry[] = [
    { icon: "bell", text: "me.menuPush", act: () => page.open("pages/push/index") },
    { icon: "volume", text: "me.menuRerodVoice", act: () => setVoiceOpen(true) },
    { icon: "gear", text: "me.menuSettings", act: () => page.open("pages/settings/index") },
    { icon: "info", text: "me.menuAbout", act: () => page.open("pages/about/index") },
    { icon: "star", text: "me.menuRate", act: openStoreRating },
    {
      icon: "chat",
      text: "me.menuSupport",
      act: () => offerSupportEmail(t("me.supportTitle"), t("me.supportDesc")),
    },
  ];
  return (
    <>
      <Rows>
        {entries.map(({ icon, text, act }) => (
          <ListRow key={text} icon={<LineIcon name={icon} size={20} />} title={t(text)} onClick={act} />
        ))}
      </Rows>
      <VoiceSheet open={voiceOpen} onClose={() => setVoiceOpen(false)} />
    </>
  );
}
