export { DistanceModal } from "./DistanceModal";
export { getMilesText } from "./DistanceModal.utils";
