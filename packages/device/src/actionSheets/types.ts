export type ActionSheetOptions = {
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
};

export type ActionSheets = {
  /**
   * Shows an action sheet, and calls `onChosen` with the index of the chosen option. Closing the sheet counts
   * as choosing the cancel option. In a browser, `onChosen` runs directly after the press. Otherwise, it
   * couldn't open the photo picker.
   */
  showActionSheetWithOptions: (options: ActionSheetOptions, onChosen: (index?: number) => void) => void;
};

export type UseActionSheet = () => ActionSheets;
