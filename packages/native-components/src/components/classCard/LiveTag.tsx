import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { Icon } from "../icon";
import { Text } from "../text";
import { stylesheets } from "./ClassCard.styles";

const { tag, tagLive, tagText } = stylesheets.main;

/** Marks the photo of a live stream class, and adds "LIVE" while the class is live. */
export const LiveTag = ({ isLiveNow }: { isLiveNow: boolean }) => (
  <View style={[tag, isLiveNow && tagLive]}>
    <Icon color={isLiveNow ? colors.white[900] : colors.black[900]} height={14} name="virtual" width={14} />
    {isLiveNow && (
      <Text size="finePrint" style={tagText}>
        LIVE
      </Text>
    )}
  </View>
);
