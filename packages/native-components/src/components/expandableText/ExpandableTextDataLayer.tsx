import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { ExpandableText } from "./ExpandableText";

type ExpandableTextDataLayerProps = { children: string; style?: StyleProp<ViewStyle> };

export const ExpandableTextDataLayer = ({ children, style }: ExpandableTextDataLayerProps) => {
  const [showMore, { toggle }] = useIsOpen(false);
  // The width of the text. Until the first layout, this is an estimate, which is nearly always right. After a
  // wrong estimate, the text's lines have to be counted again.
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * SCREEN_PADDING);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {/* A new text or width can change the number of lines. The new key then remounts the text, so that its
          lines are counted again. */}
      <ExpandableText key={`${width} ${children}`} showMore={showMore} toggleShowMore={toggle}>
        {children}
      </ExpandableText>
    </View>
  );
};
