// Reads the native projects that the test command has just generated with the build number 42: into NATIVE_PROJECT as
// for a release, and into PLAIN_PROJECT without the files of Firebase.
import { deepEqual, doesNotMatch, match, ok } from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

const { NATIVE_PROJECT, PLAIN_PROJECT } = process.env;
const read = (file, project = NATIVE_PROJECT) => readFileSync(join(project, file), 'utf8');
const manifest = read('android/app/src/main/AndroidManifest.xml');
const gradle = read('android/app/build.gradle');
const infoPlist = read('ios/Kalvora/Info.plist');

for (const name of ['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE']) {
  test(`Android never asks for ${name}`, () => {
    const lines = manifest.match(new RegExp(`<uses-permission[^>]*${name}[^>]*>`, 'g')) ?? [];
    ok(lines.length > 0 && lines.every((line) => line.includes('tools:node="remove"')), lines.join('\n'));
  });
}

test('Android leaves the app out of its backup', () => match(manifest, /android:allowBackup="false"/));

test('Android’s notifications have an icon and a colour', () => {
  match(manifest, /default_notification_icon"\s+android:resource="@drawable\/notification_icon"/);
  match(manifest, /default_notification_color"\s+android:resource="@color\/notification_icon_color"/);
  ok(existsSync(join(NATIVE_PROJECT, 'android/app/src/main/res/drawable/notification_icon.xml')));
  match(read('android/app/src/main/res/values/colors.xml'), /name="notification_icon_color">#e40920</);
});

test('Both systems keep to the light look, the only one that there is', () => {
  match(
    read('android/app/src/main/java/dk/kalvora/app/MainApplication.kt'),
    /super\.onCreate\(\)\s+\S+setDefaultNightMode\(\S+MODE_NIGHT_NO\)/,
  );
  match(infoPlist, /<key>UIUserInterfaceStyle<\/key>\s*<string>Light</);
});

test('Releases can be numbered, and signed with a key of their own', () => {
  match(gradle, /versionCode 42\b/);
  // The last one counts.
  match(gradle.match(/signingConfig signingConfigs\.\w+/g).at(-1), /release$/);
  match(infoPlist, /<key>CFBundleVersion<\/key>\s*<string>42</);
});

test('iOS is told why, for all that the packages could ask for', () => {
  for (const facility of ['LocationWhenInUse', 'PhotoLibrary', 'UserTracking']) {
    match(infoPlist, new RegExp(`<key>NS${facility}UsageDescription</key>\\s*<string>Kalvora `));
  }
  // What the packages say themselves is English.
  doesNotMatch(infoPlist, /<string>Allow /);
});

test('Firebase starts with the app in builds that have its files, and in no others', () => {
  const facts = (project) => ({
    startsOnIos: read('ios/Kalvora/AppDelegate.swift', project).match(
      /import FirebaseCore|FirebaseApp\.configure\(\)(?=\s+return super\.application\()/g,
    ),
    hasIosFile: read('ios/Kalvora.xcodeproj/project.pbxproj', project).includes('GoogleService-Info.plist'),
    startsOnAndroid: read('android/app/build.gradle', project).includes('com.google.gms.google-services'),
  });
  deepEqual(facts(NATIVE_PROJECT), {
    startsOnIos: ['import FirebaseCore', 'FirebaseApp.configure()'],
    hasIosFile: true,
    startsOnAndroid: true,
  });
  deepEqual(facts(PLAIN_PROJECT), { startsOnIos: null, hasIosFile: false, startsOnAndroid: false });
});

test('iOS takes Firebase’s code as pods, also where it does not start', () => {
  for (const project of [NATIVE_PROJECT, PLAIN_PROJECT]) {
    match(read('ios/Podfile', project), /^\$RNFirebaseDisableSPM = true\n(.*\n)*target 'Kalvora'/m);
    match(read('ios/Podfile.properties.json', project), /"ios.useFrameworks": "static"/);
  }
});

test('iOS finds the scene that shows the app, without which it ends at launch', () => {
  const [, name] = infoPlist.match(
    /<key>UIApplicationSceneManifest<.*<key>UISceneDelegateClassName<\/key>\s*<string>\$\(PRODUCT_MODULE_NAME\)\.(\w+)</s,
  );
  match(read(`ios/Kalvora/${name}.swift`), new RegExp(`^class ${name}: ExpoAppSceneDelegate`, 'm'));
});

test('Only Android has the recorder of sessions', () => {
  const recorderFor = (platform) => {
    const script = "require('expo/bin/autolinking')";
    const args = ['--eval', script, 'expo-modules-autolinking', 'react-native-config', '--json'];
    const { stdout } = spawnSync(process.execPath, [...args, '--platform', platform], { cwd: PLAIN_PROJECT });
    return JSON.parse(stdout).dependencies['@microsoft/react-native-clarity']?.platforms[platform];
  };
  ok(recorderFor('android'));
  ok(!recorderFor('ios'));
});

test('Android releases keep all code', () => {
  match(read('android/gradle.properties'), /^android\.enableMinifyInReleaseBuilds=false$/m);
});

test('iPhones stay upright, and iPads turn', () => {
  const orientations = (key) =>
    infoPlist
      .split(`<key>${key}</key>`)[1]
      .split('</array>')[0]
      .match(/<string>/g).length;
  ok(orientations('UISupportedInterfaceOrientations') === 1);
  ok(orientations('UISupportedInterfaceOrientations~ipad') === 4);
});
