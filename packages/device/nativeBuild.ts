/** Changes to the native projects without which the libraries wouldn't build. */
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
 * Corrects the path of the update library's build script. The library's plugin looks for it in the app's folder, but a workspace
 * keeps all packages at its root.
 */
const withUpdateScript: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const others = project.modResults.contents.replace(/^.*codepush\.gradle.*$/gm, "").trimEnd();
    const script = "../../../node_modules/@code-push-next/react-native-code-push/android/codepush.gradle";
    project.modResults.contents = `${others}\n\napply from: "${script}"\n`;
    return project;
  });

/**
 * Enables `buildConfig` in all libraries. The share link library defines build fields of its own, which Android's Gradle plugin
 * otherwise rejects.
 */
const withBuildFields: ConfigPlugin = (config) => {
  const enableBuildFields = `subprojects { library ->
  library.pluginManager.withPlugin("com.android.library") {
    library.android.buildFeatures.buildConfig = true
  }
}

`;
  // This has to come before the plugins, because the second of them evaluates the libraries immediately.
  const applyPlugins = 'apply plugin: "expo-root-project"';
  return withProjectBuildGradle(
    config,
    replaceInFile(
      /(subprojects \{ library ->\n(.*\n)+?\}\n\n)?apply plugin: "expo-root-project"/,
      enableBuildFields + applyPlugins,
    ),
  );
};

/** The push message library needs a newer Kotlin version than React Native's. */
const withKotlinVersion: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const key = "android.kotlinVersion";
    const others = project.modResults.filter((line) => line.type !== "property" || line.key !== key);
    project.modResults = [...others, { type: "property", key, value: "2.4.0" }];
    return project;
  });

/** Pins the version of Facebook's SDK. Otherwise each build would use the newest one. */
const withFacebookVersion: ConfigPlugin = (config) =>
  withProjectBuildGradle(
    config,
    replaceInFile(
      /(ext\.facebookSdkVersion = .+\n\n)?allprojects \{/,
      'ext.facebookSdkVersion = "18.2.3"\n\nallprojects {',
    ),
  );

/** Replaces a library for Android's broadcasts by our own class, `rtmp/Rtmp.kt`, which explains why. */
const withBroadcastClass: ConfigPlugin = (config) => {
  const exclude = 'configurations.configureEach { exclude group: "video.api", module: "rtmpdroid" }\n\n';
  const withoutLibrary = withAppBuildGradle(
    config,
    replaceInFile(/(configurations\.configureEach .+\n\n)?dependencies \{/, `${exclude}dependencies {`),
  );
  return withAndroidSourceFile(withoutLibrary, { file: "rtmp/Rtmp.kt", folder: "video/api/rtmpdroid" });
};

const MINIFIER_RULE = "-dontwarn com.stripe.android.pushProvisioning.**";

/**
 * The card payment library refers to classes that only some apps include. Without this rule, the minifier fails because they are
 * missing.
 */
const withMinifierRule: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "android",
    async (project) => {
      const path = `${project.modRequest.platformProjectRoot}/app/proguard-rules.pro`;
      const rules = await readFile(path, "utf8");
      if (!rules.includes(MINIFIER_RULE)) await writeFile(path, `${rules.trimEnd()}\n\n${MINIFIER_RULE}\n`);
      return project;
    },
  ]);

/** On iPhones, the push message and card payment libraries only build as dynamic frameworks. */
const withDynamicFrameworks: ConfigPlugin = (config) =>
  withPodfileProperties(config, (project) => {
    project.modResults["ios.useFrameworks"] = "dynamic";
    return project;
  });

/** Turns off optimization for the broadcast library on iPhones, because Xcode 26 crashes when it optimizes it. */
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
    withUpdateScript,
    withBuildFields,
    withKotlinVersion,
    withFacebookVersion,
    withBroadcastClass,
    withMinifierRule,
    withDynamicFrameworks,
    withUnoptimizedBroadcastLibrary,
  ].reduce((currentConfig, withFix) => withFix(currentConfig), config);
