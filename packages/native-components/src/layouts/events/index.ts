export { EventsDataLayer as Events } from "./EventsDataLayer";
