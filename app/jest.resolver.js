const DEVICE = `${require("node:path").sep}packages${require("node:path").sep}device${require("node:path").sep}`;

/**
 * Replaces the phone with a simulated one. For this, `packages/device` prefers `.jest.ts` and `.web.ts`
 * files.
 */
module.exports = (request, options) => {
  const isInDevicePackage = options.basedir.includes(DEVICE) && request.startsWith(".");
  const extensions = isInDevicePackage
    ? [".jest.ts", ".jest.tsx", ".web.ts", ".web.tsx", ...options.extensions]
    : options.extensions;
  return options.defaultResolver(request, { ...options, extensions });
};
