import { clipboard } from "../clipboard";
import { showDialog } from "../dialogs";
import type { SharedText } from "./types";

const buttonStyle = {
  background: "#eef2ff",
  border: 0,
  borderRadius: 10,
  color: "#0a60ff",
  cursor: "pointer",
  flex: 1,
  font: "inherit",
  minHeight: 44,
};

export const showShareSheet = async ({ title, message }: SharedText): Promise<void> => {
  const isCopied = await showDialog<boolean>(
    { label: title, placement: "bottom", cancelled: false },
    (answer) => (
      <div style={{ padding: 20 }}>
        <h2 style={{ fontSize: 17, margin: 0 }}>{title}</h2>
        <p style={{ fontSize: 14, overflowWrap: "anywhere", whiteSpace: "pre-wrap" }}>{message}</p>
        <div style={{ display: "flex", gap: 8 }}>
          <button onClick={() => answer(true)} style={buttonStyle} type="button">
            Copy
          </button>
          <button onClick={() => answer(false)} style={buttonStyle} type="button">
            Close
          </button>
        </div>
      </div>
    ),
  );
  if (isCopied) await clipboard.copy(message);
};
