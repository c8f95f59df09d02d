// Reads the native projects that the test command has just generated into NATIVE_PROJECT, with the build number 42.
import { match, ok } from 'node:assert/strict';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

const read = (file) => readFileSync(join(process.env.NATIVE_PROJECT, file), 'utf8');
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
  ok(existsSync(join(process.env.NATIVE_PROJECT, 'android/app/src/main/res/drawable/notification_icon.xml')));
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
  for (const facility of ['LocationWhenInUse', 'Motion', 'PhotoLibrary', 'UserTracking']) {
    match(infoPlist, new RegExp(`<key>NS${facility}UsageDescription</key>\\s*<string>Kalvora `));
  }
});

test('iOS links Firebase as pods, and starts it with the app', () => {
  match(read('ios/Podfile'), /^\$RNFirebaseDisableSPM = true$/m);
  match(read('ios/Kalvora/AppDelegate.swift'), /^ +FirebaseApp\.configure\(\)$/m);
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
