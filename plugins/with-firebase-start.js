const { readFileSync, writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');
const changeCode = require('./change-code');

const START = 'return super.application(application, didFinishLaunchingWithOptions';

/**
 * Starts Firebase with the iOS app. Its own plugin imports it there, but finds no place for the start in new projects,
 * and asks for none where the start is made already. So this one runs first, as the last plugin of a list does.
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
