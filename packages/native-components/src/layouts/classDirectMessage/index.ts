export { ClassDirectMessageDataLayer as ClassDirectMessage } from "./ClassDirectMessageDataLayer";
