import { clipboard } from "../clipboard";
import { showDialog } from "../dialogs";
import { buttonStyle } from "../dialogs/buttonStyle";
import type { SharedText } from "./types";

const sheetButtonStyle = {
  ...buttonStyle,
  background: "light-dark(#eef2ff, #26304a)",
  borderRadius: 10,
  flex: 1,
};

export const showShareSheet = async ({ title, message }: SharedText): Promise<void> => {
  const isCopied = await showDialog<boolean>(
    { label: title, placement: "bottom", cancelResult: false },
    (close) => (
      <div style={{ padding: 20 }}>
        <h2 style={{ fontSize: 17, margin: 0 }}>{title}</h2>
        <p style={{ fontSize: 14, overflowWrap: "anywhere", whiteSpace: "pre-wrap" }}>{message}</p>
        <div style={{ display: "flex", gap: 8 }}>
          <button onClick={() => close(true)} style={sheetButtonStyle} type="button">
            Copy
          </button>
          <button onClick={() => close(false)} style={sheetButtonStyle} type="button">
            Close
          </button>
        </div>
      </div>
    ),
  );
  if (isCopied) await clipboard.copy(message);
};
