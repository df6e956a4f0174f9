import type { ExpoConfig } from "expo/config";
import { withPhoneServices } from "../packages/device/nativeProject.ts";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { routes } from "../packages/native-components/src/routes/routes.ts";
import { version } from "./package.json";

const { ENV, NODE_ENV } = process.env;
// A release without settings would silently use the sandbox instead of the real server. Gradle and Xcode run
// this file again, so they need the settings as well.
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
 * The number of this version in the app store, for example 4019001 for version 4.19.1. Each upload needs a
 * higher number than the previous one.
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
  ios: {
    bundleIdentifier: "com.quorvale.app",
    config: { usesNonExemptEncryption: false },
    userInterfaceStyle: "automatic",
  },
  experiments: {
    // Loads shared code only when a screen needs it. By default, the page loads all shared code when it
    // starts.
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
 * The pages for uploading videos exist only on the web site, so they must not be app links. Otherwise,
 * Android would open the app instead of these pages.
 */
const uploadPathPattern = /^\/instructorMode\/(videos|uploadVideo)/;
const linkPaths = Object.values(routes).flatMap(({ path }) =>
  path && !uploadPathPattern.test(path) ? path : [],
);

export default withPhoneServices(config, settings, linkPaths);
