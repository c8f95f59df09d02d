import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { freePort } from './free-port.mjs';
import { installMissingPackages } from './packages.mjs';

const BACKEND_PORT = 8787;
const APP_PORT = 8081;

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
installMissingPackages();

const servers = [];
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

const backendPort = await freePort(BACKEND_PORT);
start(['--import', 'tsx', 'sample-backend/main.ts'], {
  PORT: backendPort,
  // Whoever signed up stays signed up.
  DATA_FOLDER: '.sample-data',
});

// Expo's server gives up silently when its port is taken.
const appPort = await freePort(APP_PORT);
start(['node_modules/expo/bin/cli', 'start', '--port', appPort], {
  EXPO_PUBLIC_SAMPLE_BACKEND_PORT: backendPort,
  EXPO_NO_DEPENDENCY_VALIDATION: 1,
  EXPO_NO_TELEMETRY: 1,
});

await answers(`http://localhost:${appPort}`);
console.log(`\nKalvora runs at http://localhost:${appPort}\n`);

/** Runs a server for as long as this command runs. When one ends, so does everything. */
function start(args, env) {
  const server = spawn(process.execPath, args.map(String), {
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });
  server.on('exit', (code) => stop(code ?? 1));
  servers.push(server);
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
