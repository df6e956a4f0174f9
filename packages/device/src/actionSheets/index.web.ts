import { noteCall } from "../simulator";
import type { ActionSheets, UseActionSheet } from "./types";

export type { ActionSheetOptions, ActionSheets } from "./types";

const actionSheets: ActionSheets = {
  showActionSheetWithOptions: (options, onChosen) => {
    noteCall("actionSheets", "show", options);
    void import("./ActionSheet")
      .then(({ chooseFromActionSheet }) => chooseFromActionSheet(options))
      .then(onChosen);
  },
};

export const useActionSheet: UseActionSheet = () => actionSheets;
