import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

export type LoadErrorProps = {
  /** Another button, shown below "Try Again". */
  children?: ReactNode;
  /** Shows a compact version for a small area within a page. */
  isSmall?: boolean;
  /**
   * The action of "Try Again". By default, it refetches all failed queries. Data that isn't loaded by a query
   * needs its own action.
   */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  buttons: { alignItems: "center", gap: 16 },
  titleSmall: { fontSize: 14, marginBottom: 12 },
});

/** Replaces content that couldn't be loaded, so that an error doesn't look like an empty list. */
export const LoadError = ({ children, isSmall = false, onRetry, style }: LoadErrorProps) => (
  <InfoScreen
    button={
      <View style={styles.buttons}>
        <Button onPress={onRetry} size={isSmall ? "small" : "medium"}>
          Try Again
        </Button>
        {children}
      </View>
    }
    description={isSmall ? null : "Please try again. If that doesn’t help, check your connection."}
    style={style}
    title="Something went wrong"
    titleStyle={isSmall && styles.titleSmall}
  />
);
