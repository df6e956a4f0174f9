export { MySubscriptionsDataLayer as MySubscriptions } from "./MySubscriptionsDataLayer";
