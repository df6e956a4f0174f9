export { PrivacyDataLayer as Privacy } from "./PrivacyDataLayer";
