export { BookEventNoAuthDataLayer as BookEventNoAuth } from "./BookEventNoAuthDataLayer";
