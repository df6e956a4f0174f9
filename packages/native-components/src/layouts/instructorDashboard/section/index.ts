export { AudiencePlaceholder, AudienceSection, PREVIEW_COUNT } from "./AudienceSection";
export { Section, SectionLink } from "./Section";
export { SectionContent } from "./SectionContent";
