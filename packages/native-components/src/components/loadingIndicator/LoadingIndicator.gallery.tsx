import { View } from "react-native";
import { Button } from "../button";
import { LoadingIndicator } from ".";

export const states = {
  plain: <LoadingIndicator />,
  "over a video": (
    <View style={{ backgroundColor: "#000000", padding: 16 }}>
      <LoadingIndicator message="Disconnected - please check your internet connection..." theme="DARK">
        <Button color="blue" size="medium">
          Retry
        </Button>
      </LoadingIndicator>
    </View>
  ),
};
