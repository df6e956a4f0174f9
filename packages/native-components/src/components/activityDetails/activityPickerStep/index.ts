export { ActivityPickerStep } from "./ActivityPickerStep";
