export { ActivityTile } from "./ActivityTile";
