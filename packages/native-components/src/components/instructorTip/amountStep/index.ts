export { AmountStepDataLayer as AmountStep } from "./AmountStepDataLayer";
