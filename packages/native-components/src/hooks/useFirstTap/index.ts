export { useFirstTap } from "./useFirstTap";
