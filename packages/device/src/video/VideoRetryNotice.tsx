import { StyleSheet } from "react-native";
import { RetryNotice } from "../views/RetryNotice";

const styles = StyleSheet.create({
  // Show the notice above the player's controls, which would otherwise catch presses on its button. Don't
  // cover the controls at the edges.
  box: { alignSelf: "center", marginVertical: "auto", minHeight: "55%", minWidth: "60%", zIndex: 1 },
});

export const VideoRetryNotice = ({ onRetry }: { onRetry: () => void }) => (
  <RetryNotice onRetry={onRetry} style={styles.box} />
);
