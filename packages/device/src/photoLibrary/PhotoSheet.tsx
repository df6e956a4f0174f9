import { showDialog } from "../dialogs";
import { buttonStyle } from "../dialogs/buttonStyle";
import { encodeScene, getSceneImageUrl, type Scene } from "../pictures";
import type { PhotoPickerOptions } from "./types";

const photos: Record<string, Scene> = {
  Portrait: { sky: "#d9c7e8", hill: "#8a7fae", shirt: "#3f8fd6" },
  "Morning run": { sky: "#f7b267", hill: "#a5524c" },
  Lake: { sky: "#a7d8f0", hill: "#2f7fa8" },
  Meadow: { sky: "#cfe8f7", hill: "#6aa84f" },
};

const UNCROPPED_SIZE = { width: 1200, height: 900 };

const showPhotoSheet = () =>
  showDialog<Scene | null>({ label: "Photos", placement: "bottom", cancelResult: null }, (close) => (
    <div style={{ padding: 16 }}>
      <div style={{ display: "grid", gap: 8, gridTemplateColumns: "1fr 1fr" }}>
        {Object.entries(photos).map(([name, scene]) => (
          <button
            key={name}
            onClick={() => close(scene)}
            style={{ ...buttonStyle, color: "inherit", padding: 0 }}
            type="button"
          >
            <img
              alt=""
              src={getSceneImageUrl(scene, UNCROPPED_SIZE)}
              style={{ borderRadius: 8, display: "block", marginBottom: 4, width: "100%" }}
            />
            {name}
          </button>
        ))}
      </div>
      <button
        onClick={() => close(null)}
        style={{ ...buttonStyle, fontSize: 16, marginTop: 8, width: "100%" }}
        type="button"
      >
        Cancel
      </button>
    </div>
  ));

/**
 * Lets the user choose one of the simulated phone's photos. Returns the photo, cropped to the requested size,
 * as the Base64 text of a JPEG file.
 */
export const pickPhotoAsBase64 = async ({ cropping, width, height }: PhotoPickerOptions): Promise<string> => {
  const photo = await showPhotoSheet();
  if (!photo) throw new Error("User cancelled image selection");
  return encodeScene(photo, cropping && width && height ? { width, height } : UNCROPPED_SIZE);
};
