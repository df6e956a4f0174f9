export { CheckinLoader as Checkin } from "./CheckinLoader";
