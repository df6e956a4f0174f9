export { SubscriptionInstructorDataLayer as SubscriptionInstructor } from "./SubscriptionInstructorDataLayer";
