import { StyleSheet } from "react-native";
import { RetryNotice } from "../views/RetryNotice";

const styles = StyleSheet.create({
  // Above the player's controls, which would take the press, and beside those at the edges.
  box: { alignSelf: "center", marginVertical: "auto", minHeight: "55%", minWidth: "60%", zIndex: 1 },
});

export const VideoRetryNotice = ({ onRetry }: { onRetry: () => void }) => (
  <RetryNotice onRetry={onRetry} style={styles.box} />
);
