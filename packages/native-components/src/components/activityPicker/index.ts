export { ActivityPickerDataLayer as ActivityPicker } from "./ActivityPickerDataLayer";
