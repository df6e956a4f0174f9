export { DistanceModal } from "./DistanceModal";
export { getDistanceTitle } from "./DistanceModal.utils";
