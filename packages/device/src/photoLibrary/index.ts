import { openPicker } from "react-native-image-crop-picker";
import { waitForModalsToClose } from "../modals";
import type { PhotoLibraryService } from "./types";

export type { PhotoPickerOptions } from "./types";

export const photoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    await waitForModalsToClose();
    const { data } = await openPicker({
      ...options,
      // An iPhone's default. Android would send a cropped photo at full quality, several times as large.
      compressImageQuality: 0.8,
      includeBase64: true,
      mediaType: "photo",
    });
    if (!data) throw new Error("The photo has no content");
    return { data };
  },
};
