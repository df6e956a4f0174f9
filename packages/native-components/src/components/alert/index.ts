export { Alert, type AlertProps } from "./Alert";
export { ErrorAlert } from "./ErrorAlert";
