export type { TextInputProps } from "./TextInput";
export { TextInputDataLayer as TextInput } from "./TextInputDataLayer";
