/** The purchase of a place in an instructor's class, as the book button shows it in its modal. */
export { PayDropInFeeDataLayer as PayDropInFee } from "./PayDropInFeeDataLayer";
