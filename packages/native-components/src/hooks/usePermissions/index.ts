export { usePermissions } from "./usePermissions";
