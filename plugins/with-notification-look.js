const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidColors, withDangerousMod } = require('expo/config-plugins');

/**
 * Creates the icon and the colour of Android's notifications. The messaging package only names them, and the build
 * fails where they are missing.
 */
module.exports = (config, { icon, color }) =>
  withDangerousMod(
    withAndroidColors(config, (step) => {
      const value = { name: 'notification_icon_color', value: color };
      step.modResults = AndroidConfig.Colors.assignColorValue(step.modResults, value);
      return step;
    }),
    [
      'android',
      (step) => {
        const folder = join(step.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
        mkdirSync(folder, { recursive: true });
        copyFileSync(join(step.modRequest.projectRoot, icon), join(folder, 'notification_icon.xml'));
        return step;
      },
    ],
  );
