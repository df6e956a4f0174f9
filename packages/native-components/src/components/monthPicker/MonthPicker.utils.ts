import dayjs from "dayjs";
import type { ComponentRef, RefObject } from "react";
import type { ScrollView } from "react-native";
import { type Navigation, setParams } from "../../utilities/navigation";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { getMonthRange, MAX_UNIX_TIME } from "../../utilities/times";

const MONTH_COUNT = 12;

/**
 * Returns a time within the selected month, in Unix seconds. A deep link may contain an invalid date, or one
 * that the API doesn't accept. The current month is selected then.
 */
export const getValidSelectedDate = (selectedDate: number | null | undefined, today: number): number => {
  const currentMonth = getMonthRange(today).start;
  if (selectedDate == null) return currentMonth;
  const { end, start } = getMonthRange(selectedDate);
  return start >= -MAX_UNIX_TIME && end <= MAX_UNIX_TIME ? selectedDate : currentMonth;
};

/** Returns the starts of the last twelve months, oldest first, without those before `minimumDate`. */
export const getSelectableMonths = ({
  minimumDate,
  today,
}: {
  minimumDate: number;
  today: number;
}): number[] => {
  const currentMonth = dayjs.unix(today).startOf("month");
  return Array.from({ length: MONTH_COUNT }, (_, index) =>
    currentMonth
      .subtract(MONTH_COUNT - 1 - index, "month")
      .startOf("month")
      .unix(),
  ).filter((start) => start >= minimumDate);
};

type ScrollViewRef = RefObject<ComponentRef<typeof ScrollView> | null>;

/** Returns a handler that selects a month and scrolls it to the middle. */
export const generateSelectMonth =
  ({
    layout,
    navigation,
    scrollViewRef,
    unix,
  }: {
    layout: RefObject<{ readonly width: number; readonly x: number } | null>;
    navigation: Navigation;
    scrollViewRef: ScrollViewRef;
    unix: number;
  }) =>
  (): void => {
    if (layout.current) {
      const { width, x } = layout.current;
      scrollViewRef.current?.scrollTo({ animated: true, x: x - SCREEN_WIDTH / 2 + width / 2 });
    }
    setParams({ navigation, params: { selectedDate: unix } });
  };

export const generateScrollToEnd =
  ({ scrollViewRef }: { scrollViewRef: ScrollViewRef }) =>
  (): void =>
    scrollViewRef.current?.scrollToEnd({ animated: false });
