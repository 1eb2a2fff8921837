/** react-native-web writes in the face of the machine. The app brings the one that phones have. */
const writeInRoboto = () => ({
  visitor: {
    StringLiteral({ node }) {
      if (node.value.startsWith('-apple-system,')) node.value = 'Roboto,Helvetica,Arial,sans-serif';
    },
  },
});

module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    // A browser runs worklets as plain functions, so it needs no second copy of their code as text.
    plugins: web ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    overrides: [{ test: (file) => !!file?.endsWith('createReactDOMStyle.js'), plugins: [writeInRoboto] }],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
