export { usePhoneContacts } from "./usePhoneContacts";
