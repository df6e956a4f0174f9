export { MonthPickerDataLayer as MonthPicker } from "./MonthPickerDataLayer";
export { useSelectedDate } from "./useSelectedDate";
