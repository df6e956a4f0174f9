import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { ExpandableText } from "./ExpandableText";

type ExpandableTextDataLayerProps = { children: string; style?: StyleProp<ViewStyle> };

export const ExpandableTextDataLayer = ({ children, style }: ExpandableTextDataLayerProps) => {
  const [showMore, { toggle }] = useIsOpen(false);
  // The width of the text. Until the first layout, it is estimated. The estimate is nearly always right, so the lines rarely have
  // to be counted a second time.
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * SCREEN_PADDING);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {/* If the text or its width changes, so may the number of lines. The new key then mounts the text again in full length, so
          that its lines are counted again. */}
      <ExpandableText key={`${width} ${children}`} showMore={showMore} toggleShowMore={toggle}>
        {children}
      </ExpandableText>
    </View>
  );
};
