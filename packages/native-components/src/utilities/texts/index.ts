export { getUnsentText } from "./getUnsentText";
