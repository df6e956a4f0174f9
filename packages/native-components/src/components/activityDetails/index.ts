export { ActivityDetailsLoader as ActivityDetails } from "./ActivityDetailsLoader";
