/*
 * Renders a horizontally scrolling strip of day tabs, computed from `today`. A press writes the
 * day to the route parameters, and the new value comes back as `selectedDate`, so the strip keeps
 * no selection of its own. Each day reports its horizontal center, and the strip scrolls there
 * through a ref.
 */
import { type ComponentRef, useRef } from "react";
import { ScrollView } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { Day } from "./Day";
import { stylesheets } from "./DayPicker.styles";
import { getDayOptions } from "./DayPicker.utils";

type DayPickerProps = {
  navigation: Navigation;
  /** Start of the selected day in Unix seconds. */
  selectedDate: number;
  /**
   * Unix seconds from which the days are counted. `selectedDate` must exactly equal one of the
   * resulting timestamps, or no tab is selected.
   */
  today: number;
};

export const DayPicker = ({ navigation, selectedDate, today }: DayPickerProps) => {
  const themed = useThemeStyles(stylesheets);
  // Used to scroll a day to mid-screen by subtracting half the screen width from its center. On a
  // screen 400 wide, a day centered at 500 needs the offset 300.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      contentContainerStyle={stylesheets.main.days}
      horizontal
      ref={scrollView}
      role="tablist"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={themed("strip")}
    >
      {getDayOptions(today).map(({ label, unix }) => (
        <Day
          isSelected={unix === selectedDate}
          key={unix}
          label={label}
          onPress={generateSetParams({ navigation, params: { selectedDate: unix } })}
          onScrollTo={(middle, animated) =>
            scrollView.current?.scrollTo({ animated, x: middle - SCREEN_WIDTH / 2 })
          }
        />
      ))}
    </ScrollView>
  );
};
