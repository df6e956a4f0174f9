export { BookEventConfirmationDataLayer as BookEventConfirmation } from "./BookEventConfirmationDataLayer";
