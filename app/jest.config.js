/** A single Jest project for the app and all packages. All tests run as on Android. */
module.exports = {
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/../packages"],
  resolver: "<rootDir>/jest.resolver.js",
  // Replaces "graphql" with a smaller part of the package, as in the app's bundles (see metro.config.js). Tests that need the
  // whole package, such as checks against the schema, import "graphql/index" instead.
  moduleNameMapper: { "^graphql$": "graphql/language" },
  // Long enough for the first test of a file, which also waits for the file's imports. On a busy machine, they take a while. The
  // browser journeys have the same timeout.
  testTimeout: 60_000,
  setupFiles: ["<rootDir>/jest.setup.js", "react-native-gesture-handler/jestSetup"],
  // The project's own packages are linked into node_modules, but have to be compiled like the app's own code.
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@code-push-next|expo|@expo|@quorvale|@react-navigation|immer|react-redux|@sentry/react-native))",
  ],
};
