/** Makes the screen reader read the text aloud, without interrupting what it is currently reading. */
export type Announce = (text: string) => void;
