export type ActionSheetOptions = {
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
};

export type ActionSheets = {
  /**
   * Shows an action sheet, and calls `onChosen` with the index of the chosen option. If the user closes the sheet without a
   * choice, the cancel option counts as chosen. In a browser, `onChosen` runs as part of the user's press. So it can open the
   * photo picker, which browsers only allow directly after a press.
   */
  showActionSheetWithOptions: (options: ActionSheetOptions, onChosen: (index?: number) => void) => void;
};

export type UseActionSheet = () => ActionSheets;
