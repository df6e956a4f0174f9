export { ExplorePrompts } from "./ExplorePrompts";
