import { showDialog } from "../dialogs";
import type { AlertButton, AlertOptions } from "./types";

type AlertDialog = { title: string; message?: string; buttons: AlertButton[]; options?: AlertOptions };

const colors = { default: "#0a60ff", cancel: "#0a60ff", destructive: "#d70015" };

export const showAlertDialog = async ({ title, message, buttons, options }: AlertDialog): Promise<void> => {
  const pressed = await showDialog<AlertButton | null>(
    { label: title, cancelled: options?.cancelable ? null : undefined },
    (answer) => (
      <div style={{ padding: 20, textAlign: "center" }}>
        <h2 style={{ fontSize: 17, margin: 0 }}>{title}</h2>
        {message ? (
          <p style={{ fontSize: 14, margin: "8px 0 0", whiteSpace: "pre-line" }}>{message}</p>
        ) : null}
        <div style={{ display: "flex", flexDirection: buttons.length > 2 ? "column" : "row", marginTop: 16 }}>
          {buttons.map((button) => (
            <button
              key={button.text}
              onClick={() => answer(button)}
              style={{
                background: "none",
                border: 0,
                color: colors[button.style ?? "default"],
                cursor: "pointer",
                flex: 1,
                font: "inherit",
                fontSize: 16,
                fontWeight: button.style === "cancel" ? 400 : 600,
                minHeight: 44,
              }}
              type="button"
            >
              {button.text}
            </button>
          ))}
        </div>
      </div>
    ),
  );
  if (pressed) pressed.onPress?.();
  else options?.onDismiss?.();
};
