export { StepFrame } from "./StepFrame";
