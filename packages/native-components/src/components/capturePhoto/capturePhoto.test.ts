/*
 * Runs the capture handler with a fake camera and checks which callbacks it calls.
 */
import { generateCapturePhoto } from "./CapturePhoto.utils";

/**
 * Both callbacks write to the same array, so the assertions also check their order: the photo is
 * passed on before the camera closes. An empty array means that neither ran.
 */
const capture = async (takePictureAsync: () => Promise<{ base64: string }>, isOpen = true) => {
  const calls: unknown[] = [];
  await generateCapturePhoto({
    camera: { takePictureAsync },
    isStillOpen: () => isOpen,
    onClose: () => calls.push("closed"),
    uploadPhoto: (variables) => calls.push(variables),
  })();
  return calls;
};

test("passes on the photo and closes the camera, unless the camera failed or was closed already", async () => {
  const takePicture = () => Promise.resolve({ base64: "cGhvdG8=" });
  expect(await capture(takePicture)).toEqual([{ input: { photo: "cGhvdG8=" } }, "closed"]);
  expect(await capture(takePicture, false)).toEqual([]);
  expect(await capture(() => Promise.reject(new Error("The camera returned no picture")))).toEqual([]);
});
