export { useNumberOwner } from "./useNumberOwner";
