// Lint rules for the house: code only imports what stands above it (see ARCHITECTURE.md), and packages that
// package.json names.
import { readFileSync } from 'node:fs';
import { isBuiltin } from 'node:module';
import path from 'node:path';

const SRC = path.join(import.meta.dirname, '..', 'src');
const ORDER = ['platform', 'core', 'libs', 'screens', 'apps', 'main'];

const placeOf = (file) => {
  const [room, feature, ...rest] = path.relative(SRC, file).split(path.sep);
  return { room, feature, rest, level: ORDER.indexOf(room) };
};

/** What the phone and outside services give. A package that only draws may be used everywhere. */
const PLATFORM_PACKAGES =
  /^(expo(?!-linear-gradient)|@expo\/|@react-native-|@sentry\/|clevertap-|singular-|react-native-(blob-util|freshchat-sdk|pdf|view-shot|webview)($|\/))/;

export const forbidden = (fromFile, source) => {
  const target = source.startsWith('@/')
    ? path.join(SRC, source.slice(2))
    : source.startsWith('.')
      ? path.resolve(path.dirname(fromFile), source)
      : undefined;
  const from = placeOf(fromFile);
  if (from.level < 0) return undefined;
  if (!target) {
    const isMisplaced = from.room !== 'platform' && PLATFORM_PACKAGES.test(source);
    return isMisplaced ? `${source} belongs to src/platform: use or add a facility there.` : undefined;
  }
  const to = placeOf(target);
  if (to.room === 'main' && from.room !== 'main') return 'Nothing imports main.';
  if (to.level < 0 || from.room === 'main') return undefined;
  if (to.level > from.level) return `${from.room} must not import ${to.room}: it stands below.`;
  if (from.room === 'apps' && to.room === 'apps' && to.feature !== from.feature) {
    return `Features open each other's screens by route name: ${from.feature} must not import ${to.feature}.`;
  }
  return undefined;
};

const { dependencies, devDependencies } = JSON.parse(
  readFileSync(path.join(import.meta.dirname, '..', 'package.json'), 'utf8'),
);

export const unnamed = (_, source) => {
  if (/^(\.|@\/)/.test(source) || !source || isBuiltin(source)) return undefined;
  const name = source.split('/', source.startsWith('@') ? 2 : 1).join('/');
  return name in dependencies || name in devDependencies ? undefined : `package.json does not name ${name}.`;
};

/** Tests reach everywhere. */
const isFree = (file) => /\.test\.tsx?$|\/testing\//.test(file);

/** Checks where each import of a file comes from. */
const importRule = (fault, ignores) => ({
  create(context) {
    const file = context.filename ?? context.getFilename();
    const check = (node) => {
      if (!node.source || ignores?.(file)) return;
      const message = fault(file, String(node.source.value ?? ''));
      if (message) context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
});

export default {
  meta: { name: 'house' },
  rules: { direction: importRule(forbidden, isFree), 'named-packages': importRule(unnamed) },
};
