export { LandingDataLayer as Landing } from "./LandingDataLayer";
