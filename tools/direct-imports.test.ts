import { join } from 'node:path';

const { resolveRequest } = jest.requireActual('./direct-imports.cjs');

const files: Record<string, string> = {
  'kit/index.ts':
    "export { Button } from './Button';\nexport * from './forms';\nexport * from './sounds';\nexport * from './state';",
  'kit/Button.tsx': 'export const Button = 1;',
  'kit/forms/index.ts': "export * from './Field';",
  'kit/forms/Field.tsx': 'export const Field = 1;',
  'kit/sounds/index.ts': "import './warmUp';\nexport { play } from './play';",
  'kit/sounds/play.ts': 'export const play = 1;',
  'kit/state.ts': 'export const { open, close: shut } = slice.actions;',
};
const pathOf = (file: string) => join(__dirname, '../src', file);

jest.mock('node:fs', () => ({
  existsSync: (path: string) => Object.keys(files).some((file) => pathOf(file) === path),
  readFileSync: (path: string) => files[Object.keys(files).find((file) => pathOf(file) === path) ?? ''],
}));

/** A bundler that finds a surface by its folder, and any other file by its path without the ending. */
const bundler = {
  originModulePath: pathOf('screen.tsx'),
  resolveRequest: (_: object, request: string) => {
    const path = pathOf(request.replace('@/', ''));
    return {
      filePath: [`${path}.ts`, `${path}.tsx`, join(path, 'index.ts')].find((one) =>
        Object.keys(files).some((file) => pathOf(file) === one),
      ),
    };
  },
};

test.each([
  ['Button', 'kit/Button.tsx'],
  ['Field', 'kit/forms/Field.tsx'],
  ['play', 'kit/index.ts'],
  ['shut', 'kit/state.ts'],
])('%s is imported from %s: past surfaces, unless one does something when it loads', (name, file) => {
  expect(resolveRequest(bundler, `@/kit?name=${name}`, 'web').filePath).toBe(pathOf(file));
});

test.each([
  [pathOf('screen.tsx'), true],
  ['/packages/new/index.mjs', true],
  ['/packages/old/index.js', false],
])(
  '%s asks for a package as an import does: %s, also when it is loaded late',
  (originModulePath, expected) => {
    const resolve = jest.fn((_context: object) => ({ filePath: '/packages/one.js' }));
    resolveRequest({ originModulePath, isESMImport: false, resolveRequest: resolve }, 'one', 'web');
    expect(resolve.mock.calls[0]?.[0]).toMatchObject({ isESMImport: expected });
  },
);
