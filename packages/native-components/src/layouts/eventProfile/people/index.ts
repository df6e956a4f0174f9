export { PeopleDataLayer as People } from "./PeopleDataLayer";
export { PeopleLoader } from "./PeopleLoader";
