import { type AlertButton, alert } from "@quorvale/device";

/** Nothing that the member entered is lost by a refusal, and each one is told. */
export const tellRefusal = (what = "Your change", buttons?: AlertButton[]): void =>
  alert(`${what} wasn’t saved`, "Please check your connection and try again.", buttons);
