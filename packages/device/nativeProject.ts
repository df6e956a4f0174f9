/** Expo generates the native projects. This file adds what the services of this package need. */
import { copyFile, writeFile } from "node:fs/promises";
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withPodfile,
  withSettingsGradle,
  withStringsXml,
  withXcodeProject,
} from "expo/config-plugins";
import { replaceInFile, withAndroidSourceFile } from "./changeFile.ts";
import { withLibraryBuildFixes } from "./nativeBuild.ts";
import { isDeployedEnvironment, type Settings } from "./src/settings/table.ts";

/** Sets the name of the app's root component. The app has to register the component under the same name. */
const withAppKey: ConfigPlugin<string> = (config, appKey) => {
  const moduleNameLines = `let reactNativeFactoryModuleName = "${appKey}"\n  var window: UIWindow?\n`;
  return withAppDelegate(
    withMainActivity(config, replaceInFile(/String = ".+"/, `String = "${appKey}"`)),
    replaceInFile(/(let reactNativeFactoryModuleName.+\n {2})?var window: UIWindow\?\n/, moduleNameLines),
  );
};

/**
 * Lists the kinds of URL that the app opens in other apps. Without this list, Android doesn't tell the app
 * whether the phone can open such a URL.
 */
const withUrlSchemeQueries: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const intent = ["https", "http", "sms", "tel", "mailto"].map((scheme) => ({
      action: [
        {
          $: {
            "android:name": scheme === "tel" ? "android.intent.action.DIAL" : "android.intent.action.VIEW",
          },
        },
      ],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    project.modResults.manifest.queries = [{ intent }];
    return project;
  });

/**
 * Sets up the HTTP clients of both platforms. Android must never send a request twice. Neither platform may
 * cache responses, because they would still be there after a sign-out. Pictures are cached: React Native loads
 * them with `URLCache.shared`, which by default only keeps about 10 MB.
 */
const withHttpClientSetup: ConfigPlugin = (config) => {
  const withAndroidRequests = withMainApplication(
    withAndroidSourceFile(config, { file: "requests/Requests.kt", folder: "quorvale/requests" }),
    replaceInFile(
      /( {4}quorvale\.requests\..+\n)? {4}loadReactNative\(this\)/,
      "    quorvale.requests.setUpRequests()\n    loadReactNative(this)",
    ),
  );
  const sessionSetup = `    URLCache.shared.diskCapacity = 100_000_000
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
    let delegate = ReactNativeDelegate()`;
  return withAppDelegate(
    withAndroidRequests,
    replaceInFile(
      /(( {4}URLCache.+\n)? {4}ExpoFetchCustomExtension(.*\n)+? {4}\}\n)? {4}let delegate = ReactNativeDelegate\(\)/,
      sessionSetup,
    ),
  );
};

/**
 * Delays the start of the link service on iPhones until the app is ready to receive links. Otherwise, the
 * link that opened the app could get lost.
 */
const withDeferredLinkService: ConfigPlugin = (config) =>
  withXcodeProject(config, async (project) => {
    const { modRequest, modResults } = project;
    const groupName = IOSConfig.XcodeUtils.getProjectName(modRequest.projectRoot);
    const filepath = `${groupName}/branch.json`;
    await writeFile(
      `${modRequest.platformProjectRoot}/${filepath}`,
      '{ "deferInitForPluginRuntime": true }\n',
    );
    if (!modResults.hasFile(filepath)) {
      const file = { filepath, groupName, isBuildFile: true, project: modResults };
      project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup(file);
    }
    return project;
  });

/**
 * Starts the push service on iPhones. Don't use the library's own plugin for this. It requires the
 * configuration files of both platforms, but a build may only have one.
 */
const withPushServiceOnIphones: ConfigPlugin = (config) =>
  withAppDelegate(
    withAppDelegate(
      config,
      replaceInFile(/import React\n(import FirebaseCore\n)?/, "import React\nimport FirebaseCore\n"),
    ),
    replaceInFile(
      /( {4}FirebaseApp\.configure\(\)\n)? {4}let factory = /,
      "    FirebaseApp.configure()\n    let factory = ",
    ),
  );

/** Makes the phone reject over-the-air updates that aren't signed with our key. */
const withSignedUpdates: ConfigPlugin<string> = (config, publicKey) => {
  if (!publicKey) return config;
  const withAndroidKey = withStringsXml(config, (project) => {
    const item = AndroidConfig.Resources.buildResourceItem({ name: "CodePushPublicKey", value: publicKey });
    project.modResults = AndroidConfig.Strings.setStringItem([item], project.modResults);
    return project;
  });
  return withInfoPlist(withAndroidKey, (project) => {
    project.modResults.CodePushPublicKey = publicKey;
    return project;
  });
};

