import { createAction } from "@reduxjs/toolkit";

/**
 * Ends the user's session and resets all slices with personal data. `keepsServer` is for sessions that the server has ended, not
 * the user: the app stays connected to the same server, and keeps the user's settings for their next login.
 */
export const logout = createAction<{ keepsServer: boolean } | undefined>("quorvale/LOGOUT");
