export { PersonName } from "./PersonName";
export { PersonPicture } from "./PersonPicture";
