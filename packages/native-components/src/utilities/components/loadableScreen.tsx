import { loadable } from "@quorvale/device/src/views/loadable";
import type { ComponentType } from "react";
import { ActivityIndicator, View } from "react-native";
import { useDelayedTrue } from "../../hooks/useDelayedTrue";
import { useThemeStyles } from "../../hooks/useTheme";
import { createStylesheets } from "../theme";

const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: { screen: { flex: 1, justifyContent: "center" } },
});

/** The delay before a spinner appears. Most screens load faster, and the spinner would only flicker. */
const SPINNER_DELAY_MS = 400;

const Placeholder = () => {
  const themed = useThemeStyles(stylesheets);
  const isSpinnerVisible = useDelayedTrue(true, SPINNER_DELAY_MS);
  return (
    <View style={themed("screen")}>
      {isSpinnerVisible && <ActivityIndicator accessibilityLabel="Loading" />}
    </View>
  );
};

/** Creates a screen whose code loads when it first opens. A spinner appears if this takes long. */
export const loadableScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  loadable(load, Placeholder);
