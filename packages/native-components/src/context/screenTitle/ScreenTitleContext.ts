import { createContext, type Dispatch, type SetStateAction } from "react";

/**
 * The texts of a screen's headings, in the order in which they appear. The keys are the ids of the headings.
 */
export type Headings = Readonly<Record<string, string>>;

/**
 * The function with which headings register their text. Null if the screen's title doesn't come from a
 * heading. For example, the title of a main screen is the label of its tab.
 */
export const ScreenTitleContext = createContext<Dispatch<SetStateAction<Headings>> | null>(null);
