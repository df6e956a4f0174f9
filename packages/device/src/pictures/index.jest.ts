import type { PictureSize, Scene } from "./scenes";

export { getSceneUrl, type PictureSize, type Scene } from "./scenes";

/** Unit tests have nothing to draw with: their photo is the Base64 text of what it would show. */
export const renderSceneAsJpeg = async (scene: Scene, size: PictureSize): Promise<string> =>
  btoa(JSON.stringify({ ...scene, ...size }));
