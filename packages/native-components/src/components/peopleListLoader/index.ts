export { PeopleListLoader } from "./PeopleListLoader";
export { PeopleListPlaceholder } from "./PeopleListPlaceholder";
