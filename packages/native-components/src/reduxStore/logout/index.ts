import { createAction } from "@reduxjs/toolkit";

/**
 * Ends the user's session, and removes their personal data from the store. Set `keepsServer` if the server
 * has ended the session. The app then stays connected to this server, and restores the user's settings when
 * they log in again.
 */
export const logout = createAction<{ keepsServer: boolean } | undefined>("quorvale/LOGOUT");
