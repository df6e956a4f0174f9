import { settings } from "@quorvale/device";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { flushPromises } from "../../testing";
import {
  createEvent,
  generateCopy,
  generateOpenPhoneApp,
  generateOpenTakePhotoOptions,
  generateOpenURL,
  generateSendSMS,
  getContacts,
  pickAndUploadPhoto,
} from ".";

const getCallInputs = (name: string) =>
  phone.calls.filter((call) => call.name === name).map(({ input }) => input);

const waitForDialog = async (label: string) => {
  while (openDialogs.at(-1)?.label !== label) await flushPromises();
};

beforeEach(() => {
  phone.reset();
  openDialogs.length = 0;
});

test("opens web pages and e-mails to the support, but no other URLs", async () => {
  const support = `mailto:${settings.SUPPORT_EMAIL}`;
  const allowedUrls = ["https://venue.test/schedule", "http://venue.test"];
  const blockedUrls = [
    "mailto:other@venue.test",
    `${support}?bcc=a@b.test`,
    "tel:911",
    "javascript:alert(1)",
    "",
    null,
  ];
  for (const url of [...allowedUrls, ...blockedUrls]) await generateOpenURL({ url })();
  void generateOpenURL({ url: support })();
  await waitForDialog("Mail");
  expect(getCallInputs("open")).toEqual([...allowedUrls, support]);
});

test("opens the apps for messages and calls, and fails if there is none", async () => {
  void generateSendSMS({ phoneNumber: "+12025550123", body: "Hi & bye" })();
  await waitForDialog("Messages");
  void generateOpenPhoneApp({ phoneNumber: "(202) 555-0123 ext. 4" })?.();
  await waitForDialog("Phone");
  expect(getCallInputs("open")).toEqual(["sms:+12025550123?body=Hi%20%26%20bye", "tel:20255501234"]);

  expect(generateOpenPhoneApp({ phoneNumber: null })).toBeUndefined();
  phone.state.canOpenUrls = false;
  await expect(generateOpenPhoneApp({ phoneNumber: "911" })?.()).rejects.toThrow("Invalid URL");
});

test("reads the contacts only with the user's permission", async () => {
  expect(await getContacts()).toHaveLength(phone.state.contacts.length);
  expect(getCallInputs("request")).toEqual([]);
  phone.state.permissions.contacts = "denied";
  await expect(getContacts()).rejects.toThrow("Permission to Contacts Denied");
  phone.state.permissions.contacts = "ask";
  const contacts = getContacts();
  await waitForDialog("Allow Quorvale to access your contacts?");
  pressDialogButton("Allow");
  expect(await contacts).toHaveLength(phone.state.contacts.length);
});

test("creates a calendar event with ISO times, and without a URL if there is none", async () => {
  const event = { calendarId: "work", title: "Yoga", location: "1 Main St" };
  await createEvent({ ...event, startDate: 0, endDate: 3600, description: "Booked", url: null });
  expect(getCallInputs("createEvent")).toEqual([
    { ...event, startDate: "1970-01-01T00:00:00.000Z", endDate: "1970-01-01T01:00:00.000Z", notes: "Booked" },
  ]);
});

test("confirms a copy only if it has succeeded, and only once after a double press", async () => {
  const writeText = jest.fn().mockRejectedValueOnce(new Error("No focus"));
  Object.assign(navigator, { clipboard: { writeText } });
  await expect(generateCopy({ value: "code" })()).rejects.toThrow("No focus");
  expect(openDialogs).toEqual([]);
  await Promise.all([generateCopy({ value: "code" })(), generateCopy({ value: "code" })()]);
  await waitForDialog("Copied to Clipboard");
  expect(openDialogs).toHaveLength(1);
});

test("uploads the chosen photo, and shows an error unless the user cancelled", async () => {
  const uploadPhoto = jest.fn();
  const choosePhoto = async (button: string) => {
    generateOpenTakePhotoOptions({
      openCapture: jest.fn(),
      showActionSheetWithOptions: ({ options }, onChosen) => onChosen(options.indexOf("Use Camera Roll")),
      uploadPhoto,
    })();
    await waitForDialog("Photos");
    pressDialogButton(button);
    await flushPromises();
  };
  await choosePhoto("Cancel");
  expect(openDialogs).toEqual([]);
  expect(uploadPhoto).not.toHaveBeenCalled();
  await choosePhoto("Lake");
  expect(uploadPhoto).toHaveBeenCalledWith({ input: { photo: expect.any(String) } });
  uploadPhoto.mockRejectedValueOnce(new Error("No network"));
  await choosePhoto("Lake");
  await waitForDialog("Error");
});

test("offers to open the phone's settings if the app has no access to the photos", async () => {
  phone.state.permissions.photos = "blocked";
  void pickAndUploadPhoto({ uploadPhoto: jest.fn() });
  await waitForDialog("No access to your photos");
  pressDialogButton("Open Settings");
  await waitForDialog("Settings");
});
