import type { ExpoConfig } from "expo/config";
import { getSettingsFaults, readSettings } from "../packages/device/src/settings/table.ts";
import { version } from "./package.json";

const settings = readSettings(process.env);
const faults = getSettingsFaults(settings);
if (faults.length) throw new Error(faults.join("\n"));

const config: ExpoConfig = {
  name: "Quorvale",
  slug: "quorvale",
  version,
  scheme: "quorvale",
  platforms: ["android", "ios", "web"],
  web: { bundler: "metro", output: "single" },
  android: { package: "com.quorvale.app" },
  ios: { bundleIdentifier: "com.quorvale.app", userInterfaceStyle: "automatic" },
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
