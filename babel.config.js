/** react-native-web writes in the face of the machine. The app brings the one that phones have. */
const writeInRoboto = () => ({
  visitor: {
    StringLiteral({ node }) {
      if (node.value.startsWith('-apple-system,')) node.value = 'Roboto,Helvetica,Arial,sans-serif';
    },
  },
});

/**
 * In a browser, screens below the one on top measure nothing, and a list there would shrink to nothing and lose its
 * place. So it keeps the last sizes that it had in sight.
 */
const keepSizes = ({ template }) => ({
  visitor: {
    Program(program) {
      program.pushContainer(
        'body',
        template.statements.ast`
          const seenSizes = new WeakMap();
          function keepSize(element, size) {
            if (!size.width && seenSizes.has(element)) return { ...seenSizes.get(element) };
            seenSizes.set(element, { ...size });
            return size;
          }`,
      );
    },
    ReturnStatement(statement) {
      const measuring = statement.getFunctionParent()?.node;
      if (!measuring?.id?.name.startsWith('measure')) return;
      statement.replaceWith(
        template.statement`return keepSize(ELEMENT, SIZE);`({
          ELEMENT: measuring.params[0],
          SIZE: statement.node.argument,
        }),
      );
      statement.skip();
    },
  },
});

/** A list that is drawn while its screen still grows into place would measure too much, and stay too wide for the screen. */
const measureUnscaled = ({ template }) => ({
  visitor: {
    Program(program) {
      program.pushContainer(
        'body',
        template.statement.ast`
          function getUnscaledRect(element) {
            const { left, top, width, height } = element.getBoundingClientRect();
            const scale = width / element.offsetWidth || 1;
            return { left: left / scale, top: top / scale, width: width / scale, height: height / scale };
          }`,
      );
    },
    CallExpression(call) {
      const { object, property } = call.node.callee;
      if (
        property?.name !== 'getBoundingClientRect' ||
        !call.findParent((path) => path.isExportDeclaration())
      )
        return;
      call.replaceWith(template.expression`getUnscaledRect(ELEMENT)`({ ELEMENT: object }));
    },
  },
});

/**
 * A tenth of a second after the last scroll, react-native-web reports the place once more. A part that is opened before
 * then has hidden the list, which reports its top, and shows nothing where it stands when the customer comes back.
 */
const reportOnlyInSight = ({ template }) => ({
  visitor: {
    IfStatement({ node }) {
      if (node.test.name === 'onScroll')
        node.test = template.expression.ast`onScroll && e.target.offsetHeight`;
    },
  },
});

/**
 * The list uses rows again, and leaves them in the page where they stood. The Tab key and screen readers, which go by the
 * page's order in a browser, would jump to and fro.
 */
const keepRowsInOrder = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (!call.get('callee').matchesPattern('renderStack.entries')) return;
      call.replaceWith(
        template.expression.ast`[...renderStack].sort(([, one], [, other]) => one.index - other.index)`,
      );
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
      { test: (file) => !!file?.endsWith('measureLayout.web.js'), plugins: [keepSizes, measureUnscaled] },
      { test: (file) => !!file?.endsWith('ScrollViewBase.js'), plugins: [reportOnlyInSight] },
      { test: (file) => !!file?.endsWith('gestureActivationCriteria.js'), plugins: [keepPresses] },
      ...(web
        ? [{ test: (file) => !!file?.endsWith('ViewHolderCollection.js'), plugins: [keepRowsInOrder] }]
        : []),
    ],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
