import type { ExpoConfig } from "expo/config";
import { withPhoneServices } from "../packages/device/nativeProject.ts";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { routes } from "../packages/native-components/src/routes/routes.ts";
import { version } from "./package.json";

const { ENV, NODE_ENV } = process.env;
// Gradle and Xcode read this file anew: a release without the settings would be one for the sandbox, and nobody would know.
if (NODE_ENV === "production" && !ENV) {
  throw new Error("ENV is missing: make a release in a terminal that has its settings.");
}
const settings = readSettings(process.env);
const errors = validateSettings(settings);
if (errors.length) throw new Error(errors.join("\n"));

const BRAND_COLOR = "#EB3A70";

/** The store refuses an upload whose number isn't higher than the last one's: 4.19.1 gives 4019001. */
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
    // Code that several screens share comes with the first of them. Otherwise the page's start would load it all.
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

/** Only the web site takes videos. The app sends instructors to these pages, and Android would send them back. */
const uploadPathPattern = /^\/instructorMode\/(videos|uploadVideo)/;
const linkPaths = Object.values(routes).flatMap(({ path }) =>
  path && !uploadPathPattern.test(path) ? path : [],
);

export default withPhoneServices(config, settings, linkPaths);
