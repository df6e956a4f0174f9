export { generateComponent } from "./generateComponent";
export { wrapComponent } from "./wrapComponent";
