export { LoadingIndicator } from "./LoadingIndicator";
