import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { freePort } from './free-port.mjs';
import { installMissingPackages } from './packages.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
installMissingPackages();

const port = await freePort(8090);
console.log(`The catalogue of components will stand at http://localhost:${port}`);
const server = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', String(port)], {
  env: {
    ...process.env,
    CATALOGUE: 'true',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_TELEMETRY: '1',
  },
  stdio: 'inherit',
});
server.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => server.kill());
