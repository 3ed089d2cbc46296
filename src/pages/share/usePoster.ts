/*
 * Finds the record to be shared, draws its poster and saves the image. On opening, the record and
 * its saved template are settled and the first drawing is booked; choose and drawAgain later go
 * through the same draw, which runs a single loop fed by wish. What the loop must read or reuse
 * across renders lies in refs, while state holds what the page displays.
 */
import { useRef, useState } from "react";
import { shareLogApi } from "#/app/api/people";
import { resolveAvatar } from "#/app/avatars/resolve";
import { saveImage } from "#/app/saveImage";
import type { ShareData } from "#/app/share/records";
import { toastFailure } from "#/app/toastFailure";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { canvasToAddress } from "#/platform/canvas";
import { confirm, toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { useClosed, useOpened, usePage } from "#/platform/page";
import { choosePhoto, reducePhoto } from "#/platform/photo";
import { deviceStore } from "#/platform/stores";
import type { PosterUserInfo } from "#/share/infoCard";
import { drawPoster } from "#/share/poster";
import { posterCanvasH, posterCanvasW } from "#/share/size";
import { findTemplate, getSavedTemplate, type PosterTemplate, saveTemplate } from "#/share/templates";
import { askAgain, resolveShareData } from "./record";
import { posterUserInfo } from "./userInfo";

/** Until the page has come in. */
const drawAfterMs = 300;

/** The poster of the record that was handed over: drawn, drawn anew in another look, and saved. */
export function usePoster() {
  const page = usePage<"packageShare/pages/share/index">();
  const [record, setRecord] = useState<ShareData | null>();
  const [template, setTemplate] = useState<PosterTemplate>();
  const [poster, setPoster] = useState("");
  const [drawing, setDrawing] = useState(false);
  const [saving, save] = useBusy();
  // Kept as a promise so that another look reuses the owner's lines. Once set, it also tells draw
  // that this is no longer the first attempt.
  const info = useRef<Promise<PosterUserInfo>>(undefined);
  const wish = useRef<{ record: ShareData; template: PosterTemplate }>(undefined);
  // Ids of the templates already reported, so saving the same look twice on this page counts once.
  const counted = useRef(new Set<string>());
  const isDrawing = useRef(false);
  const canvas = useRef<HTMLCanvasElement>(undefined);
  // Mirrors poster in a ref, so that show and the closing callback revoke the current address
  // whichever render they come from.
  const address = useRef("");

  // An object URL holds its image in memory until it is revoked, so the previous one is released
  // as the next takes its place.
  function show(next: string) {
    URL.revokeObjectURL(address.current);
    address.current = next;
    setPoster(next);
  }
  useClosed(() => URL.revokeObjectURL(address.current));

  /** One at a time; of all that is wished for meanwhile only the last is drawn. */
  async function draw(record: ShareData, template: PosterTemplate) {
    wish.current = { record, template };
    // The running loop will pick up the wish, so this call returns before its poster is drawn. If
    // B and then C are chosen while A is being drawn, C overwrites B and the loop goes from A
    // straight to C.
    if (isDrawing.current) return;
    isDrawing.current = true;
    setDrawing(true);
    while (wish.current && !page.isClosed()) {
      const { record: given, template } = wish.current;
      // Cleared before the first await, so that a wish found further down can only be a newer one.
      wish.current = undefined;
      try {
        const record = info.current ? await askAgain(given) : given;
        // askAgain returns the same object when it has nothing better, so comparing identity is
        // enough. A new record may carry other owner data, hence the lines are built again.
        if (record !== given) {
          info.current = undefined;
          setRecord(record);
        }
        info.current ??= posterUserInfo(record);
        const photo = template.id === "custom" ? deviceStore.get("custom_bg_path") : undefined;
        const avatar = resolveAvatar(record.userAvatarUrl);
        const look = { template, photo, info: await info.current, avatar, canvas: canvas.current };
        canvas.current = await drawPoster(record, look);
        const file = await canvasToAddress(canvas.current);
        // An image that is outdated by a newer wish or a closed page never reaches show, so its
        // address has to be released here.
        if (wish.current || page.isClosed()) URL.revokeObjectURL(file);
        else show(file);
      } catch (error) {
        log.error("[share] the poster could not be drawn", error);
        // With a newer wish waiting, the loop simply goes on to it and the failure is only logged.
        if (!wish.current && !page.isClosed()) toastFailure(error, t("share.drawFailed"));
      }
    }
    isDrawing.current = false;
    setDrawing(false);
  }

  useOpened(async () => {
    const { type, invite_code } = page.values;
    const found = await resolveShareData(type, invite_code).catch((error) => {
      log.error("[share] no record", error);
      return null;
    });
    if (page.isClosed()) return;
    setRecord(found);
    if (!found) return toast(t("share.noData"));
    const id = getSavedTemplate(found.type);
    // The photo goes with its owner's session, the choice stays on the device.
    const saved = findTemplate(found.type, id === "custom" && !deviceStore.get("custom_bg_path") ? "" : id);
    setTemplate(saved);
    page.after(drawAfterMs, () => draw(found, saved));
  });

  // Gives true only once the reduced photo is in the store, because draw reads it from there. No
  // photo, a closed page or a failure gives false, and choose then keeps the current template.
  async function takePhoto() {
    const photo = await choosePhoto();
    if (!photo) return false;
    try {
      const small = await reducePhoto(photo, 1.5 * posterCanvasW, 1.5 * posterCanvasH("divination"));
      if (page.isClosed()) return false;
      if (!deviceStore.set("custom_bg_path", small)) throw new Error("No room for the photo");
      return true;
    } catch (error) {
      log.warn("[share] the photo could not be kept", error);
      toast(t("share.customBgFail"));
      return false;
    }
  }

  async function choose(next: PosterTemplate) {
    if (!record || next.id === template?.id) return;
    if (next.id === "custom" && !(await takePhoto())) return;
    setTemplate(next);
    saveTemplate(record.type, next.id);
    void draw(record, next);
  }

  async function drawAgain() {
    if (record && template) await draw(record, template);
  }

  const keep = () =>
    save(async () => {
      if (!record || !poster) return toast(t("share.imageGenerating"));
      try {
        const { ok } = await saveImage(poster, `lumivar_${Date.now()}.png`);
        if (!ok) return;
        toast(t("share.saved"), { icon: "success" });
        // Reached only after a successful save. The report isn't awaited, and its failure is
        // logged without troubling the user.
        if (!template || counted.current.has(template.id)) return;
        counted.current.add(template.id);
        shareLogApi.report(record.type).catch((error) => log.warn("[share] not counted", error));
      } catch (error) {
        log.error("[share] the poster could not be saved", error);
        await confirm({ title: t("share.saveFailed"), content: t("share.saveFailHint"), cancel: false });
      }
    });

  return { record, template, poster, drawing, saving, choose, drawAgain, keep };
}
