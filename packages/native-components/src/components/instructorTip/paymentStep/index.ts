export { PaymentStepDataLayer as PaymentStep } from "./PaymentStepDataLayer";
