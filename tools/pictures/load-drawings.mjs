// Lets Node read the app's drawings: TypeScript with markup, drawn as plain SVG.
import { registerHooks } from 'node:module';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { transformSync } from '@babel/core';

process.env.NODE_ENV ??= 'production';

const ENDINGS = ['.tsx', '.ts'];

registerHooks({
  resolve(name, context, next) {
    if (name === 'react-native-svg') return next(new URL('./elements.mjs', import.meta.url).href, context);
    if (!name.startsWith('.') || !context.parentURL) return next(name, context);
    const wanted = new URL(name, context.parentURL).href;
    const ending = ENDINGS.find((one) => existsSync(fileURLToPath(wanted + one)));
    return next(ending ? wanted + ending : name, context);
  },
  load(url, context, next) {
    if (!/\.tsx?(\?|$)/.test(url)) return next(url, context);
    const filename = fileURLToPath(url);
    const { code } = transformSync(readFileSync(filename, 'utf8'), {
      filename,
      babelrc: false,
      configFile: false,
      presets: [['babel-preset-expo', { disableImportExportTransform: true }]],
      caller: { name: 'metro', platform: 'web', isDev: false },
    });
    return { format: 'module', source: code, shortCircuit: true };
  },
});
