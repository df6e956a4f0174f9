import { useNavigation } from "@react-navigation/native";
import { MonthPicker } from "./MonthPicker";
import { useSelectedDate } from "./useSelectedDate";

/**
 * A picker for the last twelve months. It stores the selected month in the route parameters of the current
 * screen.
 */
export const MonthPickerDataLayer = ({ minimumDate }: { minimumDate: number }) => (
  <MonthPicker minimumDate={minimumDate} navigation={useNavigation()} selectedDateUnix={useSelectedDate()} />
);
