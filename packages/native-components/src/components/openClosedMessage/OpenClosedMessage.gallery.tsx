import { View } from "react-native";
import { OpenClosedMessage } from ".";

const MESSAGES = ["Open until 9pm", "Closed until 6am Monday", "Always Open"];

export const states = {
  plain: (
    <View>
      {MESSAGES.map((message) => (
        <OpenClosedMessage key={message} message={message} />
      ))}
    </View>
  ),
  "with strong colors": (
    <View>
      {MESSAGES.map((message) => (
        <OpenClosedMessage emphasizeColors key={message} message={message} />
      ))}
    </View>
  ),
};
