export { SubscriptionsDataLayer as Subscriptions } from "./SubscriptionsDataLayer";
