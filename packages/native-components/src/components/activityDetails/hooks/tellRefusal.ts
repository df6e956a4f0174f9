/*
 * Builds the title from what failed: "Your photo" gives "Your photo wasn’t saved".
 */
import type { ErrorLike } from "@apollo/client";
import type { AlertButton } from "@quorvale/device";
import { tellFailure } from "../../../utilities/failures";

export const tellRefusal = (error: ErrorLike, what = "Your change", buttons?: AlertButton[]): void =>
  tellFailure(error, `${what} wasn’t saved`, undefined, buttons);
