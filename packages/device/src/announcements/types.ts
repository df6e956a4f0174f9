/** Says a text to whoever listens to the screen, once the screen reader has nothing else to say. */
export type Announce = (text: string) => void;
