export { completeUser } from "./completeUser";
export { getSession, loadUser, userQuery } from "./loadUser";
