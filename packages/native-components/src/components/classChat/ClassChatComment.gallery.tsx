import { View } from "react-native";
import { ClassChatComment } from ".";

const overVideo = { backgroundColor: "#000000", paddingBottom: 10 } as const;
const anna = { firstname: "Anna", hasInstructorSubscription: true, id: 1, lastname: "Lee", photo: null };
const ben = { ...anna, firstname: "Ben", hasInstructorSubscription: false, id: 2 };
const shared = { elapsedSeconds: 65, id: 1, instructorName: "Ines", isDuringLiveStream: true, user: anna };

const entries = [
  <ClassChatComment
    {...shared}
    comment="Is this the same playlist as last week, or does it only sound like it?"
    key="text"
  />,
  <ClassChatComment
    {...shared}
    comment="💪"
    isDuringLiveStream={false}
    key="mood"
    mood={{ id: 2 }}
    user={ben}
  />,
  <ClassChatComment {...shared} isJoined key="joined" />,
  <ClassChatComment {...shared} key="tip" tip={{ amount: 5, comment: "Great class", id: 1 }} />,
];

export const isFullWidth = true;

export const states = {
  "a text, a mood from a recording, someone who joined, a tip": <View style={overVideo}>{entries}</View>,
  "on the right": (
    <View style={overVideo}>
      <ClassChatComment {...shared} comment="Hello from the other side" rightAligned />
    </View>
  ),
  "on the page": <ClassChatComment {...shared} comment="Hello" shouldAllowWideScreen />,
};
