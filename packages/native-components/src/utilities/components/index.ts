export { drawAgain, type Loadable, loadable } from "@quorvale/device/src/views/loadable";
export { generateComponent } from "./generateComponent";
export { wrapComponent } from "./wrapComponent";
