export { ThreadList } from "./ThreadList";
