const CLOSING_MS = 500;

let openCount = 0;
let isClosing = false;

/** A sheet of the phone's own. It lies over everything, and no window opens until the returned function closes it. */
export const markSheetOpen = (): (() => void) => {
  openCount += 1;
  return () => {
    openCount -= 1;
  };
};

/**
 * An iPhone refuses a window while anything else is open, or a window still closes: then the answer is null, and nothing may
 * be drawn. Otherwise it is what closes the window.
 */
export const tryOpenModal = ({ isAnimated }: { isAnimated: boolean }): (() => void) | null => {
  if (openCount > 0 || isClosing) {
    console.warn("The iPhone shows no window while another one is open or closes");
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
