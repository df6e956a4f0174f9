export { AppSubscriptions } from "./AppSubscriptions";
