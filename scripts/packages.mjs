import { execSync, spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const INSTALLED = 'node_modules/.package-lock.json';
/** What these lines themselves need, and npm. */
const OLDEST_NODE = [20, 19];
/** What Expo and the bundler need. */
const OLDEST_NODE_FOR_EXPO = [22, 13];
const OWN_NODE = '24.24.0';

// Before the command itself starts, as that needs the packages, and perhaps a newer Node.js.
if (!isSince(OLDEST_NODE, process.versions.node)) {
  console.error(`This needs Node.js ${OLDEST_NODE.join('.')} or later; this is ${process.versions.node}.`);
  process.exit(1);
}
if (!allInstalled()) {
  console.log('Installing packages …');
  npm('ci');
}
// Asked for anew: npm runs commands with the Node.js that lies among the packages, and the lines above may have run with
// that one and taken it away.
if (!isSince(OLDEST_NODE_FOR_EXPO, execSync('node --version', { encoding: 'utf8' }).slice(1))) {
  console.log(`Installing Node.js ${OWN_NODE} for this project …`);
  npm(`install --no-save node@${OWN_NODE}`);
}

function isSince([oldestMajor, oldestMinor], version) {
  const [major, minor] = version.split('.').map(Number);
  return major > oldestMajor || (major === oldestMajor && minor >= oldestMinor);
}

function npm(command) {
  // Ctrl-C reaches npm too, which then takes back what it has begun. Left alone with that, it would take it from the next
  // installation as well.
  process.once('SIGINT', () => process.exit(1));
  // One string, as npm is a shell script on some systems.
  const { status } = spawnSync(`npm ${command} --no-audit --no-fund --no-update-notifier --loglevel=error`, {
    shell: true,
    stdio: 'inherit',
  });
  if (status !== 0) {
    console.error('The packages could not be installed.');
    process.exit(1);
  }
}

/** Tells if node_modules is what package-lock.json names. */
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
