export { NoContactsAccess } from "./NoContactsAccess";
