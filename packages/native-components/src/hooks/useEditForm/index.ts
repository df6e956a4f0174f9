export { useEditForm } from "./useEditForm";
