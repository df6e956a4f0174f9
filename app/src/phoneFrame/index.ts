import { platform } from "@quorvale/device/src/platform";

const WIDEST_PHONE = 600;

const styles = `
  html, body { height: 100%; margin: 0; }
  body { align-items: center; background: #e8e6e3; display: flex; justify-content: center; }
  iframe {
    background: #fff; border: 10px solid #17181c; border-radius: 44px; box-sizing: content-box;
    box-shadow: 0 24px 60px rgb(0 0 0 / 30%); height: min(844px, calc(100vh - 60px)); width: 390px;
  }
  @media (prefers-color-scheme: dark) { body { background: #2b2c31; } }
`;

/**
 * Puts the app into a phone with a window of its own, so that its width is a phone's, when it runs as a phone app
 * in a wide window. Answers whether it did.
 */
export const showPhoneFrame = (): boolean => {
  const isPhoneInWideWindow = platform !== "web" && window === window.top && window.innerWidth > WIDEST_PHONE;
  if (!isPhoneInWideWindow) return false;
  const style = document.createElement("style");
  style.textContent = styles;
  document.head.append(style);
  const phone = document.createElement("iframe");
  phone.title = "Quorvale on a phone";
  phone.src = window.location.href;
  phone.allow = "clipboard-write; fullscreen; screen-wake-lock";
  document.body.replaceChildren(phone);
  return true;
};
