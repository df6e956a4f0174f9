import { withTheme } from "../../hooks/withTheme";
import { ModalWindowView } from "./ModalWindow";

export type { ModalWindowProps } from "./ModalWindow";

export const ModalWindow = withTheme(ModalWindowView);
