import { showDialog } from "../dialogs";
import { buttonStyle, DESTRUCTIVE_COLOR } from "../dialogs/buttonStyle";
import { getOnDismiss } from "./getOnDismiss";
import type { AlertButton, AlertOptions } from "./types";

type AlertDialog = { title: string; message?: string; buttons: AlertButton[]; options?: AlertOptions };

/** Shows an alert, and returns a function that dismisses it. */
export const showAlertDialog = ({ title, message, buttons, options }: AlertDialog): (() => void) => {
  let dismiss = () => {};
  const closing = showDialog<AlertButton | null>(
    { label: title, cancelResult: options?.cancelable ? null : undefined },
    (close) => {
      dismiss = () => close(null);
      return (
        <div style={{ padding: 20, textAlign: "center" }}>
          <h2 style={{ fontSize: 17, margin: 0 }}>{title}</h2>
          {message ? (
            <p style={{ fontSize: 14, margin: "8px 0 0", whiteSpace: "pre-line" }}>{message}</p>
          ) : null}
          <div
            style={{ display: "flex", flexDirection: buttons.length > 2 ? "column" : "row", marginTop: 16 }}
          >
            {buttons.map((button) => (
              <button
                key={button.text}
                onClick={() => close(button)}
                style={{
                  ...buttonStyle,
                  ...(button.style === "destructive" && { color: DESTRUCTIVE_COLOR }),
                  flex: 1,
                  fontSize: 16,
                  fontWeight: button.style === "cancel" ? 400 : 600,
                }}
                type="button"
              >
                {button.text}
              </button>
            ))}
          </div>
        </div>
      );
    },
  );
  void closing.then((pressedButton) =>
    (pressedButton ? pressedButton.onPress : getOnDismiss(buttons, options))?.(),
  );
  return dismiss;
};
