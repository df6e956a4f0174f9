/** Has the screen reader read a text aloud once it has finished what it is reading. */
export type Announce = (text: string) => void;
