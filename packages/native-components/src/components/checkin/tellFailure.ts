import type { ErrorLike } from "@apollo/client";
import { tellFailure as tell } from "../../utilities/failures";

export const tellFailure = (error?: ErrorLike): void => tell(error, "Error", "Please try again!");
