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

/** What React Native's controls leave out: they listen to the space bar only as buttons, and not to Enter as links. */
const PRESSED: { readonly [key: string]: string | undefined } = {
  " ": "[role=checkbox], [role=radio], [role=switch], [role=tab]",
  Enter: "[role=link]",
};

/** Lets the keyboard press whatever can be chosen or followed. */
export const pressWithKeys = (): void => {
  const onKey = (event: KeyboardEvent) => {
    const { activeElement } = document;
    const controls = PRESSED[event.key];
    if (!controls || !(activeElement instanceof HTMLElement) || !activeElement.matches(controls)) return;
    // Otherwise the page would scroll.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  };
  // The controls tell nobody else of the keys that they know.
  document.addEventListener("keydown", onKey, { capture: true });
};
