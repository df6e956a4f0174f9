export { TermsLinks } from "./TermsLinks";
