import { resolve } from 'node:path';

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
  '../node_modules/rxjs/index.js': "export { map } from './operators/map';",
  '../node_modules/rxjs/operators/map.js': 'export function map() {}',
};
const pathOf = (file: string) => resolve(__dirname, '../src', file);

jest.mock('node:fs', () => ({
  existsSync: (path: string) => Object.keys(files).some((file) => pathOf(file) === path),
  readFileSync: (path: string) => files[Object.keys(files).find((file) => pathOf(file) === path) ?? ''],
}));

/** A bundler that finds a surface by its folder, and any other file of ours by its path without the ending. */
const bundler = {
  originModulePath: pathOf('screen.tsx'),
  resolveRequest: (_: object, request: string) => {
    const path = pathOf(request.replace('@/', '').replace(/^rxjs$/, '../node_modules/rxjs'));
    return {
      filePath: ['', '.ts', '.tsx', '/index.ts', '/index.js']
        .map((end) => path + end)
        .find((one) => Object.keys(files).some((file) => pathOf(file) === one)),
    };
  },
};

test.each([
  ['@/kit', 'Button', 'kit/Button.tsx'],
  ['@/kit', 'Field', 'kit/forms/Field.tsx'],
  ['@/kit', 'play', 'kit/index.ts'],
  ['@/kit', 'shut', 'kit/state.ts'],
  ['rxjs', 'map', '../node_modules/rxjs/operators/map.js'],
])(
  'from %s, %s comes from %s: past surfaces, unless one does something when it loads',
  (source, name, file) => {
    expect(resolveRequest(bundler, `${source}?name=${name}`, 'web').filePath).toBe(pathOf(file));
  },
);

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
