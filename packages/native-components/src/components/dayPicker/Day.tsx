import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./DayPicker.styles";

const { day, indicator, label: labelStyle, labelBox, labelBoxSelected } = stylesheets.main;

type DayProps = {
  isSelected: boolean;
  label: string;
  onPress: () => void;
  /**
   * Scrolls this day to the middle of the screen. `middle` is the horizontal center of the day within the
   * scroll view.
   */
  onScrollTo: (middle: number, animated: boolean) => void;
};

export const Day = ({ isSelected, label, onPress, onScrollTo }: DayProps) => {
  const middle = useRef<number>(undefined);
  const scrollToDay = (animated: boolean) => {
    if (middle.current !== undefined) onScrollTo(middle.current, animated);
  };
  const scrollToSelectedDay = useEffectEvent(() => {
    if (isSelected) scrollToDay(true);
  });
  // Also scroll to a day that was selected without a press, for example by a link.
  useEffect(() => scrollToSelectedDay(), [isSelected]);
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onLayout={({ nativeEvent: { layout } }) => {
        middle.current = layout.x + layout.width / 2;
        if (isSelected) scrollToDay(false);
      }}
      onPress={() => {
        scrollToDay(true);
        onPress();
      }}
      style={day}
    >
      <View style={[labelBox, isSelected && labelBoxSelected]}>
        <Text style={labelStyle}>{label}</Text>
      </View>
      {isSelected && <View style={indicator} />}
    </Touchable>
  );
};
