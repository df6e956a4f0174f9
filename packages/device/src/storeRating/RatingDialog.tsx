import { showDialog } from "../dialogs";
import { buttonStyle } from "../dialogs/buttonStyle";

/**
 * Shows the store's rating dialog on the simulated phone. As on a real phone, the app never learns the
 * rating.
 */
export const showRatingDialog = async (): Promise<void> => {
  await showDialog<null>({ label: "Enjoying Quorvale?", cancelResult: null }, (close) => (
    <div style={{ padding: 20, textAlign: "center" }}>
      <h2 style={{ fontSize: 17, margin: 0 }}>Enjoying Quorvale?</h2>
      <div>
        {[1, 2, 3, 4, 5].map((stars) => (
          <button
            aria-label={`${stars} of 5 stars`}
            key={stars}
            onClick={() => close(null)}
            style={{ ...buttonStyle, fontSize: 22 }}
            type="button"
          >
            ☆
          </button>
        ))}
      </div>
      <button onClick={() => close(null)} style={{ ...buttonStyle, fontSize: 16 }} type="button">
        Not now
      </button>
    </div>
  ));
};
