/*
 * Draws one month as a tab, with a bar below it while it is selected. The tab remembers where it
 * was laid out, and a press hands that position to `generateSelectMonth`, which scrolls the strip
 * and stores the month's start in the route parameters.
 */
import dayjs from "dayjs";
import { useRef } from "react";
import { type LayoutRectangle, View } from "react-native";
import { getMonthRange } from "../../utilities/times";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./MonthPicker.styles";
import { generateSelectMonth } from "./MonthPicker.utils";

type MonthProps = Omit<Parameters<typeof generateSelectMonth>[0], "layout"> & { selectedDateUnix: number };

const { main } = stylesheets;

export const Month = ({ selectedDateUnix, unix, ...options }: MonthProps) => {
  // Null until the first layout; a press before that still selects the month, but doesn't scroll.
  const layout = useRef<LayoutRectangle>(null);
  // The selected date can be any time within the month, because it may come from a deep link.
  const isSelected = unix === getMonthRange(selectedDateUnix).start;
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onLayout={({ nativeEvent }) => {
        // With `x` 300 and `width` 100 on a screen 400 wide, a press scrolls to 300 - 200 + 50 =
        // 150.
        layout.current = nativeEvent.layout;
      }}
      onPress={() => generateSelectMonth({ ...options, layout, unix })()}
      style={main.month}
    >
      <Text style={[main.label, isSelected && main.labelSelected]}>
        {dayjs.unix(unix).format("MMM YYYY")}
      </Text>
      {isSelected && <View style={main.bar} />}
    </Touchable>
  );
};
