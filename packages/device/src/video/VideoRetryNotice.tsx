import { StyleSheet } from "react-native";
import { RetryNotice } from "../views/RetryNotice";

const styles = StyleSheet.create({
  // Lies above the player's controls, which would otherwise catch the press. The controls at the edges remain uncovered.
  box: { alignSelf: "center", marginVertical: "auto", minHeight: "55%", minWidth: "60%", zIndex: 1 },
});

export const VideoRetryNotice = ({ onRetry }: { onRetry: () => void }) => (
  <RetryNotice onRetry={onRetry} style={styles.box} />
);
