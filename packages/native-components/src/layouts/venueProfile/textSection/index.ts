export { TextSection } from "./TextSection";
