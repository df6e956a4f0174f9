export { AudiencePlaceholder, AudienceSection, SHOWN } from "./AudienceSection";
export { Section, SectionLink } from "./Section";
export { SectionAnswer } from "./SectionAnswer";
