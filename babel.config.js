/** react-native-web writes in the face of the machine. The app brings the one that phones have. */
const writeInRoboto = () => ({
  visitor: {
    StringLiteral({ node }) {
      if (node.value.startsWith('-apple-system,')) node.value = 'Roboto,Helvetica,Arial,sans-serif';
    },
  },
});

/** A screen below another one keeps its sizes, as on a phone: what isn't drawn in a browser would report that it is empty. */
const keepLayout = ({ template }) => ({
  visitor: {
    IfStatement({ node }) {
      if (node.test.left?.operator === 'typeof' && node.test.left.argument.name === 'onLayout')
        node.test = template.expression.ast`typeof onLayout === 'function' && node.checkVisibility()`;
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
      { test: (file) => !!file?.endsWith('useElementLayout/index.js'), plugins: [keepLayout] },
      { test: (file) => !!file?.endsWith('gestureActivationCriteria.js'), plugins: [keepPresses] },
    ],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
