import { createContext, type Dispatch, type SetStateAction } from "react";

/**
 * The texts of a screen's headings, in the order in which they appear. The keys are the ids of the headings.
 */
export type Headings = Readonly<Record<string, string>>;

/**
 * The function with which headings register their text. Null where headings don't set the screen's title: in
 * modals, and on main screens, whose title is the label of their tab.
 */
export const ScreenTitleContext = createContext<Dispatch<SetStateAction<Headings>> | null>(null);
