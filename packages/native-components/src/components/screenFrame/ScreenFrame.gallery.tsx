/*
 * A sample frame with a title, an action and content. The view around it sets a height, because
 * the frame only fills the space it is given.
 */
import { View } from "react-native";
import { InfoScreen } from "../infoScreen";
import { ScreenFrame } from ".";

export const isFullWidth = true;

export const states = {
  "with an action at the right": (
    <View style={{ height: 280 }}>
      <ScreenFrame onPressBack={() => {}} onPressRight={() => {}} right="Save" title="Edit Name">
        <InfoScreen description="What the screen is about" title="The content" />
      </ScreenFrame>
    </View>
  ),
};
