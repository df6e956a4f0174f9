export { useKeptList } from "./useKeptList";
