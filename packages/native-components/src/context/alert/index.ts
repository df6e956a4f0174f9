export { AlertContext, type AlertState } from "./AlertContext";
export { AlertProvider } from "./AlertProvider";
