import { StyleSheet } from "react-native";
import { RetryNotice } from "../views/RetryNotice";

const styles = StyleSheet.create({
  // The notice lies above the player's controls, which would otherwise catch the press. It doesn't cover the controls at the
  // edges.
  box: { alignSelf: "center", marginVertical: "auto", minHeight: "55%", minWidth: "60%", zIndex: 1 },
});

export const VideoRetryNotice = ({ onRetry }: { onRetry: () => void }) => (
  <RetryNotice onRetry={onRetry} style={styles.box} />
);
