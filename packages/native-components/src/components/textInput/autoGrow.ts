/** On phones, the height of a multiline field follows its text automatically. */
export const autoGrow = { props: {}, style: {} };
