import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { About } from "./About";
import { LegalText } from "./LegalText";
import { Notices } from "./Notices";

export default function AboutPages() {
  const { language } = useTranslation();
  const { type } = usePage<"pages/about/index">().values;
  if (type === "privacy" || type === "agreement") return <LegalText kind={type} language={language} />;
  return type === "notices" ? <Notices /> : <About />;
}
