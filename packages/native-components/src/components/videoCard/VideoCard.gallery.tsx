import { View } from "react-native";
import { VideoCard } from "./VideoCard";

const recording = {
  id: 1,
  instructor2: { id: 1, user: { id: 1, firstname: "Anna", lastname: "Berg", photo: null } },
  isActive: true,
  isCancelled: false,
  liveStreamEndTime: 1_700_003_605,
  liveStreamStartTime: 1_700_000_000,
  liveStreamViewersTotal: 1,
  name: "Morning Yoga",
  onPress: () => {},
  startTime: 1_700_000_000,
  videos: null,
};

export const states = {
  "recorded, and without times": (
    <View style={{ flexDirection: "row", gap: 16 }}>
      <VideoCard {...recording} />
      <VideoCard
        {...recording}
        liveStreamEndTime={null}
        name="A slow morning flow for the days after a long run"
        startTime={null}
      />
    </View>
  ),
};
