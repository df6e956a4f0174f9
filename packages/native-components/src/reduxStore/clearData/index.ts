import { createAction } from "@reduxjs/toolkit";

/** Sent with every press on a tab. No slice reacts to it. */
export const clearData = createAction("quorvale/CLEAR_DATA");
