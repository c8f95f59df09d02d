const { withMainApplication } = require('expo/config-plugins');
const changeCode = require('./change-code');

const START = 'super.onCreate()';
const NIGHT_MODE = 'androidx.appcompat.app.AppCompatDelegate';

/**
 * The app has no dark look. Without being told, Android draws white buttons over its white tab bar, and dark dialogs,
 * while the phone has one.
 */
module.exports = (config) =>
  withMainApplication(config, (step) => {
    step.modResults.contents = changeCode(
      step.modResults.contents,
      START,
      `${START}\n    ${NIGHT_MODE}.setDefaultNightMode(${NIGHT_MODE}.MODE_NIGHT_NO)`,
    );
    return step;
  });
