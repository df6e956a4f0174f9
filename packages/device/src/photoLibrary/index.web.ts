import { startUpSettings } from "../settings/startUpSettings";
import { simulatedPhotoLibrary } from "./simulated";
import type { PhotoLibraryService, PhotoPickerOptions } from "./types";

export type { PhotoPickerOptions } from "./types";

/** Opens the browser's file picker. Browsers only allow this directly after a press, before anything is awaited. */
const chooseImageFile = (): Promise<File> =>
  new Promise((resolve, reject) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    // Chrome on Android only offers the camera if the input also accepts another type of file. So add a type that no file has.
    // Other browsers don't get this type, because Firefox on a computer would then show all files.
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

/** Crops the photo around its middle to the requested size. Returns the Base64 text of a JPEG file, as on phones. */
const cropToJpeg = async (file: File, { cropping, height, width }: PhotoPickerOptions): Promise<string> => {
  const image = new Image();
  // Don't use `decode()`: it decompresses the whole photo, which takes a second or more, and fails for large photos in some
  // browsers.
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
  // Start with a white background. In a JPEG file, transparent areas of the photo would be black.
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
