export { ContactsTabDataLayer as ContactsTab } from "./ContactsTabDataLayer";
