import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import { phone } from "../simulator/phone";
import { photoLibrary } from ".";

const pickPhoto = async (button: string) => {
  const photo = photoLibrary.openPicker({ cropping: true, height: 500, width: 1500 });
  while (!openDialogs.length) await new Promise((resolve) => setTimeout(resolve));
  pressDialogButton(button);
  return photo;
};

test("returns the photo in the requested size, and fails if the user cancels or denies access", async () => {
  expect(atob((await pickPhoto("Lake")).data)).toContain('"width":1500,"height":500');
  await expect(pickPhoto("Cancel")).rejects.toThrow(/^User cancelled image selection$/);
  phone.state.permissions.photos = "blocked";
  await expect(photoLibrary.openPicker({})).rejects.toThrow("User did not grant library permission.");
});
