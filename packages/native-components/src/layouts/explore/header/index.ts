export { ExploreHeader } from "./ExploreHeader";
