export { SubscriptionDataLayer as Subscription } from "./SubscriptionDataLayer";
