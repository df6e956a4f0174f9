export { ActivityDataLayer as Activity } from "./ActivityDataLayer";
