/** How long the splash plays, in milliseconds. Whatever waits for the first screen counts from here. */
export const APP_BOOT_ANIMATION_DURATION = 1200;