/**
 * Removes the early start of the update library from the Android app. A push message can start the process
 * without the app's script. The library would take this for the first run of a new update, and reject the
 * update at the next start. The list of packages starts the library anyway, before the script is chosen.
 */
const withoutEarlyUpdateStart: ConfigPlugin = (config) =>
  withMainApplication(config, replaceInFile(/\n {4}\/\/ CodePush: Initialize(.*\n)+? {4}\}\n/, ""));

/**
 * Excludes the packages of unused services from the native projects. Otherwise, their native code would run
 * as soon as the app starts.
 */
const withoutPackages: ConfigPlugin<string[]> = (config, names) => {
  // Exclude the packages twice: from the Expo modules, and from the other native libraries. Some packages
  // belong to both.
  const modules = JSON.stringify(names);
  const libraries = JSON.stringify(names.flatMap((name) => ["--exclude", name]));
  const withIphoneExclusions = withPodfile(
    withPodfile(config, replaceInFile(/use_expo_modules!.*/, `use_expo_modules!(exclude: ${modules})`)),
    replaceInFile(/\(config_command.*/, `(config_command + ${libraries})`),
  );
  return withSettingsGradle(
    withSettingsGradle(
      withIphoneExclusions,
      replaceInFile(
        /(expoAutolinking\.exclude.+\n)?expoAutolinking\.useExpoModules\(\)/,
        `expoAutolinking.exclude = ${modules}\nexpoAutolinking.useExpoModules()`,
      ),
    ),
    replaceInFile(/\(expoAutolinking\.rnConfigCommand.*/, `(expoAutolinking.rnConfigCommand + ${libraries})`),
  );
};

/**
 * Makes the Android app start in portrait. If it started in landscape, it would keep the sizes that it
 * measured then. Don't use Expo's `orientation` setting instead: it would also keep the video player from
 * rotating.
 */
const withPortraitStart: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity.$["android:screenOrientation"] = "portrait";
    return project;
  });

/**
 * Makes Android's back button move the app to the background instead of ending its activity. Otherwise, an
 * app that a link or a notification has started would lose its activity but keep its script. The next activity
 * would then have no motion sensor, and could lose a share link.
 */
const withActivityKeptOnBack: ConfigPlugin = (config) =>
  withMainActivity(config, replaceInFile(/if \((Build\.VERSION.+|isTaskRoot)\) \{/, "if (isTaskRoot) {"));

/**
 * Removes the link or notification that once opened the Android app when the user reopens the app from the
 * list of recent apps, or when Android creates the activity again. Android then starts the app with the same
 * intent, which would open the same page again.
 */
const withoutRepeatedLinks: ConfigPlugin = (config) => {
  const onCreate = "override fun onCreate(savedInstanceState: Bundle?) {\n";
  const resetIntent = `    val isFromRecentApps = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }
`;
  return withMainActivity(
    config,
    replaceInFile(
      /override fun onCreate\(.+\n( {4}val isFromRecentApps(.*\n)+? {4}\}\n)?/,
      onCreate + resetIntent,
    ),
  );
};

/**
 * Turns off right-to-left layout on Android. In languages such as Arabic, Android would mirror the app, and
 * sliders would move against the finger. `tools:replace` overrides the manifests of libraries that allow
 * mirroring.
 */
const withoutRtlMirroring: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, { "android:supportsRtl": "false", "tools:replace": "android:supportsRtl" });
    return project;
  });

/**
 * Stops the player's service together with the app. Otherwise, Android restarts the service after the user
 * swipes the app away, and the service crashes (expo issue 42196).
 */
const withPlayerStoppingWithApp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { service: services = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const player = services.find(({ $ }) => $["android:name"].endsWith(".ExpoVideoPlaybackService"));
    if (!player)
      throw new Error(
        "The Android manifest has no ExpoVideoPlaybackService. Check the options of the expo-video plugin.",
      );
    Object.assign(player.$, { "android:stopWithTask": "true" });
    return project;
  });

/**
 * Pauses a class on Android when the headphones are disconnected. Otherwise, its sound would continue through
 * the loudspeaker.
 */
