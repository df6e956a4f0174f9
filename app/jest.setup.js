globalThis.quorvaleSettings = {
  API_URL: "http://sandbox.test",
  isPhoneSimulated: true,
  platform: "android",
};
