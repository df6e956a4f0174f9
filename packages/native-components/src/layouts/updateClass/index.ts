export { UpdateClassDataLayer as UpdateClass } from "./UpdateClassDataLayer";
