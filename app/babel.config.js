module.exports = (api) => {
  // Metro splits the code at each import(); in the tests' plain Node it becomes a require.
  const plugins = api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : [];
  return { presets: ["babel-preset-expo"], plugins };
};
