const { withMainApplication } = require('expo/config-plugins');

const NIGHT_MODE = 'androidx.appcompat.app.AppCompatDelegate';

/**
 * The app has no dark look. Without being told, Android draws white buttons over its white tab bar, and dark dialogs,
 * while the phone has one.
 */
module.exports = (config) =>
  withMainApplication(config, (step) => {
    step.modResults.contents = step.modResults.contents.replace(
      'super.onCreate()',
      `super.onCreate()\n    ${NIGHT_MODE}.setDefaultNightMode(${NIGHT_MODE}.MODE_NIGHT_NO)`,
    );
    return step;
  });
