export { usePreventLeaving } from "./usePreventLeaving";
