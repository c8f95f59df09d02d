const { withPodfile } = require('expo/config-plugins');

/**
 * Takes Firebase's code as pods. It would come as Swift packages, and `pod install` refuses to link those statically.
 */
module.exports = (config) =>
  withPodfile(config, (step) => {
    step.modResults.contents = `$RNFirebaseDisableSPM = true\n${step.modResults.contents}`;
    return step;
  });
