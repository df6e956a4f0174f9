/** The step of the book button's modal in which members buy a spot in an instructor's class. */
export { PayDropInFeeDataLayer as PayDropInFee } from "./PayDropInFeeDataLayer";
