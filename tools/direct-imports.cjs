// For a build that ships: what is taken from a surface (an index file that only names what its folder offers) is
// imported from the file where it stands. So a screen's chunk brings what it uses, and none of it reaches the start.
// Two packages of which little is used are treated alike.
// The plugin makes an import of each name, and the resolver, which no cache stands before, leads it to its file.
const { parse } = require('@babel/parser');
const t = require('@babel/types');
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const SOURCE = join(__dirname, '../src');
const MARK = '?name=';
const INDEX = /[\\/]index\.(tsx?|m?js)$/;
const PACKAGES = ['graphql', 'rxjs'];
const IN_PACKAGES = new RegExp(`[\\\\/]node_modules[\\\\/](${PACKAGES.join('|')})[\\\\/]`);

const locate = (from, source) => {
  const path = source.startsWith('@/') ? join(SOURCE, source.slice(2)) : resolve(dirname(from), source);
  const ends = ['.ts', '.tsx', '.js', '/index.ts', '/index.tsx', ''];
  return ends.map((end) => path + end).find(existsSync);
};

const isSurface = (file = '') => INDEX.test(file) && (file.startsWith(SOURCE) || IN_PACKAGES.test(file));

/** What neither declares nor names anything, a bare import included: the file does something when it loads. */
const isDeed = (statement) =>
  t.isImportDeclaration(statement)
    ? !statement.specifiers.length
    : !t.isDeclaration(statement) && !t.isTypeScript(statement);

const statementsOf = (file) => {
  const plugins = file.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'];
  return parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins }).program.body;
};

const declaredBy = ({ id, declarations = [{ id }] }) =>
  declarations.flatMap((one) => Object.keys(t.getBindingIdentifiers(one.id)));

/** Name → file where it stands, through surfaces within the surface. A name that changes on its way is left out. */
const readExports = (file) => {
  const statements = statementsOf(file);
  if (isSurface(file) && statements.some(isDeed)) return new Map();
  const [own, others] = [new Map(), new Map()];
  for (const statement of statements.filter((one) => t.isExportDeclaration(one))) {
    const { source, declaration, specifiers = [] } = statement;
    const target = source ? locate(file, source.value) : file;
    if (!target || statement.exportKind === 'type') continue;
    if (t.isExportAllDeclaration(statement)) {
      for (const [name, home] of exportsOf(target)) others.set(name, home);
    } else if (t.isExportNamedDeclaration(statement)) {
      if (declaration) for (const name of declaredBy(declaration)) own.set(name, file);
      for (const { local, exported, exportKind } of specifiers) {
        if (exportKind === 'type' || local?.name !== exported.name) continue;
        own.set(local.name, (source && exportsOf(target).get(local.name)) || target);
      }
    }
  }
  return new Map([...others, ...own]);
};

const known = new Map();
const exportsOf = (file) => {
  if (!known.has(file)) known.set(file, readExports(file));
  return known.get(file);
};

module.exports = () => ({
  name: 'direct-imports',
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path, { filename = '' }) {
      const { source, specifiers } = path.node;
      if (!source || !specifiers.length) return;
      const isOwn = filename.startsWith(SOURCE) && /^(@|\.\.?)(\/|$)/.test(source.value);
      if (!PACKAGES.includes(source.value) && !(isOwn && isSurface(locate(filename, source.value)))) return;
      if (!specifiers.every((one) => t.isImportSpecifier(one) || t.isExportSpecifier(one))) return;
      const take = (specifier) => {
        const { name } = specifier.imported ?? specifier.local;
        return { ...path.node, specifiers: [specifier], source: t.stringLiteral(source.value + MARK + name) };
      };
      path.replaceWithMultiple(specifiers.map(take));
    },
  },
});

/**
 * Where an import runs only when it is first used, the bundler has made a `require` of it. Many packages have a second copy
 * for that, which knows nothing of the first one. So what was written as an import is asked for as one.
 */
const hasImports = (file) => file.startsWith(SOURCE) || file.endsWith('.mjs');

module.exports.resolveRequest = (given, request, platform) => {
  const [source, name] = request.split(MARK);
  const context = name || hasImports(given.originModulePath) ? { ...given, isESMImport: true } : given;
  const found = context.resolveRequest(context, source, platform);
  const home = name && isSurface(found.filePath) && exportsOf(found.filePath).get(name);
  if (!home || home === found.filePath) return found;
  return context.resolveRequest(context, home.replace(/\.tsx?$/, ''), platform);
};
