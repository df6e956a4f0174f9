const DEVICE = `${require("node:path").sep}packages${require("node:path").sep}device${require("node:path").sep}`;

/**
 * In tests, the app runs on the simulated phone. So `packages/device` uses its implementations for the browser, or those
 * for Jest where they exist.
 */
module.exports = (request, options) => {
  const isInDevicePackage = options.basedir.includes(DEVICE) && request.startsWith(".");
  const extensions = isInDevicePackage
    ? [".jest.ts", ".jest.tsx", ".web.ts", ".web.tsx", ...options.extensions]
    : options.extensions;
  return options.defaultResolver(request, { ...options, extensions });
};
