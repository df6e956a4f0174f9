export { PeopleListLoader } from "./PeopleListLoader";
