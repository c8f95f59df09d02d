const { withAppBuildGradle } = require('expo/config-plugins');

// Behind all that is generated, as the last word counts. A relative path begins where the project does, not in here.
const RELEASE_KEY = `
if (System.getenv('ANDROID_KEYSTORE')) {
    android {
        signingConfigs {
            release {
                storeFile rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile()
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.release
            }
        }
    }
}
`;

/** Signs Android releases with the key that the variables name when Gradle runs, or else like a developer's build. */
module.exports = (config) =>
  withAppBuildGradle(config, (step) => {
    const { contents } = step.modResults;
    if (!contents.includes(RELEASE_KEY)) step.modResults.contents = `${contents}\n${RELEASE_KEY}`;
    return step;
  });
