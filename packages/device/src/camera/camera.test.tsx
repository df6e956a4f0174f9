import { act, render, screen } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { phone } from "../simulator/phone";
import { type CameraHandle, CameraView } from ".";
import { PhoneCamera } from "./PhoneCamera";

const mockTakePicture = jest.fn(async () => ({ base64: "cGhvdG8=" }));

jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("expo-camera", () => {
  const { Component } = jest.requireActual<typeof import("react")>("react");
  return {
    CameraView: class extends Component<{ onCameraReady: () => void }> {
      takePictureAsync = mockTakePicture;
      override componentDidMount() {
        this.props.onCameraReady();
      }
      override render() {
        return null;
      }
    },
  };
});

const changeAppState = (state: AppStateStatus) =>
  act(() => {
    Object.assign(AppState, { currentState: state });
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  });

test("the camera shows and takes pictures only with the permission, which may also be granted in the settings", async () => {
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

  await changeAppState("background");
  phone.state.permissions.camera = "granted";
  await changeAppState("active");
  await screen.findByLabelText("Picture of the front camera");
});

test("an iPhone's camera takes no picture until a second after it has opened or flipped, or the app became active", async () => {
  jest.useFakeTimers();
  phone.state.permissions.camera = "granted";
  let handle: CameraHandle | undefined;
  const renderControls = ({ camera }: { camera: CameraHandle }) => {
    handle = camera;
    return null;
  };
  const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));
  const takePicture = () => handle?.takePictureAsync({ base64: true, quality: 0.5 });
  const expectPictureAfterOneSecond = async (picture = takePicture()) => {
    await wait(900);
    expect(mockTakePicture).not.toHaveBeenCalled();
    await wait(200);
    expect(await picture).toEqual({ base64: "cGhvdG8=" });
    mockTakePicture.mockClear();
  };

  await changeAppState("active");
  const { rerender } = await render(<PhoneCamera type="front">{renderControls}</PhoneCamera>);
  await expectPictureAfterOneSecond();
  await rerender(<PhoneCamera type="back">{renderControls}</PhoneCamera>);
  await expectPictureAfterOneSecond();
  await changeAppState("inactive");
  const picture = takePicture();
  await wait(5000);
  await changeAppState("active");
  await expectPictureAfterOneSecond(picture);
});
