import type { ExpoConfig } from "expo/config";
import { withPhoneServices } from "../packages/device/nativeProject.ts";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { routes } from "../packages/native-components/src/routes/routes.ts";
import { version } from "./package.json";

const { ENV, NODE_ENV } = process.env;
// Gradle and Xcode run this file once more when they build a release. If the settings were missing there, the released app would
// silently use the sandbox instead of the real server.
if (NODE_ENV === "production" && !ENV) {
  throw new Error(
    "ENV is missing. Set the environment variables of the release in the terminal that builds it.",
  );
}
const settings = readSettings(process.env);
const errors = validateSettings(settings);
if (errors.length) throw new Error(errors.join("\n"));

const BRAND_COLOR = "#EB3A70";

/**
 * The app store rejects an upload unless this number is higher than that of the previous version. For version 4.19.1, it is
 * 4019001.
 */
const versionCode = version.split(".").reduce((code, part) => code * 1000 + Number(part), 0);

const config: ExpoConfig = {
  name: "Quorvale",
  slug: "quorvale",
  version,
  scheme: "quorvale",
  icon: "assets/icon.png",
  platforms: ["android", "ios", "web"],
  web: { bundler: "metro", favicon: "assets/favicon.png", output: "single" },
  android: {
    adaptiveIcon: { backgroundColor: BRAND_COLOR, foregroundImage: "assets/adaptiveIcon.png" },
    package: "com.quorvale.app",
    versionCode,
  },
  ios: { bundleIdentifier: "com.quorvale.app", userInterfaceStyle: "automatic" },
  experiments: {
    // Code that several screens share is loaded when the first of them opens. By default, the page would load all shared code
    // when it starts.
    chunking: { mode: "granular" },
    reactCompiler: true,
  },
  plugins: [
    [
      "expo-splash-screen",
      { backgroundColor: BRAND_COLOR, image: "assets/adaptiveIcon.png", imageWidth: 200 },
    ],
  ],
  extra: { settings },
};

/**
 * Matches the pages for uploading videos. They exist only on the web site, so the app opens them in the browser. If they were
 * also app links, Android would send the instructor straight back to the app.
 */
const uploadPathPattern = /^\/instructorMode\/(videos|uploadVideo)/;
const linkPaths = Object.values(routes).flatMap(({ path }) =>
  path && !uploadPathPattern.test(path) ? path : [],
);

export default withPhoneServices(config, settings, linkPaths);