const withPauseOnHeadphoneRemoval: ConfigPlugin = (config) =>
  withMainApplication(
    withAndroidSourceFile(config, { file: "headphones/Headphones.kt", folder: "quorvale/headphones" }),
    replaceInFile(
      /super\.onCreate\(\)\n( {4}quorvale\.headphones\..+\n)?/,
      "super.onCreate()\n    quorvale.headphones.pauseWithoutHeadphones(this)\n",
    ),
  );

/**
 * Adds the icon that Android shows beside push messages. Android only uses the icon's shape, not its colors.
 */
const withNotificationIcon: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "android",
    async (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      const drawable = `${platformProjectRoot}/app/src/main/res/drawable/notification_icon.xml`;
      await copyFile(`${projectRoot}/assets/notificationIcon.xml`, drawable);
      return project;
    },
  ]);

/** Permissions that libraries request but the app doesn't need. `AD_ID` is for the advertising ID. */
const unusedPermissions = [
  "ACTIVITY_RECOGNITION",
  "SYSTEM_ALERT_WINDOW",
  "WRITE_CONTACTS",
  "com.google.android.gms.permission.AD_ID",
];

type Plugins = NonNullable<ExpoConfig["plugins"]>;

/** Plugins with the texts that the phone shows when it prompts for a permission. */
const permissionPlugins: Plugins = [
  [
    "expo-camera",
    {
      barcodeScannerEnabled: false,
      cameraPermission: "Quorvale uses your camera to take photos and stream your live classes.",
      microphonePermission: "Quorvale uses your microphone to record the sound of your live classes.",
    },
  ],
  ["expo-calendar", { calendarPermission: "Quorvale adds the classes you book to your calendar." }],
  [
    "expo-contacts",
    {
      contactsPermission:
        "Quorvale sends the phone numbers of your contacts to its server to find your friends.",
    },
  ],
  [
    "expo-location",
    { locationWhenInUsePermission: "Quorvale uses your location to show you nearby classes and venues." },
  ],
];

/**
 * Returns the plugins of outside services. If a service's key is missing, the plugin gets a placeholder, or
 * is left out. Otherwise, the app wouldn't build or start.
 */
const getServicePlugins = (settings: Settings): Plugins => [
  // Use a placeholder if there is no key. With an empty key, the plugin would leave out the native code for
  // maps.
  [
    "react-native-maps",
    {
      androidGoogleMapsApiKey: settings.ANDROID_GOOGLE_API_KEY || "none",
      iosGoogleMapsApiKey: settings.IOS_GOOGLE_API_KEY || "none",
    },
  ],
  // The update library requires a key, even in builds that receive no updates.
  [
    "@code-push-next/react-native-code-push/expo",
    {
      android: {
        CodePushDeploymentKey: settings.CODE_PUSH_KEY_ANDROID || "none",
        CodePushServerURL: settings.CODE_PUSH_SERVER_URL,
      },
      ios: {
        CodePushDeploymentKey: settings.CODE_PUSH_KEY_IOS || "none",
        CodePushServerURL: settings.CODE_PUSH_SERVER_URL,
      },
    },
  ],
  ...(settings.BRANCH_KEY
    ? ([["@config-plugins/react-native-branch", { apiKey: settings.BRANCH_KEY }]] satisfies Plugins)
    : []),
  ...(settings.GOOGLE_SERVICES_FILE
    ? ([
        ["@react-native-firebase/messaging", { android: { notificationIcon: "notification_icon" } }],
      ] satisfies Plugins)
    : []),
  ...(settings.FACEBOOK_APP_ID
    ? ([
        [
          "react-native-fbsdk-next",
          {
            appID: settings.FACEBOOK_APP_ID,
            clientToken: settings.FACEBOOK_CLIENT_TOKEN,
            displayName: "Quorvale",
            iosUserTrackingPermission:
              "Facebook only shares your friend list with apps that are allowed to track you. Quorvale uses the list to find your friends.",
            scheme: `fb${settings.FACEBOOK_APP_ID}`,
          },
        ],
      ] satisfies Plugins)
    : []),
];

type IntentFilters = NonNullable<NonNullable<ExpoConfig["android"]>["intentFilters"]>;

/**
 * Returns filters for the links to the given screens. A filter only contains the part of the path before the
 * first parameter. For example, "/events/:id/reviews" becomes "/events/".
 */
const getPathFilters = (screenPaths: readonly string[]) =>
  [...new Set(screenPaths.map((path) => path.replace(/:.*/, "")))].map((linkPath) =>
    linkPath.endsWith("/") ? { pathPrefix: linkPath } : { path: linkPath },
  );

