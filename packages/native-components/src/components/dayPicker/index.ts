export { getSelectedDay } from "./DayPicker.utils";
export { DayPickerDataLayer as DayPicker } from "./DayPickerDataLayer";
