import { type ComponentRef, useRef } from "react";
import { ScrollView } from "react-native";
import { useToday } from "../../hooks/useToday";
import { withTheme } from "../../hooks/withTheme";
import type { Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Month } from "./Month";
import { stylesheets } from "./MonthPicker.styles";
import { generateScrollToEnd, getMonths } from "./MonthPicker.utils";

type MonthPickerProps = {
  /** The earliest start of a month that is offered, in Unix seconds. */
  minimumDate: number;
  navigation: Navigation;
  selectedDateUnix: number;
  theme?: Theme;
};

const MonthPickerView = ({ minimumDate, navigation, selectedDateUnix, theme }: MonthPickerProps) => {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      contentContainerStyle={stylesheets.main.months}
      horizontal
      onContentSizeChange={() => generateScrollToEnd({ scrollViewRef })()}
      ref={scrollViewRef}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={getThemeStyles({ styleKeys: "strip", stylesheets, theme })}
    >
      {getMonths({ minimumDate, today: useToday() }).map((unix) => (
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

export const MonthPicker = withTheme(MonthPickerView);
