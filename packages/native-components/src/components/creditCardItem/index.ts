export { CreditCardItem } from "./CreditCardItem";
