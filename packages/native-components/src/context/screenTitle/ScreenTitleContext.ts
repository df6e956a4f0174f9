import { createContext, type Dispatch, type SetStateAction } from "react";

/** The texts of a screen's headings by their ids, in the order of the headings. */
export type Headings = Readonly<Record<string, string>>;

/** Changes the headings. Null if they aren't needed: a main screen, for example, uses the label of its tab as its title. */
export const ScreenTitleContext = createContext<Dispatch<SetStateAction<Headings>> | null>(null);
