export { useLastPress } from "./useLastPress";
