// For the browser version that ships: few scripts, compiled while they load.
// The bundler gives a script of its own to whatever the same screens share, most of them tiny. Here small ones join
// the script that the most alike screens load.
const { createHash } = require('node:crypto');
const { basename } = require('node:path');

/** Smaller scripts join another one … */
const SMALL = 20_000;
/** … unless a screen that needs one part would load more than this for the others, on average. */
const TOO_MUCH = 30_000;

/** The screen that opens first, with its texts. They are one script, which loads beside the main one. */
const FIRST_SCREEN = ['/WelcomeScreen/index.tsx', '/account/texts/vi.ts'];

/** At the head of a script this lets the browser compile it away from the thread that draws. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/** The main script comes in so many parts, which the browser compiles side by side. */
const MAIN_PARTS = 4;

/**
 * The app starts when its script has ended: while that is running, each error that a library throws and catches makes
 * the browser parse the whole script again, to tell the error's place.
 */
const startLater = (getRunModuleStatement) => (id, prefix) =>
  `queueMicrotask(function(){${getRunModuleStatement(id, prefix)}});`;

const without = (set, others) => [...set].filter((one) => !others.has(one)).length;

/** What a screen loads too much on average when two scripts are one. */
const costOfJoining = (a, b) => {
  const [onlyA, onlyB] = [without(a.screens, b.screens), without(b.screens, a.screens)];
  return (a.size * onlyB + b.size * onlyA) / (a.screens.size - onlyA);
};

/** Scripts that become one, from the scripts that each screen loads. */
const groupScripts = (scripts, screens) => {
  const groups = new Map(scripts.map((one) => [one.filename, { scripts: [one], size: one.source.length }]));
  for (const group of groups.values()) group.screens = new Set();
  for (const [screen, names] of screens) for (const name of names) groups.get(name).screens.add(screen);
  const isFirst = (screen) => FIRST_SCREEN.some((end) => screen.endsWith(end));
  const first = new Set(screens.flatMap(([screen, names]) => (isFirst(screen) ? names : [])));
  const firstScripts = [...first].map((name) => groups.get(name).scripts[0]);
  for (const name of first) groups.delete(name);
  const open = new Set([...groups.values()].filter((group) => group.screens.size));
  const waiting = () => [...open].filter((group) => group.size < SMALL && !group.isAlone);
  for (let small = waiting(); small.length; small = waiting()) {
    const group = small.reduce((least, one) => (one.size < least.size ? one : least));
    let [nearest, least] = [undefined, TOO_MUCH];
    for (const other of open) {
      const cost = other === group ? Infinity : costOfJoining(group, other);
      if (cost < least) [nearest, least] = [other, cost];
    }
    if (!nearest) {
      group.isAlone = true;
      continue;
    }
    open.delete(group);
    nearest.scripts.push(...group.scripts);
    nearest.size += group.size;
    for (const screen of group.screens) nearest.screens.add(screen);
  }
  return { firstScripts, others: [...open].map((group) => group.scripts) };
};

const NAME = /[\w.-]+-[0-9a-f]{32}\.js/g;
const LIST = /\["[^"\]]+\.js"(?:,"[^"\]]+\.js")+\]/g;

/** Everything that a script leads to, itself included. */
const reach = (file, fileOf, reached = new Set()) => {
  if (!file || reached.has(file)) return reached;
  reached.add(file);
  for (const name of file.links) reach(fileOf.get(name), fileOf, reached);
  return reached;
};

/** Joins small scripts. Each is named by all that it leads to, for browsers keep what a name once held. */
const joinScripts = (scripts) => {
  const main = scripts.find(({ metadata }) => metadata.entryChunks);
  const { firstScripts, others } = groupScripts(scripts, Object.entries(main.metadata.entryChunks));
  const groups = [firstScripts, ...others];
  const joined = new Set(groups.flat());
  const files = [...scripts.filter((one) => !joined.has(one)).map((one) => [one]), ...groups].map((parts) => {
    const source = parts.map((part) => part.source).join('\n');
    return { parts, source, links: new Set(source.match(NAME)) };
  });
  const fileOf = new Map(files.flatMap((file) => file.parts.map((part) => [basename(part.filename), file])));
  for (const file of files) {
    const names = [...reach(file, fileOf)].flatMap(({ parts }) => parts.map((part) => part.filename));
    const hash = createHash('md5').update(names.join()).digest('hex');
    file.name = basename(file.parts[0].filename).replace(/[0-9a-f]{32}/, hash);
  }
  const rename = (text) => text.replace(NAME, (name) => fileOf.get(name)?.name ?? name);
  const [firstScript] = firstScripts;
  return files.map(({ parts: [part], source }) => {
    const requires =
      part === main ? [...part.metadata.requires, firstScript.filename] : part.metadata.requires;
    return {
      ...part,
      filename: rename(part.filename),
      metadata: {
        ...part.metadata,
        requires: (part === firstScript ? main.metadata.requires : requires).map(rename),
        isAsync: part.metadata.isAsync && part !== firstScript,
      },
      source: rename(source).replace(LIST, (list) => JSON.stringify([...new Set(JSON.parse(list))])),
    };
  });
};

/** The main script in parts of the same size. The last one keeps its name, and starts the app. */
const splitMain = (main) => {
  const modules = main.source.split(/\n(?=__d\()/);
  const size = main.source.length / MAIN_PARTS;
  const parts = Array.from({ length: MAIN_PARTS }, () => []);
  let done = 0;
  for (const module of modules) {
    parts[Math.min(MAIN_PARTS - 1, Math.floor(done / size))].push(module);
    done += module.length + 1;
  }
  const sources = parts.map((part) => COMPILE_AT_ONCE + part.join('\n'));
  const { entryChunks, ...metadata } = main.metadata;
  const before = sources.slice(0, -1).map((source, index) => ({
    ...main,
    filename: main.filename.replace(/\.js$/, `-${index + 1}.js`),
    metadata: { ...metadata, modulePaths: [] },
    source,
  }));
  const names = before.map(({ filename }) => filename);
  const requires = [...metadata.requires, ...names];
  return [...before, { ...main, metadata: { ...metadata, entryChunks, requires }, source: sources.at(-1) }];
};

module.exports = (serialize) => async (entry, before, graph, options) => {
  const { output, includeSourceMaps } = options.serializerOptions ?? {};
  const { platform, customTransformOptions } = graph.transformOptions;
  // What phones show in a web view is a page of its own.
  const isBrowser = platform === 'web' && !customTransformOptions?.dom;
  const isShipped = isBrowser && !options.dev && output === 'static';
  // A map would tell of the scripts as they were.
  if (!isShipped || includeSourceMaps) return serialize(entry, before, graph, options);
  const getRunModuleStatement = startLater(options.getRunModuleStatement);
  const result = await serialize(entry, before, graph, { ...options, getRunModuleStatement });
  const scripts = joinScripts(result.artifacts.filter(({ type }) => type === 'js'));
  const shipped = scripts.flatMap((script) => (script.metadata.entryChunks ? splitMain(script) : [script]));
  return { ...result, artifacts: [...shipped, ...result.artifacts.filter(({ type }) => type !== 'js')] };
};
