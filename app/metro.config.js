const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// A page holds the settings in its code, which would otherwise come from the cache with those of an earlier build.
const { settings } = getConfig(__dirname).exp.extra;
config.cacheVersion = JSON.stringify(settings);

const isMemberBuild = ["production", "staging"].includes(settings.ENV);

// The page of all widgets is for developers, so builds for members leave it out.
config.resolver.resolveRequest = (context, name, platform) => {
  if (isMemberBuild && name === "./src/gallery") return { type: "empty" };
  // The app reads, walks and prints queries. The rest of the package, four times as much, is for servers.
  if (name === "graphql") return context.resolveRequest(context, "graphql/language", platform);
  // What passes it on would get a copy of its own.
  if (name === "immer") return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// A module runs when something of it is first used: a start loads many more than it draws.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
