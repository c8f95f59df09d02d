import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';

const EXPO = 'node_modules/expo/bin/cli';
const FIRST_LOAD_LIMIT_KB = 900;
/** As a release has them, though nobody could send a message with these. */
const SERVICE_FILES = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict></dict></plist>',
};

/**
 * What the test command runs, the longest first. `workers` is how many cores a step keeps busy, `needs` the
 * step whose result it uses. `run` gets a function that runs a package's command and tells if it succeeded.
 */
export const STEPS = {
  web: { workers: 2, run: buildForBrowser },
  logic: { workers: 3, run: (node) => runJest(node, 'logic', 3) },
  phones: { workers: 3, run: buildForPhones },
  screens: { workers: 3, run: (node) => runJest(node, 'screens', 3) },
  journeys: { workers: 3, needs: 'web', run: runJourneys },
  catalogue: { workers: 2, run: openEveryStory },
  types: { workers: 1, run: checkTypes },
  layers: { workers: 1, run: checkLayers },
  lint: { workers: 1, run: checkLint },
};

async function checkLint(node) {
  // Without being told, it colours what goes into a log file too.
  const colors = `--colors=${process.stdout.isTTY ? 'force' : 'off'}`;
  const options = ['--error-on-warnings', colors];
  return oneCheck(await node('node_modules/@biomejs/biome/bin/biome', ['ci', '.', ...options]));
}

async function checkTypes(node) {
  return oneCheck(await node('node_modules/typescript/bin/tsc', ['--noEmit', '-p', '.']));
}

async function checkLayers(node) {
  // Twice, as the browser's files import others than the phones' do.
  const cruise = (env) =>
    node('node_modules/dependency-cruiser/bin/dependency-cruiser.mjs', ['src', 'index.ts'], env);
  const phones = await cruise({ TARGET: 'phones' });
  const browser = await cruise({ TARGET: 'web' });
  const isAllNeeded = await node('scripts/unneeded.mjs', []);
  return oneCheck(phones && browser && isAllNeeded);
}

function runJest(node, project, workers) {
  return inTemporaryFolder(async (folder) => {
    const report = join(folder, 'report.json');
    const succeeded = await node('node_modules/jest/bin/jest.js', [
      ...['--selectProjects', project, '--maxWorkers', String(workers)],
      ...['--passWithNoTests', '--json', '--outputFile', report],
    ]);
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
      readFileSync(report, 'utf8'),
    );
    return countsOf(succeeded, numPassedTests, numFailedTests + numRuntimeErrorTestSuites);
  });
}

// Not tree-shaken: Expo would drop the services that do all their work in the constructor.
async function buildForBrowser(node) {
  const built = await node(EXPO, [
    'export',
    '--platform',
    'web',
    '--output-dir',
    'dist',
    '--max-workers',
    '2',
  ]);
  if (!built) return oneCheck(false);

  // What is loaded when it is first needed counts for nobody's start.
  const scripts = readFileSync('dist/index.html', 'utf8').matchAll(/<script src="([^"]+)"/g);
  const bytes = [...scripts].reduce((sum, [, file]) => sum + gzipSync(readFileSync(`dist${file}`)).length, 0);
  const sizeKb = Math.ceil(bytes / 1000);
  return {
    ...oneCheck(sizeKb > 0 && sizeKb < FIRST_LOAD_LIMIT_KB),
    note: `first load ${sizeKb} KB gzipped, limit ${FIRST_LOAD_LIMIT_KB} KB`,
  };
}

function buildForPhones(node) {
  return inTemporaryFolder(async (folder) => {
    const bundles = join(folder, 'bundles');
    const targets = ['--platform', 'android', '--platform', 'ios'];
    const bundled = await node(EXPO, ['export', ...targets, '--output-dir', bundles, '--max-workers', '3']);
    const bytecode = bundled ? filesIn(bundles).filter((file) => file.endsWith('.hbc')) : [];

    const projects = {
      NATIVE_PROJECT: join(folder, 'project'),
      PLAIN_PROJECT: join(folder, 'plain-project'),
    };
    copyProject(projects.NATIVE_PROJECT, SERVICE_FILES);
    copyProject(projects.PLAIN_PROJECT);
    const settings = { CI: '1', EXPO_OFFLINE: '1', BUILD_NUMBER: '42' };
    const generate = (project) => node(EXPO, ['prebuild', project, '--no-install'], settings);
    const generated = (await Promise.all(Object.values(projects).map(generate))).every(Boolean);
    const isComplete = generated && (await node('--test', ['scripts/native-projects.test.mjs'], projects));

    const checks = [bytecode.length === 2, generated, isComplete];
    return { passed: checks.filter(Boolean).length, failed: checks.filter((isGood) => !isGood).length };
  });
}

/** Copies the project without what is generated, and with these files of Firebase. The packages are linked. */
function copyProject(target, serviceFiles = {}) {
  const generated = ['node_modules', '.git', '.expo', 'dist', 'android', 'ios'];
  const leftOut = new Set([...generated, ...Object.keys(SERVICE_FILES)].map((name) => resolve(name)));
  cpSync('.', target, { recursive: true, filter: (source) => !leftOut.has(resolve(source)) });
  symlinkSync(resolve('node_modules'), join(target, 'node_modules'), 'junction');
  for (const [name, text] of Object.entries(serviceFiles)) writeFileSync(join(target, name), text);
}

function runJourneys(node) {
  const files = filesIn('journeys').filter((file) => file.endsWith('.journey.ts'));
  return runInBrowser(node, files);
}

/** Builds the catalogue of components and looks at all of it. */
function openEveryStory(node) {
  return inTemporaryFolder(async (folder) => {
    const target = ['--platform', 'web', '--output-dir', folder, '--max-workers', '2'];
    const isBuilt = await node(EXPO, ['export', ...target], { CATALOGUE: 'true' });
    return isBuilt
      ? runInBrowser(node, ['journeys/every-story.ts'], { CATALOGUE_FOLDER: folder })
      : oneCheck(false);
  });
}

async function runInBrowser(node, files, env) {
  const chromium = findChromium();
  if (!chromium) {
    // A machine that decides what is merged may not pass without having looked.
    return { passed: 0, failed: process.env.CI === 'true' ? 1 : 0, note: `not run. ${HOW_TO_NAME_CHROMIUM}` };
  }
  return inTemporaryFolder(async (folder) => {
    const report = join(folder, 'report.tap');
    const succeeded = await node(
      'node_modules/tsx/dist/cli.mjs',
      [
        ...['--test', '--test-concurrency=3'],
        ...['--test-reporter=spec', '--test-reporter-destination=stdout'],
        ...['--test-reporter=tap', `--test-reporter-destination=${report}`],
        ...files,
      ],
      { ...env, CHROMIUM: chromium },
    );
    const tap = readFileSync(report, 'utf8');
    const count = (name) => Number(tap.match(new RegExp(`^# ${name} (\\d+)$`, 'm'))?.[1] ?? 0);
    return countsOf(succeeded, count('pass'), count('fail') + count('cancelled'));
  });
}

function oneCheck(isGood) {
  return isGood ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };
}

/** A run can fail without a failed test, for instance when a file does not load. */
function countsOf(succeeded, passed, failed) {
  return { passed, failed: succeeded ? failed : Math.max(failed, 1) };
}

function filesIn(folder) {
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
}

async function inTemporaryFolder(use) {
  const folder = mkdtempSync(join(tmpdir(), 'kalvora-'));
  try {
    return await use(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
