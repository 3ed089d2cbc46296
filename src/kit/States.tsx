/*
 * Shows the pieces that stand in for content: while it loads, when there is none, when it failed,
 * and the hints around it. As the module is loaded it clears one key from the device's store,
 * before `States` can be drawn for the first time. The component itself keeps no state, and its
 * callbacks are empty, so that the samples can be pressed without loading anything.
 */
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { EmptyState } from "#/components/EmptyState";
import { ErrorState } from "#/components/ErrorState";
import { GuideTip } from "#/components/GuideTip";
import { Lacking } from "#/components/Lacking";
import { LoadingSign } from "#/components/PageLoading";
import { Skeleton } from "#/components/Skeleton";
import { deviceStore } from "#/platform/stores";
import { Specimen, say } from "./Specimen";

// Seen once, a tip never comes back.
deviceStore.remove("guide_seen_kit");

/**
 * The `feature` given to `GuideTip` below is the last part of the key removed above; change the
 * two together. The removal runs once per page load and not at each drawing, so a tip that was
 * dismissed isn't reset by a mere redraw.
 */
export function States() {
  return (
    <>
      <Specimen name="骨架">
        <Card>
          <Skeleton />
        </Card>
      </Specimen>
      <Specimen name="载入">
        <Card>
          <LoadingSign text={say("正在为你排盘…", "Casting your chart…")} />
        </Card>
      </Specimen>
      <Specimen name="空">
        <Card>
          <EmptyState mark="空" text={say("还没有收藏的星主", "Nobody in your collection yet")}>
            <TextButton leads>{say("去契宿看看", "Have a look at Same Stars")}</TextButton>
          </EmptyState>
        </Card>
      </Specimen>
      <Specimen name="出错">
        <Card>
          <ErrorState
            title={say("网络不太稳，没能取到命盘", "The network is shaky: no chart came")}
            onRetry={() => {}}
          />
        </Card>
      </Specimen>
      <Specimen name="缺了几样">
        <Lacking loads={[{ state: "failed", load: async () => {} }]} />
      </Specimen>
      <Specimen name="引导">
        <GuideTip
          feature="kit"
          text={say(
            "每日签到一次，签文按月收进百签录。",
            "Check in once a day: your signs are kept month by month.",
          )}
        />
      </Specimen>
      <Specimen name="页脚">
        <DisclaimerFooter variant="insight" />
      </Specimen>
    </>
  );
}
