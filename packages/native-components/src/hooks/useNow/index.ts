export { useNow } from "./useNow";
