const DEVICE = `${require("node:path").sep}packages${require("node:path").sep}device${require("node:path").sep}`;

/**
 * Makes `packages/device` use its implementations for Jest or, where there are none, those for browsers. The tests then run on
 * the simulated phone, like the app in a browser.
 */
module.exports = (request, options) => {
  const isInDevicePackage = options.basedir.includes(DEVICE) && request.startsWith(".");
  const extensions = isInDevicePackage
    ? [".jest.ts", ".jest.tsx", ".web.ts", ".web.tsx", ...options.extensions]
    : options.extensions;
  return options.defaultResolver(request, { ...options, extensions });
};
