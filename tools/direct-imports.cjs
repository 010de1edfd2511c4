// For a build that ships: what is taken from the kit's one surface is imported from the file where it stands. So a
// screen's chunk brings the parts that it draws, and none of them reaches the start.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const SOURCE = join(__dirname, '../src');
const SURFACE = '@/libs/ui';

const fileOf = (path) =>
  [`${path}.ts`, `${path}.tsx`, join(path, 'index.ts'), join(path, 'index.tsx')].find((file) =>
    existsSync(file),
  );

/** Name → file and name there, through surfaces within the surface. */
const readSurface = (file) => {
  const names = new Map();
  const text = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|\/\/.*$/gm, '');
  for (const [, list, from] of text.matchAll(/export \{([^}]*)\} from '(\.[^']*)'/g)) {
    const target = fileOf(join(dirname(file), from));
    if (!target) continue;
    const inner = target.endsWith('index.ts') ? readSurface(target) : new Map();
    for (const entry of list.split(',').map((part) => part.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [name, alias = name] = entry.split(/\s+as\s+/);
      names.set(alias, inner.get(name) ?? { file: target, name });
    }
  }
  return names;
};

let surface;

module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== SURFACE || importKind === 'type' || !specifiers.length) return;
      surface ??= readSurface(fileOf(join(SOURCE, 'libs/ui')));
      // What the surface does not name is a type, and gone by now.
      const direct = specifiers.flatMap(({ imported, local }) => {
        const found = surface.get(imported?.name);
        if (!found) return [];
        const from = relative(SOURCE, found.file).replace(/(\/index)?\.tsx?$/, '');
        return t.importDeclaration(
          [t.importSpecifier(local, t.identifier(found.name))],
          t.stringLiteral(`@/${from}`),
        );
      });
      path.replaceWithMultiple(direct);
    },
  },
});
