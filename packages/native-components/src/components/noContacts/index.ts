export { NoContacts } from "./NoContacts";
