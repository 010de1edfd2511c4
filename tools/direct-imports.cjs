// For a build that ships: what is taken from a surface (an index file that only names what its folder offers) is
// imported from the file where it stands. So a screen's chunk brings what it uses, and none of it reaches the start.
const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join, relative, resolve } = require('node:path');

const SOURCE = join(__dirname, '../src');
const COMMENT = /\/\*[\s\S]*?\*\/|\/\/.*$/gm;
const INDEX = /[\\/]index\.tsx?$/;
/** A statement at the left edge that neither declares nor names anything: the file does something when it loads. */
const DEED = /^(?!import|export|const|type|interface)\w/m;

const locate = (from, source) => {
  const path = source.startsWith('@/') ? join(SOURCE, source.slice(2)) : resolve(dirname(from), source);
  return [`${path}.ts`, `${path}.tsx`, join(path, 'index.ts'), join(path, 'index.tsx')].find(existsSync);
};

const entries = (list) =>
  list
    .split(',')
    .map((entry) => entry.trim())
    .filter((entry) => entry && !entry.startsWith('type '))
    .map((entry) => entry.split(/\s+as\s+/));

/** What a file exports: name → file and name where it stands, through surfaces within the surface. */
const readExports = (file) => {
  const text = readFileSync(file, 'utf8').replace(COMMENT, '');
  if (INDEX.test(file) && DEED.test(text)) return new Map();
  const names = new Map();
  for (const [, name] of text.matchAll(/^export (?:async )?(?:const|function|class|enum) (\w+)/gm)) {
    names.set(name, { file, name });
  }
  for (const [, source] of text.matchAll(/^export \* from '([@.][^']*)'/gm)) {
    const target = locate(file, source);
    if (target) for (const [name, place] of exportsOf(target)) names.set(name, place);
  }
  for (const [, list, source] of text.matchAll(/^export \{([^}]*)\} from '([@.][^']*)'/gm)) {
    const target = locate(file, source);
    if (!target) continue;
    for (const [name, alias = name] of entries(list)) {
      names.set(alias, exportsOf(target).get(name) ?? { file: target, name });
    }
  }
  return names;
};

const known = new Map();
const exportsOf = (file) => {
  if (!known.has(file)) known.set(file, readExports(file));
  return known.get(file);
};

const nameOf = ({ type, imported }) =>
  type === 'ImportDefaultSpecifier' ? 'default' : (imported?.name ?? imported?.value);

module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path, { filename = '' }) {
      const { source, specifiers } = path.node;
      if (!filename.startsWith(SOURCE) || !/^[@.][./]/.test(source.value)) return;
      const surface = locate(filename, source.value);
      if (!surface || !INDEX.test(surface)) return;
      const found = exportsOf(surface);
      const isElsewhere = (specifier) => (found.get(nameOf(specifier))?.file ?? surface) !== surface;
      const moved = specifiers.filter(isElsewhere);
      if (!moved.length) return;
      const direct = moved.map((specifier) => {
        const { file, name } = found.get(nameOf(specifier));
        const from = relative(SOURCE, file)
          .replace(/([\\/]index)?\.tsx?$/, '')
          .replaceAll('\\', '/');
        return t.importDeclaration(
          [t.importSpecifier(specifier.local, t.identifier(name))],
          t.stringLiteral(`@/${from}`),
        );
      });
      const rest = specifiers.filter((specifier) => !isElsewhere(specifier));
      path.replaceWithMultiple(rest.length ? [...direct, t.importDeclaration(rest, source)] : direct);
    },
  },
});

/** Changes with every name that moves: built files that are kept know where the names stood. */
module.exports.version = () => {
  const surfaces = readdirSync(SOURCE, { recursive: true })
    .map((file) => join(SOURCE, file))
    .filter((file) => INDEX.test(file));
  const names = surfaces.map((file) => [...exportsOf(file)]);
  return createHash('sha256').update(JSON.stringify(names)).digest('hex');
};
