export { PeopleDataLayer as People } from "./PeopleDataLayer";
export { PeoplePlaceholder } from "./PeoplePlaceholder";
