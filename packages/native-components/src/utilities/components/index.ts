export { type Loadable, loadable, retryRender } from "@quorvale/device/src/views/loadable";
export { generateComponent } from "./generateComponent";
export { loadableScreen } from "./loadableScreen";
export { wrapComponent } from "./wrapComponent";
