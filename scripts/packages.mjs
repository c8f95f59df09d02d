import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const INSTALLED = 'node_modules/.package-lock.json';
const OLDEST_NODE = [20, 19];

/** Brings node_modules to what package-lock.json names. Does nothing when it is there already. */
export function installMissingPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
    console.error(`This needs Node.js ${OLDEST_NODE.join('.')} or later; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (allInstalled()) return;

  console.log('Installing packages …');
  // One string, as npm is a shell script on some systems.
  const { status } = spawnSync('npm ci --no-audit --no-fund --no-update-notifier --loglevel=error', {
    shell: true,
    stdio: 'inherit',
  });
  if (status !== 0) {
    console.error('The packages could not be installed.');
    process.exit(1);
  }
}

function allInstalled() {
  const wanted = packagesIn('package-lock.json');
  const installed = packagesIn(INSTALLED);
  return Object.entries(wanted).every(
    ([path, { version, optional, devOptional }]) =>
      // Optional ones are mostly built for other systems than this one.
      path === '' || optional || devOptional || installed[path]?.version === version,
  );
}

function packagesIn(lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch (error) {
    if (lockFile === INSTALLED && error.code === 'ENOENT') return {};
    throw error;
  }
}
