const DEVICE = `${require("node:path").sep}packages${require("node:path").sep}device${require("node:path").sep}`;

/** In tests the app runs on the simulated phone: `packages/device` gives its bodies for the browser. */
module.exports = (request, options) => {
  const isInDevicePackage = options.basedir.includes(DEVICE) && request.startsWith(".");
  const extensions = isInDevicePackage
    ? [".jest.ts", ".jest.tsx", ".web.ts", ".web.tsx", ...options.extensions]
    : options.extensions;
  return options.defaultResolver(request, { ...options, extensions });
};
