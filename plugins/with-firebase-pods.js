const { withPodfile } = require('expo/config-plugins');
const changeCode = require('./change-code');

const FIRST_STEP = 'prepare_react_native_project!';

/**
 * Takes Firebase's code as pods. It would come as Swift packages, and `pod install` refuses to link those statically.
 */
module.exports = (config) =>
  withPodfile(config, (step) => {
    const { contents } = step.modResults;
    step.modResults.contents = changeCode(
      contents,
      FIRST_STEP,
      `$RNFirebaseDisableSPM = true\n${FIRST_STEP}`,
    );
    return step;
  });
