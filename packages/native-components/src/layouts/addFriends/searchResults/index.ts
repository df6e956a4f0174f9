export { SearchResultsDataLayer as SearchResults } from "./SearchResultsDataLayer";
