export { useOnePress } from "./useOnePress";
