import { createAction } from "@reduxjs/toolkit";

/** Ends a person's session: every slice with personal data starts afresh. */
export const logout = createAction("quorvale/LOGOUT");
