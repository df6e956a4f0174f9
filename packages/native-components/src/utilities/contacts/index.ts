export { type ContactEntry, getContactEntries } from "./getContactEntries";
export { getContactSections } from "./getContactSections";
