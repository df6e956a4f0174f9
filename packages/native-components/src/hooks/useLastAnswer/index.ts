export { useLastAnswer } from "./useLastAnswer";