/**
 * Returns the hosts whose links open the app, or null in the sandbox. The sandbox's hosts don't really exist,
 * so phones can't verify them.
 */
const getLinkHosts = ({ DEEP_LINKING_BASE_URL, ENV, WEB_SITE_URL }: Settings) => {
  if (!isDeployedEnvironment(ENV)) return null;
  return { shareLinks: new URL(DEEP_LINKING_BASE_URL).host, webSite: new URL(WEB_SITE_URL).host };
};

/**
 * Returns which links open the Android app. These are all share links, and links to those web pages that the
 * app has a screen for. Other pages, such as the terms, open in the browser.
 */
const getIntentFilters = (settings: Settings, screenPaths: readonly string[]) => {
  const hosts = getLinkHosts(settings);
  if (!hosts) return [];
  const createIntentFilter = (data: IntentFilters[number]["data"]) => ({
    action: "VIEW",
    autoVerify: true,
    category: ["BROWSABLE", "DEFAULT"],
    data,
  });
  return [
    createIntentFilter({ scheme: "https", host: hosts.shareLinks }),
    createIntentFilter([{ scheme: "https", host: hosts.webSite }, ...getPathFilters(screenPaths)]),
  ];
};

/**
 * Returns the configuration for iPhones. Links that open the app and push messages require a paid Apple
 * developer account. So a build only includes them if its settings ask for them.
 */
const getIosConfig = (settings: Settings): ExpoConfig["ios"] => {
  const hosts = getLinkHosts(settings);
  return {
    // Only the hosts are listed here. Each host's own server tells iPhones which of its paths open the app.
    ...(hosts && { associatedDomains: Object.values(hosts).map((host) => `applinks:${host}`) }),
    ...(settings.GOOGLE_SERVICES_PLIST && {
      entitlements: { "aps-environment": "development" },
      googleServicesFile: settings.GOOGLE_SERVICES_PLIST,
    }),
    infoPlist: {
      LSApplicationQueriesSchemes: ["sms", "tel", "mailto"],
      NSPhotoLibraryUsageDescription:
        "Quorvale uses the photos you choose for your profile, check-ins, and classes.",
    },
  };
};

/**
 * Adds everything that the services need to the Expo configuration. `screenPaths` are the paths of the app's
 * screens on the web site.
 */
export const withPhoneServices = (
  config: ExpoConfig,
  settings: Settings,
  screenPaths: readonly string[],
): ExpoConfig => {
  const unusedPackages = [
    ...(settings.BRANCH_KEY ? [] : ["@config-plugins/react-native-branch"]),
    ...(settings.FACEBOOK_APP_ID ? [] : ["react-native-fbsdk-next", "expo-tracking-transparency"]),
  ];
  const fullConfig: ExpoConfig = {
    ...config,
    android: {
      ...config.android,
      blockedPermissions: unusedPermissions,
      ...(settings.GOOGLE_SERVICES_FILE && { googleServicesFile: settings.GOOGLE_SERVICES_FILE }),
      intentFilters: getIntentFilters(settings, screenPaths),
    },
    ios: { ...config.ios, ...getIosConfig(settings) },
    plugins: [
      ...(config.plugins ?? []),
      ...permissionPlugins,
      "expo-secure-store",
      ["expo-screen-orientation", { initialOrientation: "PORTRAIT_UP" }],
      ["expo-video", { supportsBackgroundPlayback: true }],
      ...getServicePlugins(settings),
    ],
  };
  const withLinks = settings.BRANCH_KEY ? withDeferredLinkService(fullConfig) : fullConfig;
  const withPushService = settings.GOOGLE_SERVICES_PLIST ? withPushServiceOnIphones(withLinks) : withLinks;
  const withLibraries = withLibraryBuildFixes(
    withoutPackages(withHttpClientSetup(withPushService), unusedPackages),
  );
  const withUpdates = withSignedUpdates(withLibraries, settings.CODE_PUSH_PUBLIC_KEY);
  return withAppKey(
    withNotificationIcon(
      withPortraitStart(
        withActivityKeptOnBack(
          withoutRepeatedLinks(
            withoutRtlMirroring(
              // Keep this order, as Expo runs the outer function first. Otherwise, a second prebuild would add
              // the line of `withPauseOnHeadphoneRemoval` again.
              withoutEarlyUpdateStart(
                withPauseOnHeadphoneRemoval(withPlayerStoppingWithApp(withUrlSchemeQueries(withUpdates))),
              ),
            ),
          ),
        ),
      ),
    ),
    "Quorvale",
  );
};
