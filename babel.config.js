/** react-native-web writes in the face of the machine. The app brings the one that phones have. */
const writeInRoboto = () => ({
  visitor: {
    StringLiteral({ node }) {
      if (node.value.startsWith('-apple-system,')) node.value = 'Roboto,Helvetica,Arial,sans-serif';
    },
  },
});

/**
 * A finger that presses also moves, and Android takes up to 8 points for a press. The stack pulls a sheet down after 5, and
 * the button under the finger then hears no more of it. From 8 on, what scrolls in the sheet would be first.
 */
const keepPresses = () => ({
  visitor: {
    ObjectProperty({ node: { key, value } }) {
      if (key.name === 'activeOffsetY' && value.value === 5) value.value = 7.9;
    },
  },
});

module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    // A browser runs worklets as plain functions, so it needs no second copy of their code as text.
    plugins: web ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    overrides: [
      { test: (file) => !!file?.endsWith('createReactDOMStyle.js'), plugins: [writeInRoboto] },
      { test: (file) => !!file?.endsWith('gestureActivationCriteria.js'), plugins: [keepPresses] },
    ],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
