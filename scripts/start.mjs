import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseEnv } from 'node:util';
import { freePort } from './free-port.mjs';

const BACKEND_PORT = 8787;
const APP_PORT = 8081;
/** Otherwise it offers Expo Go, which lacks the native code that the app needs. */
const FOR_PHONE_BUILDS = ['--dev-client', '--scheme', 'kalvora'];
/** `npm run catalogue` shows the components one by one in place of the app. */
const isCatalogue = process.argv[2] === 'catalogue';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const servers = [];
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
// npm itself may be ended without a word to this command, which then belongs to somebody else.
const { ppid } = process;
setInterval(() => process.ppid !== ppid && stop(0), 500).unref();

const backendPort = await freePort(BACKEND_PORT);
start(['--import', 'tsx', 'sample-backend/main.ts'], {
  PORT: backendPort,
  // Whoever signed up stays signed up.
  DATA_FOLDER: '.sample-data',
  SAMPLE_BACKEND_FOR_PHONES:
    process.env.SAMPLE_BACKEND_FOR_PHONES ?? localSettings().SAMPLE_BACKEND_FOR_PHONES,
});

// Expo's server gives up silently when its port is taken.
const appPort = await freePort(APP_PORT);
start(['node_modules/expo/bin/cli', 'start', '--port', appPort, ...FOR_PHONE_BUILDS], {
  EXPO_NO_QR_CODE: 1,
  EXPO_PUBLIC_SAMPLE_BACKEND_PORT: backendPort,
  EXPO_NO_DEPENDENCY_VALIDATION: 1,
  EXPO_NO_TELEMETRY: 1,
  ...(isCatalogue && { CATALOGUE: true }),
});

await Promise.all([
  answers(`http://localhost:${appPort}`),
  answers(`http://localhost:${backendPort}/remote-config`),
]);
console.log(
  `\n${isCatalogue ? 'The catalogue of components' : 'Kalvora'} runs at http://localhost:${appPort}\n`,
);

/** Runs a server for as long as this command runs. When one ends, so does everything. */
function start(args, env) {
  const server = spawn(process.execPath, args.map(String), {
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });
  server.on('exit', (code) => stop(code ?? 1));
  servers.push(server);
}

/** The app's own ones are read by Expo. */
function localSettings() {
  return existsSync('.env.local') ? parseEnv(readFileSync('.env.local', 'utf8')) : {};
}

function stop(code) {
  for (const server of servers) server.kill();
  process.exit(code);
}

async function answers(address) {
  for (;;) {
    try {
      await fetch(address);
      return;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}
