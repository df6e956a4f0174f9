export { SectionLink } from "./SectionLink";
