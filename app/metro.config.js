const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Discards Metro's cache when the settings change. Otherwise, Metro could reuse code that contains the old
// settings.
const { settings } = getConfig(__dirname).exp.extra;
config.cacheVersion = JSON.stringify(settings);

const isMemberBuild = ["production", "staging"].includes(settings.ENV);

// Leaves the gallery out of builds for members. It is a page for developers that shows the widgets.
config.resolver.resolveRequest = (context, name, platform) => {
  if (isMemberBuild && name === "./src/gallery") return { type: "empty" };
  // Uses only a part of this package, because the app just parses, visits and prints queries. The whole
  // package is four times as large.
  if (name === "graphql") return context.resolveRequest(context, "graphql/language", platform);
  // Always uses immer's ES module. Otherwise, the bundle would contain two copies of immer.
  if (name === "immer") return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// Runs each module only when it is first used. The first screen needs few of the modules that the app
// imports.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
