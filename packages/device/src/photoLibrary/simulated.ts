import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { PhotoLibraryService } from "./types";

export const simulatedPhotoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    const phone = await getSimulatedPhone("Photo library");
    phone.record("photoLibrary", "openPicker", options);
    if (getSimulatedPermissionStatus(phone, "photos") !== "granted") {
      throw new Error("User did not grant library permission.");
    }
    const { pickPhotoAsBase64 } = await import("./PhotoSheet");
    return { data: await pickPhotoAsBase64(options) };
  },
};
