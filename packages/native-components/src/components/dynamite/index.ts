export { Dynamite } from "./Dynamite";
