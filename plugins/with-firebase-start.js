const { readFileSync, writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');

/**
 * Starts Firebase with the iOS app. Its own plugin looks for a line that new projects no longer have. Standing behind
 * it in the list, this one runs first.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (step) => {
      const file = IOSConfig.Paths.getAppDelegateFilePath(step.modRequest.projectRoot);
      const code = readFileSync(file, 'utf8');
      writeFileSync(file, code.replace('return super.application(', 'FirebaseApp.configure()\n    $&'));
      return step;
    },
  ]);
