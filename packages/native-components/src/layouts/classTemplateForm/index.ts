export { ClassForm, EMPTY_TEMPLATE, type TemplateValues } from "./ClassForm";
export { getInvalidFields, getIsStored, getMissingText, MISSING_TITLE } from "./ClassForm.utils";
