module.exports = (api) => {
  // Replaces import() with require() in tests. They run in plain Node, without the bundler that handles
  // import() in the app.
  const plugins = api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : [];
  return { presets: ["babel-preset-expo"], plugins };
};
