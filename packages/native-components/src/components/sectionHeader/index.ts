export { SectionHeader } from "./SectionHeader";
