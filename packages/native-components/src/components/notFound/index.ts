export { NotFoundDataLayer as NotFound } from "./NotFoundDataLayer";
