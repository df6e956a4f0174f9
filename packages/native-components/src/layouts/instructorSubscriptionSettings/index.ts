export { InstructorSubscriptionSettingsDataLayer as InstructorSubscriptionSettings } from "./InstructorSubscriptionSettingsDataLayer";
