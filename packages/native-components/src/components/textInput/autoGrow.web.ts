/** A browser does so when it is told to. One that can't keeps a field of four lines, in which the text scrolls. */
export const autoGrow = { props: { rows: 4 }, style: { fieldSizing: "content" } };
