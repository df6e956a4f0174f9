export { TesvaraVenuePassDataLayer as TesvaraVenuePass } from "./TesvaraVenuePassDataLayer";
