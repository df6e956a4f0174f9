import { createAction } from "@reduxjs/toolkit";

/**
 * Ends the user's session, and resets all slices that contain personal data. Set `keepsServer` if the server has ended the
 * session, not the user. The app then stays connected to the same server, and restores the user's settings when they log in
 * again.
 */
export const logout = createAction<{ keepsServer: boolean } | undefined>("quorvale/LOGOUT");
