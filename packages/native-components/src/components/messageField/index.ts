export { MessageField } from "./MessageField";
