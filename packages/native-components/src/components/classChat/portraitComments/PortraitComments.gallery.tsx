import { View } from "react-native";
import { PortraitComments } from "./PortraitComments";

const area = { height: 360 };
const doNothing = () => {};

const user = { firstname: "Anna", hasInstructorSubscription: true, id: 1, lastname: "Lee", photo: null };
const shared = { isDuringLiveStream: true, mood: null, tip: null, user };

const chat = {
  field: {
    onBlur: doNothing,
    onChangeText: doNothing,
    onClear: doNothing,
    onFocus: doNothing,
    onSend: doNothing,
    value: "",
  },
  insets: { bottom: 0, top: 0 },
  isTyping: false,
  list: {
    comments: [
      { ...shared, comment: "Hello everybody", elapsedSeconds: 65, id: 2 },
      { ...shared, comment: "Hi", elapsedSeconds: 9, id: 1, isDuringLiveStream: false },
    ],
    instructorName: "Ines",
    latestSecond: 65,
  },
  moods: ["🤩", "💪", "⚡", "😄", "🏆", "😌", "💦", "🥴", "😴", "🍕"].map((emoji, id) => ({ emoji, id })),
  name: "First Light Flow",
  onPressMood: doNothing,
  onTip: doNothing,
  views: "Live chat • 12 watching now",
};

export const isFullWidth = true;

export const states = {
  "below the video": (
    <View style={area}>
      <PortraitComments {...chat} />
    </View>
  ),
  "beside the page, with a text": (
    <View style={area}>
      <PortraitComments {...chat} field={{ ...chat.field, value: "See you" }} shouldAllowWideScreen />
    </View>
  ),
};
