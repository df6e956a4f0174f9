const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The settings are compiled into the code of the web page. They are part of the cache's version, because Metro could otherwise
// reuse code with the settings of an earlier build.
const { settings } = getConfig(__dirname).exp.extra;
config.cacheVersion = JSON.stringify(settings);

const isMemberBuild = ["production", "staging"].includes(settings.ENV);

// Leaves the gallery out of builds for real members, because it is a page for developers that shows all widgets.
config.resolver.resolveRequest = (context, name, platform) => {
  if (isMemberBuild && name === "./src/gallery") return { type: "empty" };
  // The app only parses, visits and prints queries, for which this part of the package is enough. The whole package also contains
  // code for servers, and is four times as large.
  if (name === "graphql") return context.resolveRequest(context, "graphql/language", platform);
  // Always uses immer's ES module. Otherwise, the bundle would contain a second copy for the packages that re-export immer.
  if (name === "immer") return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// Runs each module only when it is first used, because the app imports many more modules than it needs for its first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
