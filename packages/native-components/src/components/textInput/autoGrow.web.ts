/**
 * In browsers, `fieldSizing` makes the height of a multiline field follow its text. Browsers that don't
 * support it show four lines and scroll.
 */
export const autoGrow = { props: { rows: 4 }, style: { fieldSizing: "content" } };
