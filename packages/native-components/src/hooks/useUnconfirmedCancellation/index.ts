export { useUnconfirmedCancellation } from "./useUnconfirmedCancellation";
