export { ExploreMapLoader as ExploreMap } from "./ExploreMapLoader";
