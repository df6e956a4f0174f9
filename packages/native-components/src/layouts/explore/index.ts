export { ExploreDataLayer as Explore } from "./ExploreDataLayer";
