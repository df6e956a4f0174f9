export { EventProfileDataLayer as EventProfile } from "./EventProfileDataLayer";
