import { openPicker } from "react-native-image-crop-picker";
import { waitForModalsToClose } from "../modals";
import type { PhotoLibraryService } from "./types";

export type { PhotoPickerOptions } from "./types";

export const photoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    await waitForModalsToClose();
    const { data } = await openPicker({
      ...options,
      // Use the default quality of iPhones. By default, Android returns cropped photos at full quality, which
      // makes them several times as large.
      compressImageQuality: 0.8,
      includeBase64: true,
      mediaType: "photo",
    });
    if (!data) throw new Error("The photo picker returned no image data");
    return { data };
  },
};
