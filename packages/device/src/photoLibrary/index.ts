import { openPicker } from "react-native-image-crop-picker";
import { waitForModalsToClose } from "../modals";
import type { PhotoLibraryService } from "./types";

export type { PhotoPickerOptions } from "./types";

export const photoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    await waitForModalsToClose();
    const { data } = await openPicker({
      ...options,
      // Use the same quality as iPhones do by default. Without this value, Android returns a cropped photo at full quality, which
      // makes the photo several times as large.
      compressImageQuality: 0.8,
      includeBase64: true,
      mediaType: "photo",
    });
    if (!data) throw new Error("The photo picker returned no image data");
    return { data };
  },
};
