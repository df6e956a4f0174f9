import type { ExpoConfig } from "expo/config";
import { withPhoneServices } from "../packages/device/nativeProject.ts";
import { getSettingsFaults, readSettings } from "../packages/device/src/settings/table.ts";
import { routes } from "../packages/native-components/src/routes/routes.ts";
import { version } from "./package.json";

const settings = readSettings(process.env);
const faults = getSettingsFaults(settings);
if (faults.length) throw new Error(faults.join("\n"));

const BRAND_COLOR = "#EB3A70";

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

const paths = Object.values(routes).flatMap(({ path }) => path ?? []);

export default withPhoneServices(config, settings, paths);
