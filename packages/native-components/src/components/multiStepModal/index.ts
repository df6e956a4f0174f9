export { getModalHeight, MAX_MODAL_HEIGHT } from "./MultiStepModal.utils";
export { MultiStepModalDataLayer as MultiStepModal } from "./MultiStepModalDataLayer";
