// npm test                     runs everything
// npm test -- types screens    runs these steps only, with what they need
import { spawn } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { fileURLToPath } from 'node:url';
import { STEPS } from './test-steps.mjs';

// Enough for a worker of the heaviest step, the phone bundles.
const BYTES_PER_WORKER = 2.5e9;
// The steps write into a pipe, so they can't tell by themselves who reads them.
const COLORS = process.stdout.isTTY ? '1' : '0';

// Tests run against the sample backend, also where .env.local names a real one.
const environment = {
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))),
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
};

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const steps = chosenSteps(process.argv.slice(2));

const startedAt = Date.now();
const results = await runAll(steps);
printSummary(results);
process.exitCode = results.some((result) => result.failed > 0) ? 1 : 0;

function chosenSteps(names) {
  const unknown = names.filter((name) => !(name in STEPS));
  if (unknown.length > 0) {
    console.error(`No such step: ${unknown.join(', ')}. There are: ${Object.keys(STEPS).join(', ')}`);
    process.exit(1);
  }
  const wanted = new Set(names.length > 0 ? names : Object.keys(STEPS));
  for (const name of wanted) if (STEPS[name].needs) wanted.add(STEPS[name].needs);
  return Object.keys(STEPS).filter((name) => wanted.has(name));
}

/** Runs steps side by side, as many as the machine has cores and memory for. */
async function runAll(names) {
  const memory = process.constrainedMemory() || totalmem();
  const capacity = Math.max(
    1,
    Math.min(availableParallelism(), Math.floor(Math.min(memory, totalmem()) / BYTES_PER_WORKER)),
  );
  const waiting = [...names];
  const running = new Map();
  const finished = new Map();
  let busy = 0;

  while (waiting.length > 0 || running.size > 0) {
    const next = waiting.findIndex((name) => {
      const { workers, needs } = STEPS[name];
      return (!needs || finished.has(needs)) && (busy === 0 || busy + workers <= capacity);
    });
    if (next >= 0) {
      const [name] = waiting.splice(next, 1);
      const { workers, needs } = STEPS[name];
      busy += workers;
      const run = finished.get(needs)?.failed
        ? Promise.resolve({ passed: 0, failed: 1, seconds: 0, output: `Not run, as ${needs} failed.` })
        : runStep(name);
      running.set(
        name,
        run.then((result) => {
          busy -= workers;
          running.delete(name);
          finished.set(name, { name, ...result });
          printResult(finished.get(name));
        }),
      );
    } else {
      await Promise.race(running.values());
    }
  }
  return [...finished.values()];
}

async function runStep(name) {
  const begunAt = Date.now();
  const output = [];
  let result;
  try {
    result = await STEPS[name].run((script, args, env) => runNode(script, args, env, output));
  } catch (error) {
    output.push(`${error.stack}\n`);
    result = { passed: 0, failed: 1 };
  }
  return { ...result, seconds: (Date.now() - begunAt) / 1000, output: output.join('') };
}

/** Runs a package's command; resolves to whether it succeeded. */
function runNode(script, args, env, output) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [script, ...args], {
      env: { ...environment, FORCE_COLOR: COLORS, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('error', reject);
    child.on('close', (code) => resolve(code === 0));
  });
}

function printResult({ name, passed, failed, seconds, output, note }) {
  const mark = failed > 0 ? '✗' : passed > 0 ? '✓' : '–';
  const time = `${seconds.toFixed(1)} s`;
  console.log(`${mark} ${name.padEnd(10)}${time.padStart(8)}${note ? `   ${note}` : ''}`);
  if (failed > 0 && output) console.log(`\n${output.trimEnd()}\n`);
}

function printSummary(results) {
  const broken = results.filter((result) => result.failed > 0).map((result) => result.name);
  const total = (key) => results.reduce((sum, result) => sum + result[key], 0);
  console.log(`\n${((Date.now() - startedAt) / 1000).toFixed(0)} s in all`);
  if (broken.length > 0) console.log(`Failed: ${broken.join(', ')}`);
  console.log(`${total('passed')} passed, ${total('failed')} failed`);
}
