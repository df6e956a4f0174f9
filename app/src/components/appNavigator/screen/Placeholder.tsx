import { useThemeStyles } from "@quorvale/native-components/src/hooks/useTheme";
import { createStylesheets } from "@quorvale/native-components/src/utilities/theme";
import { useEffect, useState } from "react";
import { ActivityIndicator, View } from "react-native";

const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: { screen: { flex: 1, justifyContent: "center" } },
});

/** The delay before a spinner appears. Most screens load faster, and the spinner would only flicker. */
const SPINNER_DELAY_MS = 400;

export const Placeholder = () => {
  const themed = useThemeStyles(stylesheets);
  const [isSpinnerVisible, setIsSpinnerVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSpinnerVisible(true), SPINNER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={themed("screen")}>
      {isSpinnerVisible && <ActivityIndicator accessibilityLabel="Loading" />}
    </View>
  );
};
