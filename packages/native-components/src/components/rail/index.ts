export { Rail } from "./Rail";
export { RailPlaceholder } from "./RailPlaceholder";
