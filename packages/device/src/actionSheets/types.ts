export type ActionSheetOptions = {
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
};

export type ActionSheets = {
  /**
   * Calls back with the index of the chosen option; leaving the sheet otherwise chooses the cancel option. A browser still counts
   * that as part of the press, so that a photo can be chosen next.
   */
  showActionSheetWithOptions: (options: ActionSheetOptions, onChosen: (index?: number) => void) => void;
};

export type UseActionSheet = () => ActionSheets;
