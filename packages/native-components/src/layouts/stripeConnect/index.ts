export { StripeConnectRefreshDataLayer as StripeConnectRefresh } from "./StripeConnectRefreshDataLayer";
export { StripeConnectReturnDataLayer as StripeConnectReturn } from "./StripeConnectReturnDataLayer";
