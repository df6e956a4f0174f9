export { PaymentCardModal } from "./PaymentCardModal";
