export { generate } from "./generate";
export { generateFocus } from "./generateFocus";
export { generateFunctions } from "./generateFunctions";
export { generateHandleCompleted } from "./generateHandleCompleted";
export { generateNoReturn } from "./generateNoReturn";
