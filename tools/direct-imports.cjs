// For a build that ships: what is taken from a surface (an index file that only names what its folder offers) is
// imported from the file where it stands. So a screen's chunk brings what it uses, and none of it reaches the start.
// The plugin makes an import of each name, and the resolver, which no cache stands before, leads it to its file.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative, resolve } = require('node:path');

const SOURCE = join(__dirname, '../src');
const MARK = '?name=';
const COMMENT = /\/\*[\s\S]*?\*\/|\/\/.*$/gm;
const INDEX = /[\\/]index\.tsx?$/;
/** What neither declares nor names anything, a bare import included: the file does something when it loads. */
const DEED = /^(import ?['"(]|(?!import|export|const|type|interface)\w)/m;

const locate = (from, source) => {
  const path = source.startsWith('@/') ? join(SOURCE, source.slice(2)) : resolve(dirname(from), source);
  return [`${path}.ts`, `${path}.tsx`, join(path, 'index.ts'), join(path, 'index.tsx')].find(existsSync);
};

const isSurface = (file) => !!file?.startsWith(SOURCE) && INDEX.test(file);

const listed = (list) => list.split(',').map((name) => name.trim());

/** Name → file where it stands, through surfaces within the surface. A name that changes on its way is left out. */
const readExports = (file) => {
  const text = readFileSync(file, 'utf8').replace(COMMENT, '');
  if (isSurface(file) && DEED.test(text)) return new Map();
  const homes = new Map();
  for (const [, name] of text.matchAll(/^export (?:async )?(?:const|function|class|enum) (\w+)/gm)) {
    homes.set(name, file);
  }
  for (const [, list] of text.matchAll(/^export \{([^}]*)\};/gm)) {
    for (const name of listed(list)) homes.set(name, file);
  }
  for (const [, source] of text.matchAll(/^export \* from '([@.][^']*)'/gm)) {
    const target = locate(file, source);
    if (target) for (const [name, home] of exportsOf(target)) homes.set(name, home);
  }
  for (const [, list, source] of text.matchAll(/^export \{([^}]*)\} from '([@.][^']*)'/gm)) {
    const target = locate(file, source);
    if (target) for (const name of listed(list)) homes.set(name, exportsOf(target).get(name) ?? target);
  }
  return homes;
};

const known = new Map();
const exportsOf = (file) => {
  if (!known.has(file)) known.set(file, readExports(file));
  return known.get(file);
};

module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path, { filename = '' }) {
      const { source, specifiers } = path.node;
      const isOwn = filename.startsWith(SOURCE) && /^(@|\.\.?)(\/|$)/.test(source.value);
      if (!isOwn || source.value.includes(MARK) || !isSurface(locate(filename, source.value))) return;
      if (!specifiers.length || !specifiers.every((specifier) => t.isImportSpecifier(specifier))) return;
      path.replaceWithMultiple(
        specifiers.map((specifier) =>
          t.importDeclaration(
            [specifier],
            t.stringLiteral(`${source.value}${MARK}${specifier.imported.name}`),
          ),
        ),
      );
    },
  },
});

module.exports.resolveRequest = (context, request, platform) => {
  const [source, name] = request.split(MARK);
  const found = context.resolveRequest(context, source, platform);
  const home = name && isSurface(found.filePath) && exportsOf(found.filePath).get(name);
  if (!home || home === found.filePath) return found;
  const module = relative(SOURCE, home)
    .replace(/\.tsx?$/, '')
    .replaceAll('\\', '/');
  return context.resolveRequest(context, `@/${module}`, platform);
};
