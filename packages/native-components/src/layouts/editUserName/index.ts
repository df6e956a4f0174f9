export { EditUserNameDataLayer as EditUserName } from "./EditUserNameDataLayer";
