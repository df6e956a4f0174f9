import { View } from "react-native";
import { LiveStream } from "./LiveStream";

const upcomingClass = {
  id: 1,
  activity: { id: 1, name: "Yoga" },
  googlePlace: null,
  instructor2: { id: 1, user: { id: 1, firstname: "Anna", lastname: "Berg", photo: null } },
  isLiveNow: false,
  name: "Morning Yoga",
  onPress: () => {},
  photo: null,
  startTime: Math.ceil(Date.now() / 1000) + 24 * 3600,
};

export const states = {
  "upcoming and live": (
    <View style={{ flexDirection: "row", gap: 16 }}>
      <LiveStream {...upcomingClass} />
      <LiveStream
        {...upcomingClass}
        googlePlace={{ id: "1", city: "Washington", state: "DC" }}
        isLiveNow
        name="A slow morning flow for the days after a long run"
      />
    </View>
  ),
};
