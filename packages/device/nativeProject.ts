/** What the services need in the native projects that Expo generates. */
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainActivity,
  withStringsXml,
} from "expo/config-plugins";
import type { Settings } from "./src/settings/table.ts";

/** Android tells an app only about programs that it has announced to ask for. */
const withAddressQueries = (config: ExpoConfig): ExpoConfig =>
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
    project.modResults.manifest.queries.push({ intent });
    return project;
  });

/** Lets the phone refuse every update of the app's code that isn't signed with our key. */
const withSignedUpdates = (config: ExpoConfig, publicKey: string): ExpoConfig => {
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

/** Phones start the app by its own key, as the page does. */
const withAppKey = (config: ExpoConfig, appKey: string): ExpoConfig => {
  const rename = (code: string): string => code.replace(/"main"/g, `"${appKey}"`);
  const withAndroidKey = withMainActivity(config, (project) => {
    project.modResults.contents = rename(project.modResults.contents);
    return project;
  });
  return withAppDelegate(withAndroidKey, (project) => {
    project.modResults.contents = rename(project.modResults.contents);
    return project;
  });
};

type Plugins = NonNullable<ExpoConfig["plugins"]>;

/** What the app says when the phone asks for a permission. */
const getPermissionPlugins = (): Plugins => [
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
      android: { CodePushDeploymentKey: settings.CODE_PUSH_KEY_ANDROID || "none" },
      ios: { CodePushDeploymentKey: settings.CODE_PUSH_KEY_IOS || "none" },
    },
  ],
  ...(settings.BRANCH_KEY
    ? ([["@config-plugins/react-native-branch", { apiKey: settings.BRANCH_KEY }]] satisfies Plugins)
    : []),
  ...(settings.GOOGLE_SERVICES_FILE
    ? ["@react-native-firebase/app", "@react-native-firebase/messaging"]
    : []),
  ...(settings.FACEBOOK_APP_ID
    ? ([
        [
          "react-native-fbsdk-next",
          {
            appID: settings.FACEBOOK_APP_ID,
            clientToken: settings.FACEBOOK_CLIENT_TOKEN,
            displayName: "Quorvale",
            scheme: `fb${settings.FACEBOOK_APP_ID}`,
          },
        ],
      ] satisfies Plugins)
    : []),
];

export const withPhoneServices = (config: ExpoConfig, settings: Settings): ExpoConfig => {
  const withPlugins: ExpoConfig = {
    ...config,
    android: {
      ...config.android,
      ...(settings.GOOGLE_SERVICES_FILE && { googleServicesFile: settings.GOOGLE_SERVICES_FILE }),
    },
    ios: {
      ...config.ios,
      ...(settings.GOOGLE_SERVICES_PLIST && { googleServicesFile: settings.GOOGLE_SERVICES_PLIST }),
      infoPlist: {
        ...config.ios?.infoPlist,
        NSPhotoLibraryUsageDescription: "Quorvale shows the photos that you choose.",
      },
    },
    plugins: [
      ...(config.plugins ?? []),
      ...getPermissionPlugins(),
      "expo-secure-store",
      "expo-screen-orientation",
      ["expo-video", { supportsBackgroundPlayback: true }],
      ...getServicePlugins(settings),
    ],
  };
  const withProject = withAppKey(withAddressQueries(withPlugins), "Quorvale");
  return settings.CODE_PUSH_PUBLIC_KEY
    ? withSignedUpdates(withProject, settings.CODE_PUSH_PUBLIC_KEY)
    : withProject;
};
