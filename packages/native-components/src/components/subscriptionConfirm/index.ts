export { SubscriptionConfirm } from "./SubscriptionConfirm";
export { useSubscriptionChange } from "./useSubscriptionChange";
