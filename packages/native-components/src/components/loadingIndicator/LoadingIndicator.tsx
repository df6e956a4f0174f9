import type { ReactNode } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { THEMES, type Theme } from "../../utilities/theme";
import { Text } from "../text";

const styles = StyleSheet.create({
  area: { alignItems: "center", flex: 1, justifyContent: "center" },
  message: { fontSize: 18, textAlign: "center" },
  spinner: { marginBottom: 25 },
});

type LoadingIndicatorProps = {
  message?: string | null;
  textStyle?: StyleProp<TextStyle>;
  /** Shown below the message. */
  children?: ReactNode;
  /** "DARK" makes the text and the spinner white, for example over a video. Defaults to the app's theme. */
  theme?: Theme;
};

/** A spinner with a message that fills its parent while something loads. */
export const LoadingIndicator = ({ children, message, textStyle, theme }: LoadingIndicatorProps) => {
  const appTheme = useTheme();
  const color = (theme ?? appTheme) === THEMES.light ? "#000" : "#FFF";
  return (
    <View style={styles.area}>
      <ActivityIndicator aria-hidden color={color} size="large" style={styles.spinner} />
      <Text aria-live={message ? "polite" : undefined} style={[styles.message, { color }, textStyle]}>
        {message || "Loading..."}
      </Text>
      {children}
    </View>
  );
};
