export { BackButtonDataLayer as BackButton } from "./BackButtonDataLayer";
