export { type LastAnswer, useLastAnswer } from "./useLastAnswer";
