export { RestartOnTimeZoneChange } from "./RestartOnTimeZoneChange";
