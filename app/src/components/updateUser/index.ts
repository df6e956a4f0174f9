export { UpdateUser } from "./UpdateUser";
