export { CheckMark } from "./CheckMark";
