export { ActivityGrid } from "./ActivityGrid";
export { ActivityTile } from "./ActivityTile";
