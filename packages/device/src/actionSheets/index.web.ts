import type { ActionSheetProviderComponent, ActionSheets, UseActionSheet } from "./types";

export type { ActionSheetOptions, ActionSheets } from "./types";

/** The browser's own dialog needs no place in the tree. */
export const ActionSheetProvider: ActionSheetProviderComponent = ({ children }) => children;

const actionSheets: ActionSheets = {
  showActionSheetWithOptions: (options, onChosen) => {
    void import("./ActionSheet")
      .then(({ chooseFromActionSheet }) => chooseFromActionSheet(options))
      .then(onChosen);
  },
};

export const useActionSheet: UseActionSheet = () => actionSheets;
