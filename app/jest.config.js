/** The Jest settings for the app and all packages. In the tests, the platform is Android. */
module.exports = {
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/../packages"],
  resolver: "<rootDir>/jest.resolver.js",
  // Uses only a part of "graphql", like the app's bundles (see metro.config.js). Tests that need the whole
  // package import "graphql/index" instead.
  moduleNameMapper: { "^graphql$": "graphql/language" },
  // The first test of a file also waits for the file's imports, which can be slow on a busy machine.
  testTimeout: 60_000,
  // Node can take over half a second, Jest's default, to free the memory of a worker that is done. Jest would
  // then kill it and warn of a leak.
  workerGracefulExitTimeout: 10_000,
  setupFiles: ["<rootDir>/jest.setup.js", "react-native-gesture-handler/jestSetup"],
  // Compiles these packages, although they are in node_modules. The project's own packages are linked there.
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@code-push-next|expo|@expo|@quorvale|@react-navigation|immer|react-redux|@sentry/react-native))",
  ],
};
