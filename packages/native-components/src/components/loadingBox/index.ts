export { LoadingBox } from "./LoadingBox";
