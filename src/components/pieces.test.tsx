// @vitest-environment happy-dom
import { act, useState } from "react";
import { expect, test } from "vitest";
import { confirm } from "#/platform/feedback";
import { button, draw, find, press, tap } from "#/platform/testing";
import { BottomSheet } from "./BottomSheet";
import { Feedback } from "./feedback/Feedback";
import { PickerRow } from "./SmartPicker";
import { TextField } from "./TextField";

function SheetPage() {
  const [open, setOpen] = useState(false);
  const [year, setYear] = useState(1);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        open
      </button>
      <BottomSheet open={open} onClose={() => setOpen(false)} title="Birth">
        <PickerRow
          title="Year"
          shown={String(year)}
          range={["A", "B", "C"]}
          value={year}
          onChange={(change) => setYear(change.detail.value)}
        />
        <button type="button">save</button>
      </BottomSheet>
    </>
  );
}

test("a sheet keeps the focus in a circle and gives it back", async () => {
  await draw(<SheetPage />);
  await tap("open");
  const sheet = find("[role=dialog]");
  expect(document.activeElement).toBe(sheet);
  await press("Tab", true);
  expect(document.activeElement).toBe(button("save"));
  await press("Tab");
  expect(sheet.querySelector("button")).toBe(document.activeElement);
  await press("Escape");
  expect(document.activeElement).toBe(button("open"));
});

test("a picker is used with the keyboard alone, and Escape closes it before its sheet", async () => {
  await draw(<SheetPage />);
  await tap("open");
  await tap("Year");
  expect(document.activeElement?.textContent).toBe("B✓");
  await press("ArrowDown");
  expect(document.activeElement?.textContent).toBe("C");
  act(() => (document.activeElement as HTMLElement).click());
  expect(button("Year").textContent).toContain("2");
  expect(document.activeElement).toBe(button("Year"));
  await tap("Year");
  await press("Escape");
  expect(document.querySelector("[role=listbox]")).toBeNull();
  expect(find("[role=dialog]").parentElement?.dataset.leaving).toBeUndefined();
});

test("a dialog answers null to Escape and false to its safe button", async () => {
  await draw(<Feedback />);
  for (const [leave, answer] of [
    [() => press("Escape"), null],
    [() => tap("Not yet"), false],
    [() => tap("Draw"), true],
  ] as const) {
    let given: Promise<boolean | null> = Promise.resolve(null);
    act(() => {
      given = confirm({ title: "Another one?", cancelText: "Not yet", confirmText: "Draw" });
    });
    expect(find("[role=alertdialog]").contains(document.activeElement)).toBe(true);
    await leave();
    expect(await given).toBe(answer);
    expect(document.querySelector("[role=alertdialog]")).toBeNull();
  }
});

function NameField({ heard }: { heard: string[] }) {
  const [name, setName] = useState("静水");
  const hear = (text: string) => {
    heard.push(text);
    setName(text);
  };
  return <TextField label="Name" limit={4} value={name} onChange={hear} />;
}

test("a word that is being composed is cut only when it is done", async () => {
  const heard: string[] = [];
  await draw(<NameField heard={heard} />);
  const field = find<HTMLInputElement>("input");
  const type = (text: string) =>
    act(() => {
      // As the browser does it, past React's own setter.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
      field.setSelectionRange(text.length, text.length);
      field.dispatchEvent(new Event("input", { bubbles: true }));
    });
  act(() => void field.dispatchEvent(new CompositionEvent("compositionstart", { bubbles: true })));
  type("静水liu shen");
  expect(field.value).toBe("静水liu shen");
  type("静水流深了");
  act(() => void field.dispatchEvent(new CompositionEvent("compositionend", { bubbles: true })));
  expect(field.value).toBe("静水流深");
  expect(heard.every((text) => text.length <= 4)).toBe(true);
});
