export { NotificationsDataLayer as Notifications } from "./NotificationsDataLayer";
