export { ThreadList } from "./ThreadList";
export { MAINTAIN_VISIBLE_POSITION } from "./ThreadList.utils";
