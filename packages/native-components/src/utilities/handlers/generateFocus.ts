import type { RefObject } from "react";

export const generateFocus = (input: RefObject<{ focus: () => void } | null>) => (): void =>
  input.current?.focus();
