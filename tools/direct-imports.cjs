// For a build that ships: what is taken from a surface (an index file that only names what its folder offers) is
// imported from the file where it stands. So a screen's chunk brings what it uses, and none of it reaches the start.
// Packages of which little is used are treated alike.
// The plugin makes an import of each name, and the resolver, which no cache stands before, leads it to its file.
const { parse } = require('@babel/parser');
const t = require('@babel/types');
const { createHash } = require('node:crypto');
const { existsSync, globSync, readFileSync } = require('node:fs');
const { dirname, join, relative, resolve } = require('node:path');

const SOURCE = join(__dirname, '../src');
const MARK = '?name=';
const INDEX = /[\\/]index\.(tsx?|m?js)$/;
const PACKAGES = /^(graphql|rxjs|react-i18next|@apollo\/client|@react-navigation\/[^/]+)(\/|$)/;
const INSTALLED = join(__dirname, '../node_modules');

const ENDS = ['.ts', '.tsx', '.js', '/index.ts', '/index.tsx', ''];
/** Where the packages keep what the bundler takes for an import. */
const ENTRIES = ['/lib/module/index.js', '/dist/esm5/index.js', '/index.js'];

const locate = (from, source) => {
  const isPackage = PACKAGES.test(source);
  const path = source.startsWith('@/') ? join(SOURCE, source.slice(2)) : resolve(dirname(from), source);
  const start = isPackage ? join(INSTALLED, source) : path;
  return (isPackage ? ENTRIES : ENDS).map((end) => start + end).find(existsSync);
};

const isOwn = (file) => file.startsWith(SOURCE);
const isInPackage = (file) => PACKAGES.test(relative(INSTALLED, file).replaceAll('\\', '/'));
const isSurface = (file = '') => INDEX.test(file) && (isOwn(file) || isInPackage(file));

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

/**
 * Name → file where it stands, and its name there, through surfaces within the surface. Past a file that gives a name
 * itself, only our own surfaces are followed.
 */
const readExports = (file) => {
  const statements = statementsOf(file);
  if (isSurface(file) && statements.some(isDeed)) return new Map();
  const [own, others] = [new Map(), new Map()];
  for (const statement of statements.filter((one) => t.isExportDeclaration(one))) {
    const { source, declaration, specifiers = [] } = statement;
    const target = source ? locate(file, source.value) : file;
    if (!target || statement.exportKind === 'type') continue;
    if (t.isExportAllDeclaration(statement)) {
      for (const [name, home] of exportsOf(target)) if (name !== 'default') others.set(name, home);
    } else if (t.isExportNamedDeclaration(statement)) {
      if (declaration) for (const name of declaredBy(declaration)) own.set(name, { file, name });
      for (const { local, exported, exportKind } of specifiers) {
        if (exportKind === 'type') continue;
        const { name } = exported;
        const isFollowed = local?.name === name || (source && local && isOwn(file) && isSurface(file));
        const there = source && exportsOf(target).get(local?.name);
        own.set(name, isFollowed ? (there ?? { file: target, name: local.name }) : { file, name });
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
      if (!source || !specifiers.length || source.value.includes(MARK)) return;
      const surface =
        isOwn(filename) && /^(@|\.\.?)(\/|$)/.test(source.value) && locate(filename, source.value);
      if (!PACKAGES.test(source.value) && !(surface && isSurface(surface))) return;
      if (specifiers.some((one) => t.isImportNamespaceSpecifier(one) || t.isExportNamespaceSpecifier(one)))
        return;
      const take = (specifier) => {
        const isDefault = t.isImportDefaultSpecifier(specifier);
        const role = specifier.exported ? 'local' : 'imported';
        const name = isDefault ? 'default' : specifier[role].name;
        const there = t.identifier((surface && exportsOf(surface).get(name)?.name) || name);
        return {
          ...path.node,
          specifiers: [
            isDefault ? t.importSpecifier(specifier.local, there) : { ...specifier, [role]: there },
          ],
          source: t.stringLiteral(source.value + MARK + name),
        };
      };
      path.replaceWithMultiple(specifiers.map(take));
    },
  },
});

/** What a translated file owes to this tool: itself, and the names that surfaces change. */
module.exports.readVersion = () => {
  const renamed = globSync('**/index.{ts,tsx}', { cwd: SOURCE }).flatMap(
    (file) => readFileSync(join(SOURCE, file), 'utf8').match(/\w+ as \w+/g) ?? [],
  );
  return createHash('md5').update(readFileSync(__filename)).update(renamed.sort().join()).digest('hex');
};

/** Each screen draws its own head. In a browser the navigators' own would bring a library of colours to the start. */
const HEADS = /@react-navigation[\\/]elements[\\/].*[\\/]Header(BackButton)?\.js$/;

/**
 * Where an import runs only when it is first used, the bundler has made a `require` of it. Many packages have a second copy
 * for that, which knows nothing of the first one. So what was written as an import is asked for as one.
 */
const hasImports = (file) => isOwn(file) || file.endsWith('.mjs');

module.exports.resolveRequest = (given, request, platform) => {
  const [source, name] = request.split(MARK);
  const context = name || hasImports(given.originModulePath) ? { ...given, isESMImport: true } : given;
  const found = context.resolveRequest(context, source, platform);
  const home = name && isSurface(found.filePath) && exportsOf(found.filePath).get(name)?.file;
  if (!home || home === found.filePath) return found;
  if (platform === 'web' && HEADS.test(home))
    return { type: 'sourceFile', filePath: join(__dirname, 'no-head.cjs') };
  return context.resolveRequest(context, home.replace(/\.tsx?$/, ''), platform);
};
