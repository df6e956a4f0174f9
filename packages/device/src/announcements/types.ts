/** Makes the screen reader read the text aloud, after it has finished what it is currently reading. */
export type Announce = (text: string) => void;
