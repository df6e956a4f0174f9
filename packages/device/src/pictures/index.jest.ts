import type { PictureSize, Scene } from "./scenes";

export { getSceneImageUrl, type PictureSize, type Scene } from "./scenes";

/** Returns the Base64 text of the scene's data instead of a photo, because unit tests can't draw. */
export const encodeScene = async (scene: Scene, size: PictureSize): Promise<string> =>
  btoa(JSON.stringify({ ...scene, ...size }));
