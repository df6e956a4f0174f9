export { Signup } from "./Signup";
