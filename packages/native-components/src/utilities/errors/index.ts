export { getErrorTexts, showErrorAlert } from "./showErrorAlert";
