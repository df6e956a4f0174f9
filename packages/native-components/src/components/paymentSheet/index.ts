export { PaymentSheet } from "./PaymentSheet";
