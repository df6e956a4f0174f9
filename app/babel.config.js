module.exports = (api) => {
  // Metro splits the bundle at each import(). The tests run in plain Node without Metro, so for them this plugin replaces
  // import() with require().
  const plugins = api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : [];
  return { presets: ["babel-preset-expo"], plugins };
};
