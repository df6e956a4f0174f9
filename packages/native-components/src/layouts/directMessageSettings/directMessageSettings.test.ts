import type { SettingsRecord } from "./DirectMessageSettings.operations";
import { normalizeSettings, type SettingName, toggleSetting } from "./DirectMessageSettings.utils";

const off = normalizeSettings({ id: 4, includeFollowers: null } as SettingsRecord);

test("'Everyone' switches all other settings on and off, and locks them while it is on", () => {
  const everyone = toggleSetting(off, "includeEveryone");
  expect(Object.values(everyone ?? {})).toEqual(Array(6).fill(true));
  expect(everyone && toggleSetting(everyone, "includeFollowers")).toBeNull();
  expect(everyone && toggleSetting(everyone, "includeEveryone")).toEqual(off);
});

test("switching on all other settings doesn't switch on 'Everyone'", () => {
  const others = (Object.keys(off) as SettingName[]).filter((name) => name !== "includeEveryone");
  const all = others.reduce((settings, name) => toggleSetting(settings, name) ?? settings, off);
  expect(Object.values(all).filter(Boolean)).toHaveLength(5);
  expect(all.includeEveryone).toBe(false);
});
