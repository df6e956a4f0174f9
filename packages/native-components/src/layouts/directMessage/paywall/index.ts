export { Paywall } from "./Paywall";
