import { startUpSettings } from "../settings/startUpSettings";
import { simulatedPhotoLibrary } from "./simulated";
import type { PhotoLibraryService, PhotoPickerOptions } from "./types";

export type { PhotoPickerOptions } from "./types";

/** Opens the browser's own choice of files. It opens only right after a press, before anything is awaited. */
const chooseImageFile = (): Promise<File> =>
  new Promise((resolve, reject) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    // Chrome on Android offers the camera only beside some other type. No file has this one, but Firefox on a computer would
    // show all files for it.
    if (/Android.*Chrome/.test(navigator.userAgent)) input.accept += ",android/allowCamera";
    input.hidden = true;
    input.onchange = input.oncancel = () => {
      input.remove();
      const file = input.files?.[0];
      if (file) resolve(file);
      else reject(new Error("User cancelled image selection"));
    };
    // An iPhone tells of the choice only in a field that is on the page.
    document.body.append(input);
    input.click();
  });

/** Cuts the photo around its middle to the asked size. The answer is a JPEG file in Base64, as on phones. */
const cropToJpeg = async (file: File, { cropping, height, width }: PhotoPickerOptions): Promise<string> => {
  const image = new Image();
  // Not `decode()`: it unpacks the photo in full, which takes a second and more, and some browsers refuse it for large ones.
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
  if (!context) throw new Error("The browser can't draw");
  // Where nothing is drawn, a JPEG file is black.
  context.fillStyle = "white";
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.translate(canvas.width / 2, canvas.height / 2);
  context.scale(scale, scale);
  context.drawImage(image, -naturalWidth / 2, -naturalHeight / 2);
  const [, data] = canvas.toDataURL("image/jpeg", 0.8).split(",");
  if (!data) throw new Error("The photo has no content");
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
