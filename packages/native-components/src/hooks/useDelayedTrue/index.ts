export { useDelayedTrue } from "./useDelayedTrue";
