export { ClassForm, EMPTY_TEMPLATE } from "./ClassForm";
export { getInvalidFields, getIsStored, getMissingText, MISSING_TITLE } from "./ClassForm.utils";
export { getTemplateFormRoute } from "./getTemplateFormRoute";
