const { withAppBuildGradle } = require('expo/config-plugins');

const RELEASE_KEY = `
        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }`;
const CHOICE_OF_KEY = "System.getenv('ANDROID_KEYSTORE') ? signingConfigs.release : signingConfigs.debug";

/** Signs Android releases with the key that the variables name when Gradle runs, or else like a developer's build. */
module.exports = (config) =>
  withAppBuildGradle(config, (step) => {
    step.modResults.contents = step.modResults.contents
      .replace('signingConfigs {', `signingConfigs {${RELEASE_KEY}`)
      .replace(/(buildTypes \{.*?release \{.*?signingConfig )signingConfigs\.debug/s, `$1${CHOICE_OF_KEY}`);
    return step;
  });
