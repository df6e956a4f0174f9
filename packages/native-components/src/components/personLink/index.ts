export { PersonNameLink } from "./PersonNameLink";
export { PersonPictureLink } from "./PersonPictureLink";
