export { ErrorFallback } from "./ErrorFallback";
