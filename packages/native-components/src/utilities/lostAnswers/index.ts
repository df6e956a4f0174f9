export { askToRepeat } from "./askToRepeat";
export { findByChange, findByNewId, nobodyKnows } from "./evidence";
export { createLostRequest } from "./lostRequest";
export { mayComeLate } from "./mayComeLate";
export { sendAndCheck } from "./sendAndCheck";
export { type Lost, NotRepeated, sendOnce } from "./sendOnce";
export { useSendOnce } from "./useSendOnce";
export { waitBriefly } from "./waitBriefly";
