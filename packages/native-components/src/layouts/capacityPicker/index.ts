export { CapacityPickerDataLayer as CapacityPicker } from "./CapacityPickerDataLayer";
