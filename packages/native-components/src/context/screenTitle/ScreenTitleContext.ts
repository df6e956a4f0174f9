import { createContext, type Dispatch, type SetStateAction } from "react";

/** What the headings of a screen say, by their ids and in their order. */
export type Headings = Readonly<Record<string, string>>;

/** Changes them. Empty where nobody asks for a title, such as on a main screen, which has that of its tab. */
export const ScreenTitleContext = createContext<Dispatch<SetStateAction<Headings>> | null>(null);
