import { useNavigation } from "@react-navigation/native";
import { MonthPicker } from "./MonthPicker";
import { useSelectedDate } from "./useSelectedDate";

/** Chooses one of the last twelve months for the list of the screen around it, whose parameter it writes. */
export const MonthPickerDataLayer = ({ minimumDate }: { minimumDate: number }) => (
  <MonthPicker minimumDate={minimumDate} navigation={useNavigation()} selectedDateUnix={useSelectedDate()} />
);
