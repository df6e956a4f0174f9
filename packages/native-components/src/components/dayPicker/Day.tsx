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
  /** Brings the middle of the day, as measured from the first one's edge, to the middle of the screen. */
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
  // A link or "Clear Filters" chooses a day as well.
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
