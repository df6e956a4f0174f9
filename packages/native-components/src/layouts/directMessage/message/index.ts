export { DirectMessage } from "./DirectMessage";
