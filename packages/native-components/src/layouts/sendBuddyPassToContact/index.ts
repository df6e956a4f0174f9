export { SendBuddyPassToContactDataLayer as SendBuddyPassToContact } from "./SendBuddyPassToContactDataLayer";
