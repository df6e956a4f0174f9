/*
 * Puts the button directions on the component, so callers need one import.
 */
import { BUTTON_DIRECTIONS, Confirm as ConfirmView } from "./Confirm";

export const Confirm = Object.assign(ConfirmView, { BUTTON_DIRECTIONS });
