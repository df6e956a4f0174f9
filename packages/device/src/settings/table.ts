/**
 * Every setting of the app with its default for the local sandbox. A build for real members (`ENV` "staging" or
 * "production") has no defaults for the settings listed in `requiredSettings`.
 */
export const sandboxSettings = {
  ENV: "sandbox",
  API_URL: "http://127.0.0.1:4000",
  STRIPE_KEY: "",
  SEGMENT_WRITE_KEY: "",
};

export type Settings = typeof sandboxSettings;
export type SettingName = keyof Settings;

const settingNames = Object.keys(sandboxSettings) as SettingName[];

const requiredSettings: SettingName[] = ["API_URL", "STRIPE_KEY", "SEGMENT_WRITE_KEY"];

export const isRealEnvironment = (env: string): boolean => env === "production" || env === "staging";

/** The settings that a build takes from its environment. */
export const readSettings = (environment: Record<string, string | undefined>): Settings => {
  const settings = { ...sandboxSettings };
  for (const name of settingNames) {
    const value = environment[name]?.trim();
    if (value) settings[name] = value;
    else if (isRealEnvironment(environment.ENV ?? "") && requiredSettings.includes(name)) settings[name] = "";
  }
  return settings;
};

/** What is wrong with the settings, one sentence for each fault; nothing when the app can start with them. */
export const getSettingsFaults = (settings: Settings): string[] => {
  const faults = requiredSettings
    .filter((name) => isRealEnvironment(settings.ENV) && !settings[name])
    .map((name) => `${name} is missing: set it in the environment of the build.`);
  if (settings.API_URL && !/^https?:\/\/[^/\s]+/.test(settings.API_URL)) {
    faults.push(`API_URL has to be an http or https address, and "${settings.API_URL}" is none.`);
  }
  return faults;
};
