import type { ReactNode } from "react";
import { mediaUrl } from "#/app/api/address";
import { celebrityApi } from "#/app/api/celebrity";
import { useLoaded } from "#/app/useLoaded";
import { ThreadBook } from "#/components/book/ThreadBook";
import { ChatHead } from "#/components/chat/ChatHead";
import { Picture } from "#/components/Picture";
import { Plate } from "#/components/Plate";
import { useTranslation } from "#/locales";
import type { Partner } from "./partner";

interface PersonProps {
  name: string;
  size: number;
}

function Person({ name, size }: PersonProps) {
  const portrait = useLoaded(() => celebrityApi.getAvatar(name), { guests: true, once: true });
  return <Plate name={name} picture={mediaUrl(portrait.data?.url ?? "")} width={size} height={size} />;
}

function usePersonName(partner: Partner) {
  const { t } = useTranslation();
  return (partner.kind === "person" && partner.name) || t("ryne.defaultCelebName");
}

/** Beside each answer. */
export function Portrait({ partner }: { partner: Partner }) {
  const name = usePersonName(partner);
  if (partner.kind === "person") return <Person name={name} size={64} />;
  if (partner.kind === "book") return <ThreadBook width={64} />;
  return <Picture src="static/images/assets/rerod/01-rerod-rest.png" alt="" fit="contain" />;
}

interface HeadProps {
  partner: Partner;
  bare?: boolean;
  /** Switches. */
  children?: ReactNode;
}

export function Head({ partner, bare, children }: HeadProps) {
  const { t } = useTranslation();
  const name = usePersonName(partner);
  if (partner.kind === "mascot")
    return (
      <ChatHead bare={bare} name={t("home.rerodName")} line={t("home.rerodSlogan")}>
        {children}
      </ChatHead>
    );
  if (partner.kind === "person")
    return (
      <ChatHead portrait={<Person name={name} size={120} />} name={name} line={t("ryne.statusOnline")} />
    );
  const chapter = partner.about && `${t("reportQa.badgeLabel")} · ${t(partner.about.nameKey)}`;
  return (
    <ChatHead
      portrait={<ThreadBook width={120} />}
      name={t("reportQa.headerTitle")}
      line={chapter ?? undefined}
    />
  );
}
