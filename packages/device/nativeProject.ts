/** What the services need in the native projects that Expo generates. */
import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withInfoPlist, withStringsXml } from "expo/config-plugins";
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

/** The camera, the photo library, the video player and the maps. */
const withMedia = (config: ExpoConfig, settings: Settings): ExpoConfig => {
  const camera = {
    barcodeScannerEnabled: false,
    cameraPermission: "Quorvale takes your photos and your live classes with the camera.",
    microphonePermission: "Quorvale records the sound of your live classes.",
  };
  // Without a key the native project would leave Google's maps out, and the app couldn't draw any.
  const maps = {
    androidGoogleMapsApiKey: settings.ANDROID_GOOGLE_API_KEY || "none",
    iosGoogleMapsApiKey: settings.IOS_GOOGLE_API_KEY || "none",
  };
  const NSPhotoLibraryUsageDescription = "Quorvale shows the photos that you choose.";
  return {
    ...config,
    ios: { ...config.ios, infoPlist: { ...config.ios?.infoPlist, NSPhotoLibraryUsageDescription } },
    plugins: [
      ...(config.plugins ?? []),
      ["expo-camera", camera],
      ["expo-video", { supportsBackgroundPlayback: true }],
      ["react-native-maps", maps],
    ],
  };
};

export const withPhoneServices = (config: ExpoConfig, settings: Settings): ExpoConfig => {
  // The native code of the updates wants a key also where the app takes none.
  const updateKeys = {
    android: { CodePushDeploymentKey: settings.CODE_PUSH_KEY_ANDROID || "none" },
    ios: { CodePushDeploymentKey: settings.CODE_PUSH_KEY_IOS || "none" },
  };
  const withPlugins = withMedia(config, settings);
  const withServices = withAddressQueries({
    ...withPlugins,
    plugins: [...(withPlugins.plugins ?? []), ["@code-push-next/react-native-code-push/expo", updateKeys]],
  });
  return settings.CODE_PUSH_PUBLIC_KEY
    ? withSignedUpdates(withServices, settings.CODE_PUSH_PUBLIC_KEY)
    : withServices;
};
