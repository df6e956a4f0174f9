import { createAction } from "@reduxjs/toolkit";

/** Dispatched when the user switches to another tab. No reducer handles this action. */
export const clearData = createAction("quorvale/CLEAR_DATA");
