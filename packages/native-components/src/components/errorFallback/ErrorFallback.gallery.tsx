/*
 * Shows the error fallback without a restart handler.
 */
import { ErrorFallback } from ".";

export const states = { "in place of a screen": <ErrorFallback /> };
