export { ManageSubscriptionsDataLayer as ManageSubscriptions } from "./ManageSubscriptionsDataLayer";
