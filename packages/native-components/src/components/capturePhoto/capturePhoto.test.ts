import { generateCapturePhoto } from "./CapturePhoto.utils";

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

test("hands over the photo and closes, unless it failed or nobody waits for it", async () => {
  const takePicture = () => Promise.resolve({ base64: "cGhvdG8=" });
  expect(await capture(takePicture)).toEqual([{ input: { photo: "cGhvdG8=" } }, "closed"]);
  expect(await capture(takePicture, false)).toEqual([]);
  expect(await capture(() => Promise.reject(new Error("The camera gave no picture")))).toEqual([]);
});
