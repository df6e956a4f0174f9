export { Page } from "./Page";
export { Section } from "./Section";
