export { ManageSubscriptionDataLayer as ManageSubscription } from "./ManageSubscriptionDataLayer";
