export { hasPendingWork, registerPendingWork, usePendingWork } from "./usePendingWork";
