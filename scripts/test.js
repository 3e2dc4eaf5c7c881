/**
 * Runs the project's checks by name, or all of them when none is named. Stages share one shape of
 * result: an exit code, the output and, for some, counts of tests. The rounds run one after
 * another and the stages within a round together; a failed stage doesn't stop the later rounds,
 * but makes the process end with 1. Packages, settings and the build folder are made ready before
 * the first round.
 */
const { mkdirSync, readFileSync, rmSync } = require('node:fs');
const { join } = require('node:path');
const { endWith, findChromium, installPackages, root, runTool } = require('./setUp');
const { Unable } = require('./Unable');
const { prepareSettings } = require('./settings');

/** Each stage ends with its exit code and output; those that count their tests say how many passed and failed. */
const stages = {
  types: () => runTool('tsc', ['--project', '.']),
  lint: () => runTool('biome', ['check', '--error-on-warnings', '.']),
  unit: () => runJest('unit'),
  web: buildForBrowser,
  journeys: runJourneys,
  walks: runWalks,
  phones: () => require('./phoneApps').exportForPhones(),
  native: () => require('./nativeProjects').checkNativeProjects(),
};

/** What runs side by side. The walks and the journeys each have the machine to themselves. */
const rounds = [['types', 'lint', 'native', 'web'], ['unit', 'phones'], ['walks'], ['journeys']];

/**
 * The counts come from Jest's JSON report, not from its output. Without a readable report they
 * stay undefined and failedFiles is empty.
 */
async function runJest(name, args = [], options = {}) {
  const report = reportFile(name);
  const result = await runTool('jest', [...args, '--ci', '--json', `--outputFile=${report}`], options);
  const { numPassedTests: passed, numFailedTests: failed, testResults = [] } = readReport(report);
  return { ...result, passed, failed, failedFiles: testResults.filter(isFailed).map((file) => file.name) };
}

const isFailed = ({ status }) => status === 'failed';

/** In CI those that fail get a second try, as the journeys do. */
async function runWalks() {
  const args = ['--config', 'walks/jest.config.js'];
  const options = { env: { CHROMIUM: await findChromium() } };
  const first = await runJest('walks', args, options);
  // Without a failed file, as when Jest broke off before its report, there is nothing to repeat,
  // and the first result stands.
  if (first.code === 0 || !process.env.CI || first.failedFiles.length === 0) return first;

  console.log(first.output);
  const second = await runJest('walks', [...args, '--runTestsByPath', ...first.failedFiles], options);
  if (second.code !== 0) return second;
  console.log(`${first.failed} walks passed at the second try only`);
  // The second run counts only the repeated files, so its own numbers would be too low. With 40
  // passed and 2 failed at first, the result is 42 passed; failed is the second run's.
  return { ...second, passed: first.passed + first.failed };
}

async function buildForBrowser() {
  await require('./webApp').buildWebApp();
  return { code: 0, output: '' };
}

async function runJourneys() {
  const report = reportFile('journeys');
  const result = await runTool('playwright', ['test'], { env: { CHROMIUM: await findChromium() } });
  // Playwright counts a test that passed on a retry as flaky and not as expected, so the two are
  // added up.
  const { expected, unexpected: failed, flaky } = readReport(report).stats ?? {};
  if (flaky > 0) console.log(`${flaky} journeys passed at the second try only: see build/journeys.json`);
  return { ...result, passed: expected + flaky, failed };
}

/**
 * Removes the report of an earlier run, so that a tool which stops before writing one can't be
 * credited with old numbers.
 */
function reportFile(name) {
  const path = join(root, 'build', `${name}.json`);
  rmSync(path, { force: true });
  return path;
}

function readReport(path) {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return {};
  }
}

/**
 * Prints the output of a stage only when it failed; a good one takes a single line. An error
 * thrown by a stage is not caught here and ends the whole run through endWith.
 */
async function runStage(name) {
  const start = Date.now();
  const result = await stages[name]();
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  const count = result.passed === undefined ? '' : `, ${result.passed} passed, ${result.failed} failed`;
  if (result.code !== 0) console.log(result.output);
  console.log(`${name}: ${result.code === 0 ? 'good' : 'FAILED'} (${seconds} s${count})`);
  return result;
}

async function test(names) {
  const unknown = names.filter((name) => !stages[name]);
  if (unknown.length > 0)
    throw new Unable(`No stage ${unknown.join(', ')}; there are ${Object.keys(stages).join(', ')}`);
  const wanted = new Set(names.length > 0 ? names : Object.keys(stages));
  // The journeys bring the web build along, even when asked for alone; it stands in an earlier
  // round and so is finished before they start.
  if (wanted.has('journeys')) wanted.add('web');

  await installPackages();
  prepareSettings();
  mkdirSync(join(root, 'build'), { recursive: true });

  const results = [];
  for (const round of rounds) {
    results.push(...(await Promise.all(round.filter((name) => wanted.has(name)).map(runStage))));
  }
  // Stages without counts, such as types and lint, add 0.
  const sum = (member) => results.reduce((total, result) => total + (result[member] ?? 0), 0);
  if (sum('passed') + sum('failed') > 0) console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exit(results.every(({ code }) => code === 0) ? 0 : 1);
}

test(process.argv.slice(2)).catch(endWith);
