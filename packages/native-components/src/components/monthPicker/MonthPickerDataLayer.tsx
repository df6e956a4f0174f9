import { useNavigation } from "@react-navigation/native";
import { MonthPicker } from "./MonthPicker";
import { useSelectedDate } from "./useSelectedDate";

/** Lets the user select one of the last twelve months, and stores it in the route parameters of the current screen. */
export const MonthPickerDataLayer = ({ minimumDate }: { minimumDate: number }) => (
  <MonthPicker minimumDate={minimumDate} navigation={useNavigation()} selectedDateUnix={useSelectedDate()} />
);
