export { showErrorAlert } from "./showErrorAlert";
