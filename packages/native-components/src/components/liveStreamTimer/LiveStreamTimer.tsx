import { View } from "react-native";
import { useSecondsSince } from "../../hooks/useSecondsSince";
import { Picture } from "../picture";
import { Text } from "../text";
import { styles } from "./LiveStreamTimer.styles";
import { getClockText } from "./LiveStreamTimer.utils";

const eye = {
  paths: [
    "M12 9A3 3 0 0 0 9 12A3 3 0 0 0 12 15A3 3 0 0 0 15 12A3 3 0 0 0 12 9M12 17A5 5 0 0 1 7 12A5 5 0 0 1 12 7A5 5 0 0 1 17 12A5 5 0 0 1 12 17M12 4.5C7 4.5 2.73 7.61 1 12C2.73 16.39 7 19.5 12 19.5C17 19.5 21.27 16.39 23 12C21.27 7.61 17 4.5 12 4.5Z",
  ],
};

type LiveStreamTimerProps = {
  /** Unix seconds; undefined or null before the broadcast begins. */
  liveStreamStartTime?: number | null;
  viewersTotal?: number | null;
};

/** Shows instructors how long they have been broadcasting, and how many people are watching or waiting. */
export const LiveStreamTimer = ({ liveStreamStartTime, viewersTotal }: LiveStreamTimerProps) => {
  const seconds = useSecondsSince(liveStreamStartTime) ?? 0;
  const total = viewersTotal ?? 0;
  return (
    <View style={styles.container}>
      <Text style={styles.text}>{getClockText(seconds)}</Text>
      <View style={styles.divider} />
      <View accessible aria-label={`${total} watching or waiting`} role="img" style={styles.viewers}>
        <Picture color="#FFFFFF" height={18} source={eye} width={18} />
        <Text style={styles.text}>{total}</Text>
      </View>
    </View>
  );
};
