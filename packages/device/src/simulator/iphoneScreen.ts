const CLOSING_MS = 500;

let openCount = 0;
let isClosing = false;

/** Marks one of the phone's own sheets as open. No modal can open until the returned function is called. */
export const markSheetOpen = (): (() => void) => {
  openCount += 1;
  return () => {
    openCount -= 1;
  };
};

/**
 * Opens a modal on the simulated iPhone, and returns a function that closes it. Returns null if another modal
 * or sheet is open, or a modal is still closing. The caller must not render the new modal then, because an
 * iPhone would ignore it.
 */
export const tryOpenModal = ({ isAnimated }: { isAnimated: boolean }): (() => void) | null => {
  if (openCount > 0 || isClosing) {
    console.warn(
      "An iPhone ignores a modal while another modal or a sheet is open, or while a modal is closing",
    );
    return null;
  }
  openCount += 1;
  return () => {
    openCount -= 1;
    isClosing = true;
    setTimeout(
      () => {
        isClosing = false;
      },
      isAnimated ? CLOSING_MS : 0,
    );
  };
};
