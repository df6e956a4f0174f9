import { useEffect, useState } from "react";
import { EMPTY_GUEST } from "./BookEventNoAuth.utils";

const EMPTY_FORM = { guest: EMPTY_GUEST, hasAgreedToTerms: false, shouldCreateAccount: true };

/**
 * The form of each open screen, by the screen's navigation object. The state of a component wouldn't last:
 * the form unmounts when it closes, and the book button when it moves after the phone is turned.
 */
let retainedForms = new WeakMap<object, typeof EMPTY_FORM>();

/** Removes what a guest has entered on any screen, so that the next person doesn't see it. */
export const clearGuestForms = (): void => {
  retainedForms = new WeakMap();
};

/** Like `useState` for the form of a guest, but keeps the entries until the screen closes. */
export const useGuestForm = (screenNavigation: object) => {
  const [form, setForm] = useState(() => retainedForms.get(screenNavigation) ?? EMPTY_FORM);
  useEffect(() => void retainedForms.set(screenNavigation, form), [form, screenNavigation]);
  return [form, setForm] as const;
};
