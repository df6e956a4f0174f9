export { AnchoredScrollView } from "./AnchoredScrollView";
