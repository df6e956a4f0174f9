export { FormatModal } from "./FormatModal";
