import dayjs from "dayjs";
import type { ComponentRef, RefObject } from "react";
import type { ScrollView } from "react-native";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { getMonthRange, MAX_UNIX_TIME } from "../../utilities/times";

const MONTH_COUNT = 12;

/**
 * The instant that the list of a month goes by, in Unix seconds: any of that month. A link can carry one that is no date or
 * that the API can't be asked about, which counts as the current month.
 */
export const getSelectedDate = (selectedDate: number | null | undefined, today: number): number => {
  const currentMonth = getMonthRange(today).start;
  if (selectedDate == null) return currentMonth;
  const { end, start } = getMonthRange(selectedDate);
  return start >= -MAX_UNIX_TIME && end <= MAX_UNIX_TIME ? selectedDate : currentMonth;
};

/** The starts of the last twelve months, the oldest first, without those before the minimum. */
export const getMonths = ({ minimumDate, today }: { minimumDate: number; today: number }): number[] => {
  const currentMonth = dayjs.unix(today).startOf("month");
  return Array.from({ length: MONTH_COUNT }, (_, index) =>
    currentMonth
      .subtract(MONTH_COUNT - 1 - index, "month")
      .startOf("month")
      .unix(),
  ).filter((start) => start >= minimumDate);
};

type ScrollViewRef = RefObject<ComponentRef<typeof ScrollView> | null>;

/** Chooses a month for the screen, and brings its place to the middle. */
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
    generateSetParams({ navigation, params: { selectedDate: unix } })();
  };

export const generateScrollToEnd =
  ({ scrollViewRef }: { scrollViewRef: ScrollViewRef }) =>
  (): void =>
    scrollViewRef.current?.scrollToEnd({ animated: false });
