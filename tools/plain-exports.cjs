// `export const { a, b } = slice.actions` becomes one plain declaration a name: the bundler's removal of unused
// exports does not see names inside a pattern and would drop them.
module.exports = ({ types: t }) => ({
  name: 'plain-exports',
  visitor: {
    ExportNamedDeclaration(path) {
      const { declaration } = path.node;
      if (!t.isVariableDeclaration(declaration)) return;
      const [declarator] = declaration.declarations;
      const isSimple = (property) =>
        t.isObjectProperty(property) && !property.computed && t.isIdentifier(property.value);
      if (!t.isObjectPattern(declarator.id) || !declarator.id.properties.every(isSimple)) return;
      const source = path.scope.generateUidIdentifier('exported');
      path.insertBefore(t.variableDeclaration('const', [t.variableDeclarator(source, declarator.init)]));
      path.replaceWith(
        t.exportNamedDeclaration(
          t.variableDeclaration(
            'const',
            declarator.id.properties.map(({ key, value }) =>
              t.variableDeclarator(value, t.memberExpression(t.cloneNode(source), t.cloneNode(key))),
            ),
          ),
        ),
      );
    },
  },
});
