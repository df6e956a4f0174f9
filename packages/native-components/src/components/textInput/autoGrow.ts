/** A phone fits a field of several lines to its text by itself. */
export const autoGrow = { props: {}, style: {} };
