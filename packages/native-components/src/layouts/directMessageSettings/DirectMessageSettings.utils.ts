import type { SettingsRecord } from "./DirectMessageSettings.operations";

export type SettingName = Exclude<keyof SettingsRecord, "id">;
export type Settings = Record<SettingName, boolean>;

const createUniformSettings = (isOn: boolean): Settings => ({
  includeConversations: isOn,
  includeEveryone: isOn,
  includeFollowers: isOn,
  includeInPersonAttendees: isOn,
  includeLiveStreamAttendees: isOn,
  includeSubscribers: isOn,
});

export const ALL_SETTINGS_OFF = createUniformSettings(false);

/** Converts the server's settings to those of the form. Missing settings are off. */
export const normalizeSettings = ({ id, ...stored }: SettingsRecord): Settings => {
  const settings = { ...ALL_SETTINGS_OFF };
  for (const name of Object.keys(settings) as SettingName[]) settings[name] = stored[name] ?? false;
  return settings;
};

/**
 * Returns the settings after a press on one of them. Returns null if "Everyone" is on, because it already
 * includes the pressed setting.
 */
export const toggleSetting = (settings: Settings, name: SettingName): Settings | null => {
  if (name === "includeEveryone") return createUniformSettings(!settings.includeEveryone);
  return settings.includeEveryone ? null : { ...settings, [name]: !settings[name] };
};

type Row = { name: SettingName; text: string; title: string };
type Section = { data: readonly Row[]; title: string };

const GENERAL: Section = {
  title: "GENERAL",
  data: [
    {
      name: "includeEveryone",
      text: "Anyone with a registered Quorvale account can DM you",
      title: "Everyone",
    },
    {
      name: "includeFollowers",
      text: "Anyone who follows you can DM you, even if they are not subscribed to you",
      title: "Followers",
    },
    { name: "includeSubscribers", text: "Anyone who is subscribed to you can DM you", title: "Subscribers" },
    {
      name: "includeConversations",
      text: "Anyone you initiate a conversation with can DM you",
      title: "Conversations",
    },
  ],
};

const ADVANCED: Section = {
  title: "ADVANCED",
  data: [
    {
      name: "includeInPersonAttendees",
      text: "Anyone who has attended one of your in-person classes can DM you",
      title: "In-Person Class Attendees",
    },
    {
      name: "includeLiveStreamAttendees",
      text: "Anyone who has attended one of your live-stream classes can DM you",
      title: "Live-Stream Class Attendees",
    },
  ],
};

export const getSettingSections = (isAdvancedOpen: boolean): readonly Section[] =>
  isAdvancedOpen ? [GENERAL, ADVANCED] : [GENERAL];
