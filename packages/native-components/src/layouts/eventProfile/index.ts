export { WrapperDataLayer as EventProfile } from "./WrapperDataLayer";
