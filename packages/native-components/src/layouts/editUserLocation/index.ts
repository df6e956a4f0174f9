export { EditUserLocationDataLayer as EditUserLocation } from "./EditUserLocationDataLayer";
