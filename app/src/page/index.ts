/** Gives browsers that lack it what the app takes for granted. */
export const addMissingFunctions = (): void => {
  // Every address of a picture passes it, and Safari has it since its version 17 only.
  URL.canParse ??= (address, base) => {
    try {
      return Boolean(new URL(address, base));
    } catch {
      return false;
    }
  };
  // Browsers give it only to pages that came over https or from localhost. The address of a blob ends in such an id.
  crypto.randomUUID ??= () => URL.createObjectURL(new Blob()).slice(-36) as ReturnType<Crypto["randomUUID"]>;
};

/** Takes the mark away with which the page starts (`public/index.html`) as soon as anything is written over it. */
export const removeMarkOnceDrawn = (): void => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector("#root [dir]")) return;
    document.getElementById("mark")?.remove();
    observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
};

const CHOICES = "[role=checkbox], [role=radio], [role=switch], [role=tab]";

/** The space bar presses whatever can be chosen. The controls of React Native listen to it only as buttons. */
export const pressChoicesWithSpace = (): void => {
  document.addEventListener("keydown", (event) => {
    const { activeElement } = document;
    if (event.key !== " " || !(activeElement instanceof HTMLElement) || !activeElement.matches(CHOICES))
      return;
    // Otherwise the page would scroll.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  });
};
