import { alert } from "@quorvale/device";

export const tellFailure = (): void => alert("Error", "Please try again!");
