import { settings, validateSettings } from "@quorvale/device";
import { Text } from "@quorvale/native-components/src/components/text";
import * as splashScreen from "expo-splash-screen";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";

const styles = StyleSheet.create({ container: { flex: 1, gap: 12, justifyContent: "center", padding: 24 } });

const ErrorList = ({ errors }: { errors: readonly string[] }) => {
  // Hide the splash screen here. Usually the navigator does this, but it isn't rendered.
  useEffect(splashScreen.hide, []);
  return (
    <View style={styles.container}>
      <Text role="heading" size="subtitle1">
        This build of Quorvale can't start
      </Text>
      {errors.map((error) => (
        <Text key={error} size="body2">
          {error}
        </Text>
      ))}
    </View>
  );
};

/** Renders the app if the settings of this build are valid. Otherwise, it lists the errors. */
export const SettingsErrors = ({ children }: { children: ReactNode }) => {
  const errors = validateSettings(settings);
  return errors.length ? <ErrorList errors={errors} /> : children;
};
