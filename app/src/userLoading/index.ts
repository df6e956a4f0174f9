export { completeUser } from "./completeUser";
export { loadUser, tellOffline, userQuery } from "./loadUser";
