/**
 * All settings of the app, with their defaults for the local sandbox. In a build for real members (`ENV` is
 * "staging" or "production"), the settings in `requiredSettings` have no defaults.
 */
export const sandboxSettings = {
  ENV: "sandbox",
  API_URL: "http://127.0.0.1:4000",
  STRIPE_KEY: "",
  SEGMENT_WRITE_KEY: "",
  STRIPE_MERCHANT_ID: "MERCHANT_ID",

  /** Host of the image CDN, which is reached over https. */
  IMGIX_BASE_URL: "images.quorvale.test",
  WEB_SITE_URL: "https://www.quorvale.test",
  /** URL of the page where instructors sign up. */
  INSTRUCTOR_SIGNUP_URL: "https://teach.quorvale.test",
  /** URL of the page where instructors book a call with the staff. */
  STAFF_MEETING_URL: "https://meet.quorvale.test",
  SUPPORT_EMAIL: "support@quorvale.test",
  /** Placeholder of the e-mail field in the sign-up. */
  EXAMPLE_EMAIL: "anna@quorvale.test",
  /** URL that leads to the app in the stores. */
  APP_LINK: "https://link.quorvale.test/app",
  DEEP_LINKING_BASE_URL: "https://link.quorvale.test",
  /**
   * URLs that lead instructors from the payment service's pages back to the app. They have to be share links,
   * because other URLs wouldn't open the app.
   */
  STRIPE_CONNECT_RETURN_URL: "https://link.quorvale.test/stripe-connect-return",
  STRIPE_CONNECT_REFRESH_URL: "https://link.quorvale.test/stripe-connect-refresh",

  /** Host that receives the instructors' broadcasts. */
  STREAM_INGEST_HOST: "ingest.quorvale.test",

  /**
   * Salts for short codes, such as booking codes. They aren't secret, as anybody can read them in the app.
   * The member's app and the instructor's app need the same salts. Otherwise, they would show different
   * codes.
   */
  CLASS_BOOKING_SALT: "Quiet River Stone Garden",
  DUREZ_REFCODE_SALT: "slow boats on the lake",

  /**
   * Phone numbers that the app stores' reviewers sign in with. The app accepts them even if they aren't
   * valid.
   */
  APPLE_TEST_NUMBER: "+10005550001",
  FB_TEST_NUMBER: "+10005550002",
  FB_TEST_NUMBER_2: "+10005550003",

  /**
   * The environment picker lets staff choose a server. It is shown if `SHOW_ENVIRONMENT_PICKER` is "true".
   * The developers' own servers are listed as "anna=https://…, ben=https://…".
   */
  SHOW_ENVIRONMENT_PICKER: "",
  PRODUCTION_API_URL: "",
  STAGING_API_URL: "",
  DEVELOPER_API_URLS: "",

  /** Position that maps show until the phone knows its own. */
  DEFAULT_LATITUDE: "38.9072",
  DEFAULT_LONGITUDE: "-77.0369",
  DEFAULT_PLACE: "Washington, DC",
  /** URL that shows a place on a map and the directions to it. */
  MAP_SEARCH_URL: "https://www.google.com/maps/search/",

  /** URL of the service that finds cities in the legacy sign-up. */
  GOOGLE_PLACES_BASE: "https://maps.googleapis.com/maps/api",

  /** URL that instructors' Instagram profiles begin with. */
  INSTAGRAM_URL: "https://www.instagram.com",

  /**
   * Key, title and center of a row of classes on the Explore screen. The row is only shown in the region
   * around this center, which is given as latitude and longitude.
   */
  REGIONAL_RAIL_KEY: "washington",
  REGIONAL_RAIL_TITLE: "This Week in Washington, DC",
  REGIONAL_RAIL_CENTER: "38.9072,-77.0369",

  /** The app's registration with Facebook. Without an ID, nobody can connect a Facebook account. */
  FACEBOOK_APP_ID: "",
  FACEBOOK_CLIENT_TOKEN: "",

  /** IDs of the app in the stores. */
  APP_STORE_ID: "",
  GOOGLE_PLAY_PACKAGE: "com.quorvale.app",

  /** Keys for over-the-air updates. A build without a key receives no updates. */
  CODE_PUSH_KEY_IOS: "",
  CODE_PUSH_KEY_ANDROID: "",
  /** Public key that verifies the signature of every update. */
  CODE_PUSH_PUBLIC_KEY: "",
  CODE_PUSH_SERVER_URL: "",

  /** Paths of the push service's configuration files for Android and iPhones, relative to `app/`. */
  GOOGLE_SERVICES_FILE: "",
  GOOGLE_SERVICES_PLIST: "",

  /** Key for the service that handles share links. */
  BRANCH_KEY: "",
  /** Keys for Google's maps and places. */
  ANDROID_GOOGLE_API_KEY: "",
  IOS_GOOGLE_API_KEY: "",
  /**
   * Key for Google's embedded maps on the web site, which reject the apps' keys. Without it, the web site has
   * no maps.
   */
  WEB_GOOGLE_API_KEY: "",
  /** URL to which crashes are reported. Without it, they aren't reported. */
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

/** Pairs of settings. The first setting of a pair doesn't work without the second. */
const settingDependencies: [SettingName, SettingName][] = [
  // Without the public key, the app would install updates without checking who has signed them.
  ["CODE_PUSH_KEY_ANDROID", "CODE_PUSH_PUBLIC_KEY"],
  ["CODE_PUSH_KEY_ANDROID", "CODE_PUSH_SERVER_URL"],
  ["CODE_PUSH_KEY_IOS", "CODE_PUSH_PUBLIC_KEY"],
  ["CODE_PUSH_KEY_IOS", "CODE_PUSH_SERVER_URL"],
  ["FACEBOOK_APP_ID", "FACEBOOK_CLIENT_TOKEN"],
];

export const isDeployedEnvironment = (env: string): boolean => env === "production" || env === "staging";

/** Reads the settings of a build from its environment variables. */
export const readSettings = (environment: Record<string, string | undefined>): Settings => {
  const settings = { ...sandboxSettings };
  for (const name of settingNames) {
    const value = environment[name]?.trim();
    if (value) settings[name] = value;
    else if (isDeployedEnvironment(settings.ENV) && requiredSettings.includes(name)) settings[name] = "";
  }
  return settings;
};

/** Returns one sentence for each error in the settings. If there are none, the app can start. */
export const validateSettings = (settings: Settings): string[] => {
  const errors = requiredSettings
    .filter((name) => isDeployedEnvironment(settings.ENV) && !settings[name])
    .map((name) => `${name} is missing: set it in the environment of the build.`);
  if (settings.API_URL && !/^https?:\/\/[^/\s]+/.test(settings.API_URL)) {
    errors.push(`API_URL has to be an http or https URL, but is "${settings.API_URL}".`);
  }
  for (const [name, requiredName] of settingDependencies) {
    if (settings[name] && !settings[requiredName]) {
      errors.push(`${requiredName} is missing: ${name} doesn't work without it.`);
    }
  }
  return errors;
};
