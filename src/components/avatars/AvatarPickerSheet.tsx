/*
 * Wraps whatever it is given in a button that opens a bottom sheet of built-in avatars. The tab,
 * and under "occupation" the group chip as well, decide which presets the grid gets. A tap in the
 * grid hands the preset's stored form to the caller and closes the sheet. The chosen avatar is not
 * kept here: it comes back through `value`, which marks the pressed cell and tells which group to
 * show.
 */
import { type ReactNode, useState } from "react";
import {
  avatarCategoryTabs,
  occupationGroups,
  type PresetAvatar,
  presetAvatarCatalogue,
} from "#/app/avatars/catalogue";
import {
  getAvatarsByCategory,
  getOccupationAvatarsByGroup,
  getPresetAvatar,
  presetValue,
} from "#/app/avatars/lookup";
import { genderNote, groupLabel, presetName } from "#/app/avatars/names";
import { BottomSheet } from "#/components/BottomSheet";
import { Chip, Chips } from "#/components/Chip";
import { Tabs } from "#/components/Tabs";
import { useTranslation } from "#/locales";
import styles from "./AvatarPickerSheet.module.css";
import { PresetAvatarView } from "./UserAvatar";

/**
 * Taken from the catalogue's own tabs, so the state below can only hold a key that has a tab.
 */
type Tab = (typeof avatarCategoryTabs)[number]["key"];

interface AvatarPickerSheetProps {
  /** The stored avatar, "" for none. */
  value: string;
  /** Gets "preset:" and an id. The picker itself saves nothing. */
  onChange(value: string): void;
  /** For screen readers, when what is tapped holds no words. */
  label?: string;
  /** What is tapped to open the sheet. */
  children: ReactNode;
}

export function AvatarPickerSheet({ value, onChange, label, children }: AvatarPickerSheetProps) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // Kept while the sheet is closed: it opens again where one left it.
  const [tab, setTab] = useState<Tab>("occupation");
  // Matters only under "occupation". The fallback "" stands for an empty list of groups.
  const [group, setGroup] = useState<string>(occupationGroups[0] ?? "");

  function chooseTab(next: Tab) {
    setTab(next);
    // Coming to this tab leads to the group of the current avatar, even if another chip was chosen
    // before. Without a built-in avatar, or with one that has no group, it is the first group.
    if (next === "occupation") setGroup(getPresetAvatar(value)?.group ?? occupationGroups[0] ?? "");
  }

  return (
    <>
      <button
        type="button"
        className={styles.trigger}
        aria-haspopup="dialog"
        aria-label={label}
        onClick={() => setOpen(true)}
      >
        {children}
      </button>
      <BottomSheet open={open} onClose={() => setOpen(false)} title={t("login.chooseAvatar")}>
        <Tabs
          label={t("login.chooseAvatar")}
          tabs={avatarCategoryTabs.map(({ key, i18nKey }) => ({ key, label: t(i18nKey) }))}
          value={tab}
          onChoose={chooseTab}
        />
        {tab === "occupation" && (
          <Chips>
            {occupationGroups.map((name) => (
              <Chip key={name} selected={name === group} onClick={() => setGroup(name)}>
                {groupLabel(name)}
              </Chip>
            ))}
          </Chips>
        )}
        <AvatarGrid
          presets={tab === "occupation" ? getOccupationAvatarsByGroup(group) : getAvatarsByCategory(tab)}
          value={value}
          onPick={(preset) => {
            // Tapping the avatar that is already chosen is told to the caller too.
            onChange(presetValue(preset));
            setOpen(false);
          }}
        />
        <p className={styles.hint}>{t("login.avatarSheetHint", { count: presetAvatarCatalogue.length })}</p>
      </BottomSheet>
    </>
  );
}

interface AvatarGridProps {
  presets: PresetAvatar[];
  value: string;
  onPick(preset: PresetAvatar): void;
}

/**
 * A cell is pressed when its preset, in stored form, equals `value`, so an uploaded picture or ""
 * leaves all cells unpressed.
 */
function AvatarGrid({ presets, value, onPick }: AvatarGridProps) {
  return (
    <div className={styles.grid}>
      {presets.map((preset) => (
        <button
          key={preset.id}
          type="button"
          className={styles.cell}
          aria-pressed={presetValue(preset) === value}
          onClick={() => onPick(preset)}
        >
          <PresetAvatarView preset={preset} className={styles.picture} />
          <span className={styles.name}>
            {presetName(preset)}
            {genderNote(preset)}
          </span>
        </button>
      ))}
    </div>
  );
}
