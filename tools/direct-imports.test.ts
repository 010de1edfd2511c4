import { transformSync } from '@babel/core';
import { resolve } from 'node:path';

const directImports = jest.requireActual('./direct-imports.cjs');
const { resolveRequest } = directImports;

const files: Record<string, string> = {
  'kit/index.ts':
    "export { Button } from './Button';\nexport * from './forms';\nexport * from './sounds';\nexport * from './state';\nexport { Button as STButton, Button as default } from './Button';",
  'kit/Button.tsx': 'export const Button = 1;',
  'kit/forms/index.ts': "export * from './Field';",
  'kit/forms/Field.tsx': 'export const Field = 1;',
  'kit/sounds/index.ts': "import './warmUp';\nexport { play } from './play';",
  'kit/sounds/play.ts': 'export const play = 1;',
  'kit/state.ts': 'export const { open, close: shut } = slice.actions;',
  '../node_modules/rxjs/index.js': "export { map } from './operators/map';",
  '../node_modules/rxjs/operators/map.js': 'export function map() {}',
  '../node_modules/@apollo/client/index.js':
    "export { Cache } from '@apollo/client/cache';\nexport { Cache as Store } from '@apollo/client/cache';",
  '../node_modules/@apollo/client/cache/index.js': "export { Cache } from './Cache.js';",
  '../node_modules/@apollo/client/cache/Cache.js': 'export class Cache {}',
};
const pathOf = (file: string) => resolve(__dirname, '../src', file);

jest.mock('node:fs', () => ({
  ...jest.requireActual('node:fs'),
  existsSync: (path: string) => Object.keys(files).some((file) => pathOf(file) === path),
  readFileSync: (path: string) => files[Object.keys(files).find((file) => pathOf(file) === path) ?? ''],
}));

/** A bundler that finds a surface by its folder, and any other file of ours by its path without the ending. */
const bundler = {
  originModulePath: pathOf('screen.tsx'),
  resolveRequest: (_: object, request: string) => {
    const path = pathOf(request.replace('@/', '').replace(/^(?=rxjs|@apollo)/, '../node_modules/'));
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
  ['@/kit', 'STButton', 'kit/Button.tsx'],
  ['rxjs', 'map', '../node_modules/rxjs/operators/map.js'],
  ['@apollo/client', 'Cache', '../node_modules/@apollo/client/cache/Cache.js'],
  ['@apollo/client', 'Store', '../node_modules/@apollo/client/index.js'],
])(
  'from %s, %s comes from %s: past surfaces, unless one does something when it loads',
  (source, name, file) => {
    expect(resolveRequest(bundler, `${source}?name=${name}`, 'web').filePath).toBe(pathOf(file));
  },
);

test.each([
  ["import { STButton } from '@/kit';", 'import { Button as STButton } from "@/kit?name=STButton";'],
  ["export { STButton } from '@/kit';", 'export { Button as STButton } from "@/kit?name=STButton";'],
  ["import kit from '@/kit';", 'import { Button as kit } from "@/kit?name=default";'],
  ["import { Store } from '@apollo/client';", 'import { Store } from "@apollo/client?name=Store";'],
])('%s asks for the name that stands in the file', (code, expected) => {
  const options = { filename: pathOf('screen.tsx'), configFile: false, babelrc: false } as const;
  expect(transformSync(code, { ...options, plugins: [directImports] })?.code).toBe(expected);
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
