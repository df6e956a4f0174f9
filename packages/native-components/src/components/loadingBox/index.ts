export { LoadingBox } from "./LoadingBox";
export { Pulse } from "./Pulse";
