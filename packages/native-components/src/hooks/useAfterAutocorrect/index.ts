export { useAfterAutocorrect } from "./useAfterAutocorrect";
