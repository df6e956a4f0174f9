export { useSecondsSince } from "./useSecondsSince";
