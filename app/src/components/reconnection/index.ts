export { Reconnection } from "./Reconnection";
