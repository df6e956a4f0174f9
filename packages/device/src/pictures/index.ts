import { getSceneImageUrl, type PictureSize, type Scene } from "./scenes";

export { getSceneImageUrl, type PictureSize, type Scene } from "./scenes";

/** Draws the scene as a photo, and returns the Base64 text of a JPEG file. */
export const encodeScene = async (scene: Scene, size: PictureSize, quality = 0.8): Promise<string> => {
  const image = new Image();
  image.src = getSceneImageUrl(scene, size);
  await image.decode();
  const canvas = document.createElement("canvas");
  Object.assign(canvas, size);
  canvas.getContext("2d")?.drawImage(image, 0, 0);
  return canvas.toDataURL("image/jpeg", quality).replace(/^.*,/, "");
};
