import { createAction } from "@reduxjs/toolkit";

/** Dispatched whenever a tab is pressed. No slice handles it. */
export const clearData = createAction("quorvale/CLEAR_DATA");
