export { fragments, instructorQuery, userQuery } from "./SubscribeButton.operations";
export { getIsSubscribed, getUserSubscriptionToInstructor } from "./SubscribeButton.utils";
/**
 * A button that starts, cancels or renews the member's subscription to an instructor. Hidden if the
 * instructor doesn't sell subscriptions.
 */
export { SubscribeButtonDataLayer as SubscribeButton } from "./SubscribeButtonDataLayer";
