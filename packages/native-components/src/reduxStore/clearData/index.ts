import { createAction } from "@reduxjs/toolkit";

/** Dispatched whenever the user presses a tab. No reducer handles this action. */
export const clearData = createAction("quorvale/CLEAR_DATA");
