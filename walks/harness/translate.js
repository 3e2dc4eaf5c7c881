const { createHash } = require('node:crypto');
const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join, relative, resolve } = require('node:path');
const babelJest = require('babel-jest');

const root = join(__dirname, '../..');
const tools = digest(...['package-lock.json', 'babel.config.js', __filename].map(read));

/** Translates as for a phone's bundle: the app's own views go through the React Compiler, those of packages don't. */
function createTransformer({ caller }) {
  const forApp = babelJest.createTransformer({ caller, plugins: [importFromBundle] });
  const forPackages = babelJest.createTransformer({ caller: { ...caller, isNodeModule: true } });

  const getCacheKey = (source, path, { instrument }) => {
    const platform = /Platform|EXPO_OS/.test(source) ? caller.platform : 'both';
    return digest(tools, JSON.stringify({ ...caller, platform }), String(instrument), relative(root, path), source);
  };
  return {
    getCacheKey,
    process(source, path, options) {
      const translator = path.includes('node_modules') ? forPackages : forApp;
      const file = join(options.config.cacheDirectory, 'walks', getCacheKey(source, path, options));
      return remembered(file, () => translator.process(source, path, options));
    },
  };
}

/** Jest's own cache is of one platform in one checkout; this one is shared by all of them. */
function remembered(file, translate) {
  if (existsSync(file)) return JSON.parse(read(file));
  const { code, map } = translate();
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, JSON.stringify({ code, map }));
  renameSync(`${file}.${process.pid}`, file);
  return { code, map };
}

/** Jest can't run `import()`; a phone's bundle answers it from the modules that it holds. */
function importFromBundle({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(load({ PATH: path.node.arguments[0] }));
      },
    },
  };
}

function read(path) {
  return readFileSync(resolve(root, path), 'utf8');
}

function digest(...texts) {
  return createHash('sha1').update(texts.join('\0')).digest('hex');
}

module.exports = { createTransformer };
