import { startUpSettings } from "../settings/startUpSettings";
import { simulatedPhotoLibrary } from "./simulated";
import type { PhotoLibraryService, PhotoPickerOptions } from "./types";

export type { PhotoPickerOptions } from "./types";

/**
 * Opens the browser's file picker. Call this directly after a press, before any `await`. Otherwise, browsers
 * don't allow it.
 */
const chooseImageFile = (): Promise<File> =>
  new Promise((resolve, reject) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    // Add a file type that doesn't exist. Chrome on Android only offers the camera if the input accepts more
    // than images. Don't do this in other browsers: Firefox on a computer would then show all files.
    if (/Android.*Chrome/.test(navigator.userAgent)) input.accept += ",android/allowCamera";
    input.hidden = true;
    input.onchange = input.oncancel = () => {
      input.remove();
      const file = input.files?.[0];
      if (file) resolve(file);
      else reject(new Error("User cancelled image selection"));
    };
    // On an iPhone, the input only reports the chosen file if it is part of the page.
    document.body.append(input);
    input.click();
  });

/** Crops the photo to the requested size, and keeps its middle. Returns the Base64 text of a JPEG file. */
const cropToJpeg = async (file: File, { cropping, height, width }: PhotoPickerOptions): Promise<string> => {
  const image = new Image();
  // Don't use `decode()`, which decompresses the whole photo. This can take more than a second, and fails for
  // large photos in some browsers.
  const loaded = new Promise((resolve, reject) => {
    image.onload = resolve;
    image.onerror = reject;
  });
  image.src = URL.createObjectURL(file);
  await loaded.finally(() => URL.revokeObjectURL(image.src));
  const { naturalHeight, naturalWidth } = image;
  const canvas = document.createElement("canvas");
  canvas.height = (cropping && height) || naturalHeight;
  canvas.width = (cropping && width) || naturalWidth;
  const scale = Math.max(canvas.height / naturalHeight, canvas.width / naturalWidth);
  const context = canvas.getContext("2d");
  if (!context) throw new Error("The browser doesn't support drawing on a canvas");
  // Start with a white background. Otherwise, transparent areas of the photo would become black.
  context.fillStyle = "white";
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.translate(canvas.width / 2, canvas.height / 2);
  context.scale(scale, scale);
  context.drawImage(image, -naturalWidth / 2, -naturalHeight / 2);
  const [, data] = canvas.toDataURL("image/jpeg", 0.8).split(",");
  if (!data) throw new Error("The canvas returned no image data");
  return data;
};

const browserPhotoLibrary: PhotoLibraryService = {
  openPicker: async (options) => {
    const file = await chooseImageFile();
    try {
      return { data: await cropToJpeg(file, options) };
    } catch (cause) {
      throw new Error("The photo can't be read", { cause });
    }
  },
};

export const photoLibrary = startUpSettings.isPhoneSimulated ? simulatedPhotoLibrary : browserPhotoLibrary;
