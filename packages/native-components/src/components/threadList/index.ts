export { ThreadList } from "./ThreadList";
export { KEPT_POSITION } from "./ThreadList.utils";
