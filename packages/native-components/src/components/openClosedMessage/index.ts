export { OpenClosedMessage } from "./OpenClosedMessage";
