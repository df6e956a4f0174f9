import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

export type LoadFailureProps = {
  /** For a small place within a page. */
  isSmall?: boolean;
  /** Asks again for what is no query. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ titleSmall: { fontSize: 14, marginBottom: 12 } });

/** Stands where nothing could be loaded: a failure must not read as if there were nothing. */
export const LoadFailure = ({ isSmall = false, onRetry, style }: LoadFailureProps) => (
  <InfoScreen
    button={
      <Button onPress={onRetry} size={isSmall ? "small" : "medium"}>
        Try Again
      </Button>
    }
    description={isSmall ? null : "Please check your connection and try again."}
    style={style}
    title="Something went wrong"
    titleStyle={isSmall && styles.titleSmall}
  />
);
