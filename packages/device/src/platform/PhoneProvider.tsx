import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { KeyboardInsetsProvider } from "../keyboard/KeyboardInsetsProvider";
import type { PlatformProviderComponent } from "./types";

export const PhoneProvider: PlatformProviderComponent = ({ children }) => (
  <KeyboardProvider>
    <KeyboardInsetsProvider>
      <ActionSheetProvider>{children}</ActionSheetProvider>
    </KeyboardInsetsProvider>
  </KeyboardProvider>
);
