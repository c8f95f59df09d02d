const { readFileSync, writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');
const changeCode = require('./change-code');

const START = 'return super.application(application, didFinishLaunchingWithOptions';

/**
 * Starts Firebase with the iOS app. Its own plugin looks for a line that new projects no longer have, and leaves the
 * start to us when it finds it. So this one has to run first, which is what the last plugin of the list does.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (step) => {
      const file = IOSConfig.Paths.getAppDelegateFilePath(step.modRequest.projectRoot);
      const code = readFileSync(file, 'utf8');
      writeFileSync(file, changeCode(code, START, `FirebaseApp.configure()\n    ${START}`));
      return step;
    },
  ]);
