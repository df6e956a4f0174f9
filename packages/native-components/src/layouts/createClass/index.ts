export { CreateClassActivity } from "./CreateClassActivity";
export { CreateClassDataLayer as CreateClass } from "./CreateClassDataLayer";
