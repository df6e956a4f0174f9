export { OfferDataLayer as Offer } from "./OfferDataLayer";
