import { alert } from "../alerts";
import { recordCall } from "../simulator";
import type { ActionSheets, UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

const actionSheets: ActionSheets = {
  showActionSheetWithOptions: (options, onChosen) => {
    recordCall("actionSheets", "show", options);
    void import("./ActionSheet").then(
      ({ chooseFromActionSheet }) => chooseFromActionSheet(options).then(onChosen),
      () => alert("Something went wrong", "Please check your connection and try again."),
    );
  },
};

export const useActionSheet: UseActionSheet = () => actionSheets;
