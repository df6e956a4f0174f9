/** The screen on which members buy a spot in an instructor's class. The book button opens it in a modal. */
export { PayDropInFeeDataLayer as PayDropInFee } from "./PayDropInFeeDataLayer";
