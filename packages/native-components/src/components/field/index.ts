export { FieldDataLayer as Field } from "./FieldDataLayer";
