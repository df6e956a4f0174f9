export { useDroppablePolls } from "./useDroppablePolls";
