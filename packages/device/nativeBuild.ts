/** What the libraries need so that the native projects build with them. */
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

/** The updates' plugin takes their script from the app's folder, but a workspace keeps all packages at its root. */
const withUpdateScript: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const others = project.modResults.contents.replace(/^.*codepush\.gradle.*$/gm, "").trimEnd();
    const script = "../../../node_modules/@code-push-next/react-native-code-push/android/codepush.gradle";
    project.modResults.contents = `${others}\n\napply from: "${script}"\n`;
    return project;
  });

/** The share links' library has build fields of its own, which Android's plugin refuses unless they are switched on. */
const withBuildFields: ConfigPlugin = (config) => {
  const enableBuildFields = `subprojects { library ->
  library.pluginManager.withPlugin("com.android.library") {
    library.android.buildFeatures.buildConfig = true
  }
}

`;
  // Above the plugins: the second of them evaluates the libraries at once.
  const applyPlugins = 'apply plugin: "expo-root-project"';
  return withProjectBuildGradle(
    config,
    replaceInFile(
      /(subprojects \{ library ->\n(.*\n)+?\}\n\n)?apply plugin: "expo-root-project"/,
      enableBuildFields + applyPlugins,
    ),
  );
};

/** The library for push messages needs a newer Kotlin than React Native brings. */
const withKotlinVersion: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const key = "android.kotlinVersion";
    const others = project.modResults.filter((line) => line.type !== "property" || line.key !== key);
    project.modResults = [...others, { type: "property", key, value: "2.4.0" }];
    return project;
  });

/** Otherwise each build would take the newest version of the day. */
const withFacebookVersion: ConfigPlugin = (config) =>
  withProjectBuildGradle(
    config,
    replaceInFile(
      /(ext\.facebookSdkVersion = .+\n\n)?allprojects \{/,
      'ext.facebookSdkVersion = "18.2.3"\n\nallprojects {',
    ),
  );

/** Broadcasts on Android go out through a class of our own, which takes the place of a library. It says why. */
const withBroadcastClass: ConfigPlugin = (config) => {
  const exclude = 'configurations.configureEach { exclude group: "video.api", module: "rtmpdroid" }\n\n';
  const withoutLibrary = withAppBuildGradle(
    config,
    replaceInFile(/(configurations\.configureEach .+\n\n)?dependencies \{/, `${exclude}dependencies {`),
  );
  return withAndroidSourceFile(withoutLibrary, { file: "rtmp/Rtmp.kt", folder: "video/api/rtmpdroid" });
};

const MINIFIER_RULE = "-dontwarn com.stripe.android.pushProvisioning.**";

/** The minifier stops at classes that the card payments' library uses only in apps that bring them. */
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

/** The libraries for push messages and card payments are built for iPhones in this way only. */
const withDynamicFrameworks: ConfigPlugin = (config) =>
  withPodfileProperties(config, (project) => {
    project.modResults["ios.useFrameworks"] = "dynamic";
    return project;
  });

/** Xcode 26 crashes when it optimizes the library under the broadcasts. */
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
