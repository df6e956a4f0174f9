export { generateComponent } from "./generateComponent";
export { type Loadable, loadable } from "./loadable";
export { wrapComponent } from "./wrapComponent";
