export { fragments, instructorQuery, userQuery } from "./SubscribeButton.operations";
export { getIsSubscribed, getUserSubscriptionToInstructor } from "./SubscribeButton.utils";
/** Starts, cancels or renews the member's subscription to an instructor who sells one. */
export { SubscribeButtonDataLayer as SubscribeButton } from "./SubscribeButtonDataLayer";
