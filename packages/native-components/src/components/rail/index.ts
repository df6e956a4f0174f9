export { ListRail } from "./ListRail";
export { Rail } from "./Rail";
export { RailPlaceholder } from "./RailPlaceholder";
export { type RailAnswer, useRailQuery } from "./useRailQuery";
