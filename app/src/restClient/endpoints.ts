import type { SignedInUser } from "@quorvale/native-components/src/reduxStore";
import { get, post, put, sendRequest } from "./request";
import { getAccountExistsMessage, getBodyText, withReadableError } from "./withReadableError";

export type Activity = { id: number; name: string };

/** The user's home. Each part of the address is a name, or null if the place has no such part. */
type HomeLocation = Record<"city" | "state" | "county" | "country" | "zip", string | null> &
  Record<"latitude" | "longitude", number>;

/** The endpoints of the legacy API that the app still uses. */
export const endpoints = {
  /** Returns the token of the new account. */
  register: (
    email: string,
    firstName: string,
    lastName: string,
    number: string | null,
    image: string | null,
  ) =>
    withReadableError(
      post<string>("/register", { email, firstName, lastName, number, image }),
      getAccountExistsMessage,
    ),
  /** The body of the response is the token. */
  login: (number: string, code: string) =>
    withReadableError(sendRequest<string>("POST", "/login/phone", { number, code }), getBodyText),
  editUserInfo: (fields: object) => put("/me", fields),
  getLoggedInUserInfo: () => get<SignedInUser & { id: number }>("/me"),
  getActivities: () => get<Activity[]>("/activities"),
  getPreferencesFav: () => get<Activity[]>("/preferences_fav"),
  postPreferences: (preferences: number[]) => post("/preferences", { preferences }),
  /** Returns the phone number in the server's format. */
  requestPhoneCode: (number: string, login: boolean) =>
    post<{ number: string }>("/phone/request_verification", { number, login }),
  phoneVerification: (number: string, code: string) =>
    sendRequest("POST", "/phone/check_verification", { number, code }),
  softVerification: (number: string, code: string) =>
    sendRequest("POST", "/phone/soft_verification", { number, code }),
  setUserLocation: (location: HomeLocation) => put("/set_location", location),
};
