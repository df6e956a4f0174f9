export { ContactDataLayer as Contact } from "./ContactDataLayer";
