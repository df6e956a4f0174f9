export { LoadFailureDataLayer as LoadFailure } from "./LoadFailureDataLayer";
