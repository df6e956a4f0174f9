export { AsyncRail } from "./AsyncRail";
export { Rail } from "./Rail";
export { RailPlaceholder } from "./RailPlaceholder";
export { type RailData, useRailQuery } from "./useRailQuery";
