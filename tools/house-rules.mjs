// Lint rule for the house: code only imports what stands above it (see ARCHITECTURE.md).
import path from 'node:path';

const SRC = path.join(import.meta.dirname, '..', 'src');
const ORDER = ['platform', 'core', 'libs', 'screens', 'apps', 'main'];

const placeOf = (file) => {
  const [room, feature, ...rest] = path.relative(SRC, file).split(path.sep);
  return { room, feature, rest, level: ORDER.indexOf(room) };
};

const isState = (place) => place.room === 'apps' && /^state(\.ts)?$/.test(place.rest.join('/'));

const isSharedState = (place) => [place.room, place.feature, ...place.rest].join('/') === 'core/state/shared';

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
  if (isState(from)) {
    const isOwn = to.room === from.room && to.feature === from.feature;
    return isOwn || isSharedState(to)
      ? undefined
      : 'A state.ts imports only the toolkit, types and core/state/shared.';
  }
  // The store reads each feature's state; what reads a state may name its actions.
  if (isState(to)) return from.room === 'platform' ? 'platform imports nothing of the app.' : undefined;
  if (to.level > from.level) return `${from.room} must not import ${to.room}: it stands below.`;
  if (from.room === 'apps' && to.room === 'apps' && to.feature !== from.feature) {
    return `Features open each other's screens by route name: ${from.feature} must not import ${to.feature}.`;
  }
  return undefined;
};

const direction = {
  create(context) {
    const file = context.filename ?? context.getFilename();
    if (/\.test\.tsx?$|\/testing\//.test(file)) return {};
    const check = (node) => {
      if (!node.source || node.importKind === 'type' || node.exportKind === 'type') return;
      const message = forbidden(file, String(node.source.value ?? ''));
      if (message) context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

export default { meta: { name: 'house' }, rules: { direction } };
