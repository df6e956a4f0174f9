import { cleanSingle, openCropper, openPicker } from "react-native-image-crop-picker";
import { crashReports } from "../crashReports";
import { waitForModalsToClose } from "../modals";
import { platform } from "../platform";
import type { PhotoLibraryService } from "./types";

export type { PhotoPickerOptions } from "./types";

/**
 * Lets the user choose a photo on Android, and then crop a JPEG copy of it. Android's cropper can't read HEIC
 * and WebP photos.
 */
const openPickerAndCropper = async (options: Omit<Parameters<typeof openCropper>[0], "path">) => {
  const { path } = await openPicker({
    // Limit the size, because the cropper keeps the whole photo in memory several times.
    compressImageMaxHeight: 3000,
    compressImageMaxWidth: 3000,
    // At full quality, the library wouldn't convert all formats to JPEG.
    compressImageQuality: 0.9,
    mediaType: "photo",
  });
  try {
    return await openCropper({ ...options, path });
  } finally {
    cleanSingle(path).catch(crashReports.report);
  }
};

export const photoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    await waitForModalsToClose();
    const open = platform === "android" && options.cropping ? openPickerAndCropper : openPicker;
    const { data } = await open({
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
