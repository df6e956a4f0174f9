import type { ReactNode } from "react";
import { showDialog } from "../dialogs";
import { buttonStyle } from "../dialogs/buttonStyle";
import type { Permission } from "../permissions/types";
import type { Phone } from "../simulator/phone";

const permissionNames: Record<Permission, string> = {
  calendar: "Calendar",
  camera: "Camera",
  contacts: "Contacts",
  location: "Location",
  microphone: "Microphone",
  notifications: "Notifications",
  photos: "Photos",
  storage: "Files",
  tracking: "Tracking",
};

/** Renders the app's page in the phone's settings, with a switch for each permission. */
const renderPermissionSettings = (phone: Phone): ReactNode =>
  Object.entries(permissionNames).map(([permission, name]) => (
    <label key={permission} style={{ display: "flex", justifyContent: "space-between", padding: "10px 0" }}>
      {name}
      <input
        defaultChecked={(phone.state.permissions[permission as Permission] ?? "granted") === "granted"}
        onChange={(event) => {
          phone.state.permissions[permission as Permission] = event.target.checked ? "granted" : "blocked";
        }}
        type="checkbox"
      />
    </label>
  ));

const appNames: Record<string, string> = { sms: "Messages", tel: "Phone", mailto: "Mail" };

const renderMessageDraft = (url: string): ReactNode => {
  const [, recipient = "", query = ""] = /^\w+:([^?&]*)[?&]?(.*)$/.exec(url) ?? [];
  const params = new URLSearchParams(query);
  return (
    <>
      <p>To: {decodeURIComponent(recipient)}</p>
      {params.has("subject") ? <p>Subject: {params.get("subject")}</p> : null}
      {params.has("body") ? <p style={{ whiteSpace: "pre-wrap" }}>{params.get("body")}</p> : null}
    </>
  );
};

/** Makes the app believe that it is in the background, or back in the foreground. */
const simulateAppHidden = (isHidden: boolean): void => {
  // Unit tests have no document.
  if (!globalThis.document) return;
  if (isHidden) Object.defineProperty(document, "visibilityState", { configurable: true, value: "hidden" });
  else Reflect.deleteProperty(document, "visibilityState");
  document.dispatchEvent(new Event("visibilitychange"));
};

/** Shows the app that the phone would open for the URL. Resolves when the user returns. */
export const showExternalApp = async (url: string, phone: Phone): Promise<void> => {
  const appName = appNames[url.slice(0, url.indexOf(":")).toLowerCase()];
  simulateAppHidden(true);
  await showDialog<null>({ label: appName ?? "Settings", placement: "full", cancelResult: null }, (close) => (
    <div style={{ padding: 20 }}>
      <button onClick={() => close(null)} style={{ ...buttonStyle, padding: 0 }} type="button">
        ‹ Quorvale
      </button>
      <h2>{appName ?? "Settings"}</h2>
      {appName ? renderMessageDraft(url) : renderPermissionSettings(phone)}
    </div>
  ));
  simulateAppHidden(false);
};
