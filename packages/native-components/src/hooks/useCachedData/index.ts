export { type QueryResult, useCachedData } from "./useCachedData";
