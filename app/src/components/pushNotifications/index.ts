export { PushNotificationsDataLayer as PushNotifications } from "./PushNotificationsDataLayer";
