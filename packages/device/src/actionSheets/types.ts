export type ActionSheetOptions = {
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
};

export type ActionSheets = {
  /**
   * Calls `onChosen` with the index of the chosen option. Leaving the sheet in any other way chooses the cancel option. In a
   * browser, the callback still counts as part of the user's press, so it may open the photo picker.
   */
  showActionSheetWithOptions: (options: ActionSheetOptions, onChosen: (index?: number) => void) => void;
};

export type UseActionSheet = () => ActionSheets;
