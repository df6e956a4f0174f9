export { useIsPast } from "./useIsPast";
