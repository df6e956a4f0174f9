export { LoginField } from "./LoginField";
