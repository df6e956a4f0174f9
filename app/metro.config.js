const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The web page has the settings in its code. Without this, Metro's cache could return code with the settings of an earlier build.
const { settings } = getConfig(__dirname).exp.extra;
config.cacheVersion = JSON.stringify(settings);

const isMemberBuild = ["production", "staging"].includes(settings.ENV);

// The gallery shows all widgets to developers, so builds for real members leave it out.
config.resolver.resolveRequest = (context, name, platform) => {
  if (isMemberBuild && name === "./src/gallery") return { type: "empty" };
  // The app only parses, visits and prints queries. The rest of the package is for servers, and is four times as large.
  if (name === "graphql") return context.resolveRequest(context, "graphql/language", platform);
  // Always uses immer's ES module. Otherwise, the bundle would contain a second copy for the packages that re-export immer.
  if (name === "immer") return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// Runs each module when it is first used. At the start, the app imports many more modules than it needs to render.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
