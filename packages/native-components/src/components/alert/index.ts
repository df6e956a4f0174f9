export { Alert, type AlertProps } from "./Alert";
export { FailureAlert } from "./FailureAlert";
