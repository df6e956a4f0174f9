import { showDialog } from "../dialogs";
import { buttonStyle, DESTRUCTIVE_COLOR } from "../dialogs/buttonStyle";
import type { ActionSheetOptions } from "./types";

export const chooseFromActionSheet = (sheet: ActionSheetOptions): Promise<number> =>
  showDialog(
    { label: "Options", placement: "bottom", cancelResult: sheet.cancelButtonIndex },
    (close: (index: number) => void) => (
      <div style={{ display: "flex", flexDirection: "column", padding: "8px 0" }}>
        {sheet.options.map((option, index) => (
          <button
            key={option}
            onClick={() => close(index)}
            style={{
              ...buttonStyle,
              color: index === sheet.destructiveButtonIndex ? DESTRUCTIVE_COLOR : "inherit",
              fontSize: 16,
              minHeight: 52,
              padding: "0 20px",
              textAlign: "left",
            }}
            type="button"
          >
            {option}
          </button>
        ))}
      </div>
    ),
  );
