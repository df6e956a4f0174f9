export { CheckinLoader as Checkin, preloadCheckin } from "./CheckinLoader";
