export { BookEventNoAuthContext } from "./BookEventNoAuthContext";
