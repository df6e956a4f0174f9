/** One project for the app and the makers' packages: all of them run as the Android app does. */
module.exports = {
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/../packages"],
  resolver: "<rootDir>/jest.resolver.js",
  // As in the app's bundles. Checks against the schema take the whole package as "graphql/index".
  moduleNameMapper: { "^graphql$": "graphql/language" },
  // As long as a journey's: on a busy machine the first test of a file waits for all that it imports.
  testTimeout: 60_000,
  setupFiles: ["<rootDir>/jest.setup.js", "react-native-gesture-handler/jestSetup"],
  // The package manager links the makers' packages into node_modules; their sources are compiled like ours.
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@code-push-next|expo|@expo|@quorvale|@react-navigation|immer|react-redux|@sentry/react-native))",
  ],
};
