/** What the services need in the native projects that Expo generates. */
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

/** Phones start the app by its own key, as the page does. */
const withAppKey: ConfigPlugin<string> = (config, appKey) => {
  const moduleNameLines = `let reactNativeFactoryModuleName = "${appKey}"\n  var window: UIWindow?\n`;
  return withAppDelegate(
    withMainActivity(config, replaceInFile(/String = ".+"/, `String = "${appKey}"`)),
    replaceInFile(/(let reactNativeFactoryModuleName.+\n {2})?var window: UIWindow\?\n/, moduleNameLines),
  );
};

/** Android tells an app only about programs that it has announced to ask for. */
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

/** Requests as the app relies on them: each is sent once, and the phone keeps no answers, which would outlast a sign-out. */
const withRequestSetup: ConfigPlugin = (config) => {
  const withAndroidRequests = withMainApplication(
    withAndroidSourceFile(config, { file: "requests/Requests.kt", folder: "quorvale/requests" }),
    replaceInFile(
      /( {4}quorvale\.requests\..+\n)? {4}loadReactNative\(this\)/,
      "    quorvale.requests.setUpRequests()\n    loadReactNative(this)",
    ),
  );
  const sessionSetup = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
    let delegate = ReactNativeDelegate()`;
  return withAppDelegate(
    withAndroidRequests,
    replaceInFile(
      /( {4}ExpoFetchCustomExtension(.*\n)+? {4}\}\n)? {4}let delegate = ReactNativeDelegate\(\)/,
      sessionSetup,
    ),
  );
};

/** On iPhones the link that starts the app would get lost if the service answered before the app listens. */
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

/** Starts the push service. Its own plugin would want the files of both platforms, though Expo takes each to its place. */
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

/** Lets the phone refuse every update of the app's code that isn't signed with our key. */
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

/** Leaves out packages whose native code would run as soon as the app starts, and what only they need. */
const withoutPackages: ConfigPlugin<string[]> = (config, names) => {
  // Expo's modules are linked by one command and all other libraries by a second one. Some packages are both.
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
 * An app that starts sideways would keep the sizes that it finds. Expo's own setting would also keep the player from
 * turning. For iPhones the orientation's plugin has one.
 */
const withPortraitStart: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity.$["android:screenOrientation"] = "portrait";
    return project;
  });

/**
 * In Arabic and the other languages that run from right to left Android would mirror the app, whose sliders and rows follow
 * the finger the other way. The libraries' projects say that they can be mirrored.
 */
const withoutRtlMirroring: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, { "android:supportsRtl": "false", "tools:replace": "android:supportsRtl" });
    return project;
  });

/** Android would start the player's service anew when somebody throws the app away, and there it crashes (expo issue 42196). */
const withPlayerStoppingWithApp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { service: services = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const player = services.find(({ $ }) => $["android:name"].endsWith(".ExpoVideoPlaybackService"));
    if (!player) throw new Error("The project has no service that plays classes in the background");
    Object.assign(player.$, { "android:stopWithTask": "true" });
    return project;
  });

/** Android lets a class go on through the loudspeaker when its headphones are gone. */
const withPauseOnHeadphoneRemoval: ConfigPlugin = (config) =>
  withMainApplication(
    withAndroidSourceFile(config, { file: "headphones/Headphones.kt", folder: "quorvale/headphones" }),
    replaceInFile(
      /super\.onCreate\(\)\n( {4}quorvale\.headphones\..+\n)?/,
      "super.onCreate()\n    quorvale.headphones.pauseWithoutHeadphones(this)\n",
    ),
  );

/** Android shows push messages with this icon, of which it only takes the shape. */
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

/** Libraries ask for them, and the app has no use for them. */
const unusedPermissions = ["ACTIVITY_RECOGNITION", "SYSTEM_ALERT_WINDOW", "WRITE_CONTACTS"];

type Plugins = NonNullable<ExpoConfig["plugins"]>;

/** What the app says when the phone asks for a permission. */
const permissionPlugins: Plugins = [
  [
    "expo-camera",
    {
      barcodeScannerEnabled: false,
      cameraPermission: "Quorvale takes your photos and your live classes with the camera.",
      microphonePermission: "Quorvale records the sound of your live classes.",
    },
  ],
  ["expo-calendar", { calendarPermission: "Quorvale writes your booked classes into your calendar." }],
  ["expo-contacts", { contactsPermission: "Quorvale finds your friends among your contacts." }],
  [
    "expo-location",
    { locationWhenInUsePermission: "Quorvale shows the classes and venues that are close to you." },
  ],
];

/** Outside services whose native code doesn't build or start without their keys; without a key they are left out. */
const getServicePlugins = (settings: Settings): Plugins => [
  // The maps would be left out of the native project, and the app couldn't draw any.
  [
    "react-native-maps",
    {
      androidGoogleMapsApiKey: settings.ANDROID_GOOGLE_API_KEY || "none",
      iosGoogleMapsApiKey: settings.IOS_GOOGLE_API_KEY || "none",
    },
  ],
  // The updates want a key also where the app takes none.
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
              "Facebook shares your friend list only with apps that may track you. Quorvale finds your friends with it.",
            scheme: `fb${settings.FACEBOOK_APP_ID}`,
          },
        ],
      ] satisfies Plugins)
    : []),
];

type IntentFilters = NonNullable<NonNullable<ExpoConfig["android"]>["intentFilters"]>;

/** What the paths of the screens begin with, up to their first parameter: "/events/" for "/events/:id/reviews". */
const getLinkPaths = (screenPaths: readonly string[]) =>
  [...new Set(screenPaths.map((path) => path.replace(/:.*/, "")))].map((linkPath) =>
    linkPath.endsWith("/") ? { pathPrefix: linkPath } : { path: linkPath },
  );

/** The hosts whose addresses open the app. Those of the sandbox are made up, so no phone could find out that they are ours. */
const getLinkHosts = ({ DEEP_LINKING_BASE_URL, ENV, WEB_SITE_URL }: Settings) => {
  if (!isDeployedEnvironment(ENV)) return null;
  return { shareLinks: new URL(DEEP_LINKING_BASE_URL).host, webSite: new URL(WEB_SITE_URL).host };
};

/**
 * Every share link opens the app. The web site also has pages that no screen shows, its terms for example: of its
 * addresses the app takes only those of its screens.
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
    createIntentFilter([{ scheme: "https", host: hosts.webSite }, ...getLinkPaths(screenPaths)]),
  ];
};

/** Apple lets only paying developers build apps that open links or get push messages, so others don't ask for it. */
const getIosConfig = (settings: Settings): ExpoConfig["ios"] => {
  const hosts = getLinkHosts(settings);
  return {
    // Which paths of a host open the app is for its own server to say.
    ...(hosts && { associatedDomains: Object.values(hosts).map((host) => `applinks:${host}`) }),
    ...(settings.GOOGLE_SERVICES_PLIST && {
      entitlements: { "aps-environment": "development" },
      googleServicesFile: settings.GOOGLE_SERVICES_PLIST,
    }),
    infoPlist: {
      LSApplicationQueriesSchemes: ["sms", "tel", "mailto"],
      NSPhotoLibraryUsageDescription: "Quorvale shows the photos that you choose.",
    },
  };
};

/** `screenPaths` are the addresses of the app's screens on the web site. */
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
      blockedPermissions: unusedPermissions.map((name) => `android.permission.${name}`),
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
    withoutPackages(withRequestSetup(withPushService), unusedPackages),
  );
  const withUpdates = withSignedUpdates(withLibraries, settings.CODE_PUSH_PUBLIC_KEY);
  return withAppKey(
    withNotificationIcon(
      withPortraitStart(
        withoutRtlMirroring(
          withPauseOnHeadphoneRemoval(withPlayerStoppingWithApp(withUrlSchemeQueries(withUpdates))),
        ),
      ),
    ),
    "Quorvale",
  );
};
