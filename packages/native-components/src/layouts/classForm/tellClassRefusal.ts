import type { ErrorLike } from "@apollo/client";
import { tellFailure } from "../../utilities/failures";

/** Tells why a class wasn't stored. The server takes none that begins in the past. */
export const tellClassRefusal = (error: ErrorLike, title?: string, message?: string): void =>
  error.message.includes("StartTime must be in the future")
    ? tellFailure(error, "Start time", "must be in the future")
    : tellFailure(error, title, message);
