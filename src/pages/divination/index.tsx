import { Column } from "#/components/Column";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { Scene } from "#/components/Scene";
import { useTranslation } from "#/locales";
import { Below } from "./Below";
import { Sign } from "./Sign";
import { Tube, TubeWords } from "./Tube";
import { useStick } from "./useStick";

/** The tube of sticks in front of the moon, or the sign that has been drawn from it today. */
export default function SignStick() {
  const { t } = useTranslation();
  const own = useStick();
  const { poem } = own.stick;
  const isDrawn = poem !== undefined && !own.phase;
  const title = t("divination.pageTitle");

  // The one fills the screen and the other doesn't.
  if (own.isComing)
    return (
      <>
        <NavBar title={title} theme="dark" />
        <PageLoading />
      </>
    );
  return (
    <>
      <Scene tall={!isDrawn} bar={{ title }} title={title} note={t("divination.pageSubtitle")}>
        {!isDrawn && <Tube own={own} />}
      </Scene>
      {isDrawn ? (
        <Column>
          <Sign poem={poem} own={own} />
          <Below own={own} />
        </Column>
      ) : (
        <TubeWords own={own} />
      )}
    </>
  );
}
