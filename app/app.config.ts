import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Quorvale",
  slug: "quorvale",
  version: "4.19.1",
  scheme: "quorvale",
  platforms: ["android", "ios", "web"],
  web: { bundler: "metro", output: "single" },
  android: { package: "com.quorvale.app" },
  ios: { bundleIdentifier: "com.quorvale.app" },
  experiments: { reactCompiler: true },
};
export default config;
