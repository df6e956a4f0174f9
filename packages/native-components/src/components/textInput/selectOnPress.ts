/** A phone selects the text itself. */
export const selectOnPress = {};
