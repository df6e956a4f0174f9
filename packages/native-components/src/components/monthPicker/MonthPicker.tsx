/*
 * Lists the selectable months in a horizontal strip, oldest first, scrolled to its end. The strip
 * holds no selection itself: a pressed `Month` writes to the route parameters through
 * `navigation`, and the selected date comes in as `selectedDateUnix`.
 */
import { type ComponentRef, useRef } from "react";
import { ScrollView } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import type { Navigation } from "../../utilities/navigation";
import { Month } from "./Month";
import { stylesheets } from "./MonthPicker.styles";
import { generateScrollToEnd, getSelectableMonths } from "./MonthPicker.utils";

type MonthPickerProps = {
  /** Unix seconds. Months that start earlier aren't offered. */
  minimumDate: number;
  navigation: Navigation;
  /**
   * Any time within the selected month, in Unix seconds. If that month isn't among those offered,
   * no tab is marked.
   */
  selectedDateUnix: number;
};

export const MonthPicker = ({ minimumDate, navigation, selectedDateUnix }: MonthPickerProps) => {
  const themed = useThemeStyles(stylesheets);
  // Shared with every `Month`: the strip uses it to jump to the end when its content changes size,
  // a pressed month to scroll itself to the middle.
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      contentContainerStyle={stylesheets.main.months}
      horizontal
      onContentSizeChange={() => generateScrollToEnd({ scrollViewRef })()}
      ref={scrollViewRef}
      role="tablist"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={themed("strip")}
    >
      {getSelectableMonths({ minimumDate, today: useToday() }).map((unix) => (
        <Month
          key={unix}
          navigation={navigation}
          scrollViewRef={scrollViewRef}
          selectedDateUnix={selectedDateUnix}
          unix={unix}
        />
      ))}
    </ScrollView>
  );
};
