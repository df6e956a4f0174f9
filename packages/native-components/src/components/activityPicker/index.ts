export { activitiesQuery } from "./ActivityPicker.operations";
export { ActivityPickerDataLayer as ActivityPicker } from "./ActivityPickerDataLayer";
