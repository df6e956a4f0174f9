export { useKeptAnswer } from "./useKeptAnswer";
