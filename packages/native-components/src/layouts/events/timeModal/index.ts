export { TimeModal } from "./TimeModal";
