import { createAction } from "@reduxjs/toolkit";

/**
 * Ends a person's session: every slice with personal data starts afresh. When the server has ended it, the person didn't
 * choose to leave: the app stays with the server that it talks to, and keeps their choices for when they return.
 */
export const logout = createAction<{ keepsServer: boolean } | undefined>("quorvale/LOGOUT");
