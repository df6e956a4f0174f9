export { PersonCircle, type PersonProps } from "./PersonCircle";
