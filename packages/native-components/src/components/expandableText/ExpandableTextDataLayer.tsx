import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { ExpandableText } from "./ExpandableText";

type ExpandableTextDataLayerProps = { children: string; style?: StyleProp<ViewStyle> };

export const ExpandableTextDataLayer = ({ children, style }: ExpandableTextDataLayerProps) => {
  const [showMore, { toggle }] = useIsOpen(false);
  // Guessed until the text is laid out. Nearly always it is right, and the lines don't have to be counted twice.
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * SCREEN_PADDING);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {/* Another text, or another width, has other lines: it is drawn whole again and counted. */}
      <ExpandableText key={`${width} ${children}`} showMore={showMore} toggleShowMore={toggle}>
        {children}
      </ExpandableText>
    </View>
  );
};
