export { BuddyPassesDataLayer as BuddyPasses } from "./BuddyPassesDataLayer";
