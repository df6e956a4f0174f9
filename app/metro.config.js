const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

const isForMembers = ["production", "staging"].includes(process.env.ENV);

// The page of all widgets is for developers, so builds for members leave it out.
config.resolver.resolveRequest = (context, name, platform) =>
  isForMembers && name === "./src/gallery"
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
