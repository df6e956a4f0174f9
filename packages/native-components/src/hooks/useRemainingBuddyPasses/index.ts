export { useRemainingBuddyPasses } from "./useRemainingBuddyPasses";
