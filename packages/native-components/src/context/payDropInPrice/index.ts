export { PayDropInPriceContext } from "./PayDropInPriceContext";
