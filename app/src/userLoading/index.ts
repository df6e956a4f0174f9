export { completeUser } from "./completeUser";
export { loadUser, showOfflineAlert, userQuery } from "./loadUser";
