export { ClassForm, EMPTY_TEMPLATE } from "./ClassForm";
export {
  getMissingFieldLabels,
  getMissingFieldsText,
  isStoredPhoto,
  MISSING_FIELDS_TITLE,
} from "./ClassForm.utils";
export { getTemplateFormRoute } from "./getTemplateFormRoute";
