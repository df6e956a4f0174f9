import { noteCall } from "../simulator";
import type { ActionSheetProviderComponent, ActionSheets, UseActionSheet } from "./types";

export type { ActionSheetOptions, ActionSheets } from "./types";

/** The browser's own dialog needs no place in the tree. */
export const ActionSheetProvider: ActionSheetProviderComponent = ({ children }) => children;

const actionSheets: ActionSheets = {
  showActionSheetWithOptions: (options, onChosen) => {
    noteCall("actionSheets", "show", options);
    void import("./ActionSheet")
      .then(({ chooseFromActionSheet }) => chooseFromActionSheet(options))
      .then(onChosen);
  },
};

export const useActionSheet: UseActionSheet = () => actionSheets;
