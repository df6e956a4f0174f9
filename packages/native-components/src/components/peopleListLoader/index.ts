export { PeopleListLoader } from "./PeopleListLoader";
export { PeopleLoader } from "./PeopleLoader";
