export { useLiveNotifications } from "./useLiveNotifications";
