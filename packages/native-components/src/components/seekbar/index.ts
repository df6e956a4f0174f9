export { Seekbar } from "./Seekbar";
