/** A single Jest project for the app and all packages. All tests run as on Android. */
module.exports = {
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/../packages"],
  resolver: "<rootDir>/jest.resolver.js",
  // As in the app's bundles (see metro.config.js). Tests that need the whole
  // package, such as checks against the schema, import "graphql/index".
  moduleNameMapper: { "^graphql$": "graphql/language" },
  // Same as the timeout of the browser journeys. On a busy machine, the first test of a file waits long for the file's imports.
  testTimeout: 60_000,
  setupFiles: ["<rootDir>/jest.setup.js", "react-native-gesture-handler/jestSetup"],
  // The project's own packages are linked into node_modules. Their sources have to be compiled like those of the app.
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@code-push-next|expo|@expo|@quorvale|@react-navigation|immer|react-redux|@sentry/react-native))",
  ],
};
