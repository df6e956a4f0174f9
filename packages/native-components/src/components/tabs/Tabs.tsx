/*
 * Renders a row of equally wide tabs with an underline that springs to the selected one. The
 * layout handlers report the widths of the row and the labels, from which the underline's width
 * and target are worked out on each render. An effect then starts the animation.
 */
import { useEffect, useState } from "react";
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./Tabs.styles";
import { type Dimensions, generateAnimation, generateHandleLayout, getWidth, type Tab } from "./Tabs.utils";

type TabsProps<Key> = {
  tabs?: readonly Tab<Key>[] | null;
  /** The `index` of the selected tab. */
  index?: Key;
  /**
   * Gets the key of the pressed tab. The selection moves only when the parent passes that key back
   * as `index`.
   */
  onChange?: (index: Key) => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Shared by all renders, as a new array each time would change the effect's `tabs` dependency and
 * restart the animation.
 */
const NO_TABS: readonly Tab<never>[] = [];

export const Tabs = <Key,>({ buttonStyle, index, onChange, textStyle, ...props }: TabsProps<Key>) => {
  const tabs = props.tabs ?? NO_TABS;
  const [dimensions, setDimensions] = useState<Dimensions>([]);
  // Starts with the width of the screen, which is nearly always right. The underline then doesn't move when
  // the row is measured.
  const [rowWidth, setRowWidth] = useState(SCREEN_WIDTH);
  // Created once and kept, so each animation starts from where the underline is.
  const [left] = useState(() => new Animated.Value(0));
  // This is -1 if no tab has the key. The width is then 0, so no underline is visible.
  const position = tabs.findIndex((tab) => tab.index === index);
  const width = getWidth({ dimensions, position, tabs });
  // In a row of 400 points with two tabs, an underline of 98 points below the second tab goes to
  // 200 + 100 - 49 = 251.
  useEffect(generateAnimation({ left, position, rowWidth, tabs, width }), [index, rowWidth, tabs, width]);
  return (
    <View
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      role="tablist"
      style={styles.container}
    >
      {tabs.map((tab, tabPosition) => (
        <Touchable
          accessibilityRole="tab"
          aria-selected={tabPosition === position}
          key={String(tab.index)}
          onPress={() => onChange?.(tab.index)}
          style={[styles.button, buttonStyle]}
        >
          {tab.prependIcon && (
            <Picture height={16} source={tab.prependIcon} style={styles.picture} width={16} />
          )}
          <Text
            numberOfLines={1}
            onLayout={generateHandleLayout({ position: tabPosition, setDimensions })}
            style={[styles.text, textStyle]}
          >
            {tab.title}
          </Text>
        </Touchable>
      ))}
      <Animated.View style={[styles.underline, { left, width }]} />
    </View>
  );
};
