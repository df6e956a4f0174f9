export { Banner } from "./Banner";
