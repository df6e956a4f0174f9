import { interceptBackButton } from "@quorvale/device/src/backButton/interceptBackButton";
import { platform } from "@quorvale/device/src/platform";

const MAX_PHONE_WIDTH = 600;

/**
 * Matches the simulated phone while the app locks its screen to landscape. The app's orientation service sets
 * `data-lock`.
 */
const LANDSCAPE_FRAME_SELECTOR = "iframe[data-lock^=LANDSCAPE]";

const styles = `
  body { align-items: center; background: #e8e6e3; display: flex; height: 100vh; justify-content: center; margin: 0; }
  main {
    background: var(--background); border: 10px solid #17181c; border-radius: 44px; box-shadow: 0 24px 60px rgb(0 0 0 / 30%);
    display: flex; flex-direction: column; height: min(880px, calc(100vh - 40px)); overflow: hidden; width: 390px;
  }
  main:has(${LANDSCAPE_FRAME_SELECTOR}) { height: min(390px, calc(100vh - 40px)); width: min(880px, calc(100vw - 40px)); }
  button {
    background: #17181c; border: 0; border-radius: 22px; bottom: 20px; color: #fff; cursor: pointer; font: 600 14px system-ui, sans-serif;
    height: 44px; padding: 0 20px; position: fixed; right: 20px;
  }
  /* Hides the turn button in the studio, which stays in landscape. Video players use LANDSCAPE-LEFT. */
  main:has(iframe:is([data-lock=LANDSCAPE], [data-lock=LANDSCAPE-RIGHT])) + button { display: none; }
  /* The app's \`SystemBars\` set \`data-status-bar\` to the color of the clock. */
  main:has(iframe[data-status-bar=dark]) { --background: #fff; }
  main:has(iframe[data-status-bar=light]) { --background: #000; }
  /* Black on a white background, and the other way round. */
  time { color: #fff; font: 600 14px system-ui, sans-serif; mix-blend-mode: difference; padding: 12px 30px 8px; }
  time:has(+ ${LANDSCAPE_FRAME_SELECTOR}) { display: none; }
  iframe { background: var(--background); border: 0; flex: 1; }
  /* A window that is no higher than a turned phone shows the app without a frame. */
  @media (max-height: 430px) {
    main:has(${LANDSCAPE_FRAME_SELECTOR}) { border: 0; border-radius: 0; height: 100vh; width: 100vw; }
    main:has(${LANDSCAPE_FRAME_SELECTOR}) + button { bottom: 8px; left: 50%; right: auto; transform: translateX(-50%); }
  }
  @media (prefers-color-scheme: dark) {
    body { background: #2b2c31; }
  }
`;

const getClockText = (): string => new Date().toLocaleTimeString([], { hour: "numeric", minute: "2-digit" });

/** Creates a button that turns the simulated phone. The app decides whether its screen turns as well. */
const createRotateButton = (iframe: HTMLIFrameElement): HTMLButtonElement => {
  const button = document.createElement("button");
  button.type = "button";
  button.textContent = "Turn the phone";
  button.onclick = () => {
    const { phone } = iframe.contentWindow as Window & typeof globalThis;
    phone?.change({ orientation: phone.state.orientation === "PORTRAIT" ? "LANDSCAPE-LEFT" : "PORTRAIT" });
  };
  return button;
};

/**
 * Shows the app inside a simulated phone if the browser window is wide. The app then runs in an iframe that
 * is as narrow as a phone. Returns whether the simulated phone is shown.
 */
export const showPhoneFrame = (): boolean => {
  const isPhoneInWideWindow =
    platform !== "web" && window === window.top && window.innerWidth > MAX_PHONE_WIDTH;
  if (!isPhoneInWideWindow) return false;
  const style = document.createElement("style");
  style.textContent = styles;
  document.head.append(style);
  const clock = document.createElement("time");
  const phoneIframe = document.createElement("iframe");
  phoneIframe.title = "Quorvale on a phone";
  phoneIframe.src = window.location.href;
  phoneIframe.allow = "clipboard-write; fullscreen; screen-wake-lock";
  // Call this before the iframe is on the page. The function adds an entry to the browser's history, which
  // would otherwise include the state of the iframe.
  interceptBackButton(() => phoneIframe.contentWindow);
  const frame = document.createElement("main");
  frame.append(clock, phoneIframe);
  document.body.replaceChildren(frame, createRotateButton(phoneIframe));
  const updatePage = () => {
    clock.textContent = getClockText();
    // Copy the app's URL from the iframe, so that a reload of the page opens the same screen.
    const app = phoneIframe.contentWindow;
    if (!app?.location.href.startsWith("http")) return;
    window.history.replaceState(null, "", app.location.href);
    document.title = app.document.title;
  };
  updatePage();
  setInterval(updatePage, 500);
  return true;
};
