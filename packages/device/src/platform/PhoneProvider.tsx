import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import { TurboModuleRegistry } from "react-native";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { KeyboardInsetsProvider } from "../keyboard/KeyboardInsetsProvider";
import type { PlatformProviderComponent } from "./types";

// Loads the native module of the gesture library before anything renders. On Android, the library's root view
// would crash the app without it.
TurboModuleRegistry.get("RNGestureHandlerModule");

export const PhoneProvider: PlatformProviderComponent = ({ children }) => (
  // On an iPhone, preloading would make the keyboard flash when the app starts.
  <KeyboardProvider preload={false}>
    <KeyboardInsetsProvider>
      <ActionSheetProvider>{children}</ActionSheetProvider>
    </KeyboardInsetsProvider>
  </KeyboardProvider>
);
