/**
 * Every setting of the app with its default for the local sandbox. A build for real members (`ENV` "staging" or
 * "production") has no defaults for the settings listed in `requiredSettings`.
 */
export const sandboxSettings = {
  ENV: "sandbox",
  API_URL: "http://127.0.0.1:4000",
  STRIPE_KEY: "",
  SEGMENT_WRITE_KEY: "",
  STRIPE_MERCHANT_ID: "MERCHANT_ID",

  /** The image CDN, reached over https. */
  IMGIX_BASE_URL: "images.quorvale.test",
  WEB_SITE_URL: "https://www.quorvale.test",
  /** Where instructors sign up. */
  INSTRUCTOR_SIGNUP_URL: "https://teach.quorvale.test",
  /** Where instructors book a talk with the staff. */
  STAFF_MEETING_URL: "https://meet.quorvale.test",
  SUPPORT_EMAIL: "support@quorvale.test",
  /** Shows in the sign-up what an address looks like. */
  EXAMPLE_EMAIL: "anna@quorvale.test",
  /** Where the app can be downloaded from the stores. */
  APP_LINK: "https://link.quorvale.test/app",
  DEEP_LINKING_BASE_URL: "https://link.quorvale.test",
  /** Share links: a plain address wouldn't lead instructors back into the app. */
  STRIPE_CONNECT_RETURN_URL: "https://link.quorvale.test/stripe-connect-return",
  STRIPE_CONNECT_REFRESH_URL: "https://link.quorvale.test/stripe-connect-refresh",

  /** The host that takes the instructors' broadcasts. */
  STREAM_INGEST_HOST: "ingest.quorvale.test",

  /** Secrets of the short codes: members and instructors see the same code only under the same salt. */
  CLASS_BOOKING_SALT: "Quiet River Stone Garden",
  DUREZ_REFCODE_SALT: "slow boats on the lake",

  /** Numbers that the stores' reviewers sign in with; they pass as valid. */
  APPLE_TEST_NUMBER: "+10005550001",
  FB_TEST_NUMBER: "+10005550002",
  FB_TEST_NUMBER_2: "+10005550003",

  /** The servers that staff can choose from, in builds where the first setting is "true". The developers' own are listed as "anna=https://…, ben=https://…". */
  SHOW_ENVIRONMENT_PICKER: "",
  PRODUCTION_API_URL: "",
  STAGING_API_URL: "",
  DEVELOPER_API_URLS: "",

  /** Where a map stands before the phone knows its position. */
  DEFAULT_LATITUDE: "38.9072",
  DEFAULT_LONGITUDE: "-77.0369",
  DEFAULT_PLACE: "Washington, DC",
  /** Where a place is looked up on the map, and the way to it. */
  MAP_SEARCH_URL: "https://www.google.com/maps/search/",

  /** Where the older sign-up looks a city up. */
  GOOGLE_PLACES_BASE: "https://maps.googleapis.com/maps/api",

  /** Where instructors have their profiles on Instagram. */
  INSTAGRAM_URL: "https://www.instagram.com",

  /** The first screen's rail for one region: its name in the code, its title, and the latitude and longitude around which it shows. */
  REGIONAL_RAIL_KEY: "washington",
  REGIONAL_RAIL_TITLE: "This Week in Washington, DC",
  REGIONAL_RAIL_CENTER: "38.9072,-77.0369",

  /** The app as Facebook knows it; without an id nobody can connect. */
  FACEBOOK_APP_ID: "",
  FACEBOOK_CLIENT_TOKEN: "",

  /** The app as the stores know it. */
  APP_STORE_ID: "",
  GOOGLE_PLAY_PACKAGE: "com.quorvale.app",

  /** The keys of the over-the-air updates; a build without one takes none. */
  CODE_PUSH_KEY_IOS: "",
  CODE_PUSH_KEY_ANDROID: "",
  /** Every update has to be signed for it. */
  CODE_PUSH_PUBLIC_KEY: "",
  CODE_PUSH_SERVER_URL: "",

  /** Push messaging: the paths of the service's own files for Android and for iPhones, seen from `app/`. */
  GOOGLE_SERVICES_FILE: "",
  GOOGLE_SERVICES_PLIST: "",

  /** The app as the service for share links knows it. */
  BRANCH_KEY: "",
  /** The app as Google's maps and places know it. */
  ANDROID_GOOGLE_API_KEY: "",
  IOS_GOOGLE_API_KEY: "",
  /** The web site as Google's embedded maps know it: the apps' keys are refused there. Without it the site has no maps. */
  WEB_GOOGLE_API_KEY: "",
  /** Where crashes are reported; without it they aren't. */
  SENTRY_DSN: "",
};

export type Settings = typeof sandboxSettings;
type SettingName = keyof Settings;

const settingNames = Object.keys(sandboxSettings) as SettingName[];

const requiredSettings: SettingName[] = [
  "API_URL",
  "STRIPE_KEY",
  "SEGMENT_WRITE_KEY",
  "IMGIX_BASE_URL",
  "WEB_SITE_URL",
  "INSTRUCTOR_SIGNUP_URL",
  "STAFF_MEETING_URL",
  "SUPPORT_EMAIL",
  "APP_LINK",
  "DEEP_LINKING_BASE_URL",
  "STRIPE_CONNECT_RETURN_URL",
  "STRIPE_CONNECT_REFRESH_URL",
  "STREAM_INGEST_HOST",
  "CLASS_BOOKING_SALT",
  "DUREZ_REFCODE_SALT",
  "BRANCH_KEY",
];

/** Settings that don't work without another one. */
const settingDependencies: [SettingName, SettingName][] = [
  // The app would run updates that nobody signed.
  ["CODE_PUSH_KEY_ANDROID", "CODE_PUSH_PUBLIC_KEY"],
  ["CODE_PUSH_KEY_ANDROID", "CODE_PUSH_SERVER_URL"],
  ["CODE_PUSH_KEY_IOS", "CODE_PUSH_PUBLIC_KEY"],
  ["CODE_PUSH_KEY_IOS", "CODE_PUSH_SERVER_URL"],
  ["FACEBOOK_APP_ID", "FACEBOOK_CLIENT_TOKEN"],
];

export const isDeployedEnvironment = (env: string): boolean => env === "production" || env === "staging";

/** The settings that a build takes from its environment. */
export const readSettings = (environment: Record<string, string | undefined>): Settings => {
  const settings = { ...sandboxSettings };
  for (const name of settingNames) {
    const value = environment[name]?.trim();
    if (value) settings[name] = value;
    else if (isDeployedEnvironment(settings.ENV) && requiredSettings.includes(name)) settings[name] = "";
  }
  return settings;
};

/** What is wrong with the settings, one sentence for each fault; nothing when the app can start with them. */
export const validateSettings = (settings: Settings): string[] => {
  const errors = requiredSettings
    .filter((name) => isDeployedEnvironment(settings.ENV) && !settings[name])
    .map((name) => `${name} is missing: set it in the environment of the build.`);
  if (settings.API_URL && !/^https?:\/\/[^/\s]+/.test(settings.API_URL)) {
    errors.push(`API_URL has to be an http or https address, and "${settings.API_URL}" is none.`);
  }
  for (const [name, requiredName] of settingDependencies) {
    if (settings[name] && !settings[requiredName]) {
      errors.push(`${requiredName} is missing: ${name} doesn't work without it.`);
    }
  }
  return errors;
};
