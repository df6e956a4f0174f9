export type { BackOptions } from "./BackButton.utils";
export { BackButtonDataLayer as BackButton } from "./BackButtonDataLayer";
