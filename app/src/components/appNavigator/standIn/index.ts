export { StandIn } from "./StandIn";
