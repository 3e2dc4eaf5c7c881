const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { endWith, installPackages } = require('./setUp');
const { prepareSettings } = require('./settings');
const { buildWebApp } = require('./webApp');

const folder = join(__dirname, 'bench');

/** Each file of the folder measures one thing; they run one after another, so that they don't slow each other. */
async function bench(names) {
  await installPackages();
  prepareSettings();
  await buildWebApp();

  const { require: requireTypeScript } = require('tsx/cjs/api');
  const files = readdirSync(folder)
    .filter((file) => file.endsWith('.ts'))
    .filter((file) => names.length === 0 || names.includes(file.replace('.ts', '')));
  let overLimit = false;
  for (const file of files) {
    const { measure } = requireTypeScript(join(folder, file), __filename);
    for (const { name, value, unit, limit } of await measure()) {
      const isOver = limit !== undefined && value > limit;
      overLimit ||= isOver;
      const allowed = limit === undefined ? '' : ` (${isOver ? 'MORE THAN' : 'at most'} ${short(limit)})`;
      console.log(`${name}: ${short(value)} ${unit}${allowed}`);
    }
  }
  process.exit(overLimit ? 1 : 0);
}

function short(value) {
  return Number(value.toPrecision(3));
}

bench(process.argv.slice(2)).catch(endWith);
