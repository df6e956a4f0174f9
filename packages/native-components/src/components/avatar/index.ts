export { Avatar } from "./Avatar";
