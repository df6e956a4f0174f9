export { useHasPainted } from "./useHasPainted";
