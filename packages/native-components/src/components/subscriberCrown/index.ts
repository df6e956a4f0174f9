export { SubscriberCrown } from "./SubscriberCrown";
