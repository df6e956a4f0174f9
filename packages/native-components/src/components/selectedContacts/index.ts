export { SelectedContacts } from "./SelectedContacts";
