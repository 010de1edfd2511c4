// Tests run without a bundler: what the app loads later is required there.
module.exports = ({ template }) => {
  const required = template.expression(
    "Promise.resolve().then(() => require('@babel/runtime/helpers/interopRequireWildcard')(require(SOURCE)))",
  );
  return {
    name: 'tested-imports',
    visitor: {
      ImportExpression(path) {
        path.replaceWith(required({ SOURCE: path.node.source }));
      },
      CallExpression(path) {
        if (path.node.callee.type !== 'Import') return;
        path.replaceWith(required({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};
