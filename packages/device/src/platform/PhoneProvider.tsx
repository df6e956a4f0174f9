import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { KeyboardInsets } from "../keyboard/KeyboardInsets";
import type { PlatformProviderComponent } from "./types";

export const PhoneProvider: PlatformProviderComponent = ({ children }) => (
  <KeyboardProvider>
    <KeyboardInsets>
      <ActionSheetProvider>{children}</ActionSheetProvider>
    </KeyboardInsets>
  </KeyboardProvider>
);
