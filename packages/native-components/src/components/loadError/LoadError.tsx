import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

export type LoadErrorProps = {
  /** Another way on, below "Try Again". */
  children?: ReactNode;
  /** For a small place within a page. */
  isSmall?: boolean;
  /** Asks again for what is no query. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  buttons: { alignItems: "center", gap: 16 },
  titleSmall: { fontSize: 14, marginBottom: 12 },
});

/** Stands where nothing could be loaded: a failure must not read as if there were nothing. */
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
    description={isSmall ? null : "Please check your connection and try again."}
    style={style}
    title="Something went wrong"
    titleStyle={isSmall && styles.titleSmall}
  />
);
