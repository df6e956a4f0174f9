export { SelectCity } from "./SelectCity";
