export { DayPickerDataLayer as DayPicker } from "./DayPickerDataLayer";
