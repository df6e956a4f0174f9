import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { ExpandableText } from "./ExpandableText";

type ExpandableTextDataLayerProps = { children: string; style?: StyleProp<ViewStyle> };

export const ExpandableTextDataLayer = ({ children, style }: ExpandableTextDataLayerProps) => {
  const [showMore, { toggle }] = useIsOpen(false);
  // The width of the text. It is estimated until the first layout. The estimate is nearly always right, which avoids a second
  // count of the lines.
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * SCREEN_PADDING);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {/* A new text or width can change the number of lines. The new key then remounts the text, so that its lines are counted
          again. */}
      <ExpandableText key={`${width} ${children}`} showMore={showMore} toggleShowMore={toggle}>
        {children}
      </ExpandableText>
    </View>
  );
};
