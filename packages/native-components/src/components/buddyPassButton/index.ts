export { BuddyPassButtonDataLayer as BuddyPassButton } from "./BuddyPassButtonDataLayer";
