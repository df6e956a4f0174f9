export { canStillComplete } from "./canStillComplete";
export { confirmResend } from "./confirmResend";
export { createChangeCheck, createNewIdCheck, noOutcomeCheck } from "./outcomeChecks";
export { sendAndVerify } from "./sendAndVerify";
export { ResendDeclinedError, type SentRequest, sendOnce } from "./sendOnce";
export { createUnconfirmedRequestStore } from "./unconfirmedRequestStore";
export { useSendOnce } from "./useSendOnce";
export { withTimeout } from "./withTimeout";
