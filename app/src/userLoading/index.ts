export { completeUser } from "./completeUser";
export { loadUser, userQuery } from "./loadUser";
