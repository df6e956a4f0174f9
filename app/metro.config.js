const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

const isForMembers = ["production", "staging"].includes(process.env.ENV);

// The page of all widgets is for developers, so builds for members leave it out.
config.resolver.resolveRequest = (context, name, platform) =>
  isForMembers && name === "./src/gallery"
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

// A module runs when something of it is first used: a start loads many more than it draws.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
