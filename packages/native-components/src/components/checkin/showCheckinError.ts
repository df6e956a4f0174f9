import type { ErrorLike } from "@apollo/client";
import { showErrorAlert } from "../../utilities/errors";

export const showCheckinError = (error?: ErrorLike): void =>
  showErrorAlert(error, "Error", "Please try again!");
