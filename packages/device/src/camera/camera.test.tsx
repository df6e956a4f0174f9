import { render, screen } from "@testing-library/react-native";
import { phone } from "../simulator/phone";
import { type CameraHandle, CameraView } from ".";

test("the camera shows and takes pictures only with the permission", async () => {
  let handle: CameraHandle | undefined;
  const renderCamera = () =>
    render(
      <CameraView type="front">
        {({ camera }) => {
          handle = camera;
          return null;
        }}
      </CameraView>,
    );
  const { unmount } = await renderCamera();
  await screen.findByLabelText("Picture of the front camera");
  expect((await handle?.takePictureAsync({ base64: true, quality: 0.5 }))?.base64).toMatch(/^\w+/);
  await unmount();

  phone.state.permissions.camera = "blocked";
  await renderCamera();
  await screen.findByText(/in your phone’s settings/);
  await expect(handle?.takePictureAsync({ base64: true, quality: 0.5 })).rejects.toThrow();
});
