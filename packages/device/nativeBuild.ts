/** Changes to the native projects. Without them, some of the app's libraries wouldn't build, or would crash. */
import { readFile, writeFile } from "node:fs/promises";
import {
  type ConfigPlugin,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withPodfile,
  withPodfileProperties,
  withProjectBuildGradle,
} from "expo/config-plugins";
import { replaceInFile, withAndroidSourceFile } from "./changeFile.ts";

/**
 * Corrects the path of the update library's build script. The library looks for the script in the app's own
 * `node_modules`. In this workspace, all packages are in the root folder's `node_modules`.
 */
const withUpdateScriptPath: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const others = project.modResults.contents.replace(/^.*codepush\.gradle.*$/gm, "").trimEnd();
    const script = "../../../node_modules/@code-push-next/react-native-code-push/android/codepush.gradle";
    project.modResults.contents = `${others}\n\napply from: "${script}"\n`;
    return project;
  });

/** Enables `buildConfig` in all Android libraries. Without it, the share link library doesn't build. */
const withBuildConfigEnabled: ConfigPlugin = (config) => {
  const enableBuildFields = `subprojects { library ->
  library.pluginManager.withPlugin("com.android.library") {
    library.android.buildFeatures.buildConfig = true
  }
}

`;
  // `enableBuildFields` has to come before the file's `apply plugin` lines. After them, the libraries'
  // options can't be changed.
  const applyPlugins = 'apply plugin: "expo-root-project"';
  return withProjectBuildGradle(
    config,
    replaceInFile(
      /(subprojects \{ library ->\n(.*\n)+?\}\n\n)?apply plugin: "expo-root-project"/,
      enableBuildFields + applyPlugins,
    ),
  );
};

const androidVersions: Record<string, string> = {
  // The push message library needs a newer version of Kotlin than React Native's default.
  "android.kotlinVersion": "2.4.0",
  // On Android 7 (API levels 24 and 25), Expo's modules crash the app.
  "android.minSdkVersion": "26",
};

const withAndroidVersions: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const others = project.modResults.filter(
      (line) => line.type !== "property" || !(line.key in androidVersions),
    );
    const versions = Object.entries(androidVersions).map(([key, value]) => ({
      type: "property" as const,
      key,
      value,
    }));
    project.modResults = [...others, ...versions];
    return project;
  });

/** Pins the version of Facebook's SDK. Otherwise, each build would use the newest one. */
const withFacebookSdkVersion: ConfigPlugin = (config) =>
  withProjectBuildGradle(
    config,
    replaceInFile(
      /(ext\.facebookSdkVersion = .+\n\n)?allprojects \{/,
      'ext.facebookSdkVersion = "18.2.3"\n\nallprojects {',
    ),
  );

/** Replaces the library that sends broadcasts on Android with our own class. `rtmp/Rtmp.kt` explains why. */
const withOwnRtmpClass: ConfigPlugin = (config) => {
  const exclude = 'configurations.configureEach { exclude group: "video.api", module: "rtmpdroid" }\n\n';
  const withoutLibrary = withAppBuildGradle(
    config,
    replaceInFile(/(configurations\.configureEach .+\n\n)?dependencies \{/, `${exclude}dependencies {`),
  );
  return withAndroidSourceFile(withoutLibrary, { file: "rtmp/Rtmp.kt", folder: "video/api/rtmpdroid" });
};

const minifierRules = [
  "# The card payment library refers to optional classes that this app doesn't include.",
  "-dontwarn com.stripe.android.pushProvisioning.**",
  "# The maps library brings a database that is created by reflection, which needs the constructor.",
  "-keep class * extends androidx.room.RoomDatabase { <init>(); }",
].join("\n");

const withMinifierRules: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "android",
    async (project) => {
      const path = `${project.modRequest.platformProjectRoot}/app/proguard-rules.pro`;
      const rules = await readFile(path, "utf8");
      if (!rules.includes(minifierRules)) await writeFile(path, `${rules.trimEnd()}\n\n${minifierRules}\n`);
      return project;
    },
  ]);

/**
 * Builds the iPhone's libraries as dynamic frameworks. The push message and card payment libraries don't
 * build in any other way.
 */
const withDynamicFrameworks: ConfigPlugin = (config) =>
  withPodfileProperties(config, (project) => {
    project.modResults["ios.useFrameworks"] = "dynamic";
    return project;
  });

/**
 * Turns off compiler optimization for the broadcast library on iPhones, because Xcode 26 crashes while
 * optimizing it.
 */
const withUnoptimizedBroadcastLibrary: ConfigPlugin = (config) => {
  const settings = "      :ccache_enabled => ccache_enabled?(podfile_properties),\n    )\n";
  const disableOptimization = `    installer.pods_project.targets.select { |target| target.name == 'HaishinKit' }.each do |target|
      target.build_configurations.each { |build| build.build_settings['SWIFT_OPTIMIZATION_LEVEL'] = '-Onone' }
    end
`;
  return withPodfile(
    config,
    replaceInFile(
      / +:ccache_enabled => .+\n {4}\)\n( {4}installer\.pods_project(.*\n)+? {4}end\n)?/,
      settings + disableOptimization,
    ),
  );
};

export const withLibraryBuildFixes: ConfigPlugin = (config) =>
  [
    withUpdateScriptPath,
    withBuildConfigEnabled,
    withAndroidVersions,
    withFacebookSdkVersion,
    withOwnRtmpClass,
    withMinifierRules,
    withDynamicFrameworks,
    withUnoptimizedBroadcastLibrary,
  ].reduce((currentConfig, withFix) => withFix(currentConfig), config);
