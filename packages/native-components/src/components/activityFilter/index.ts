export { ActivityFilterDataLayer as ActivityFilter } from "./ActivityFilterDataLayer";
