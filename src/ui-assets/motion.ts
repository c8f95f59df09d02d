export const MOTION = {
  /** Feedback to a touch. */
  quickMs: 120,
  /** Something opens, closes or moves to another place. */
  moveMs: 300,
  /** One round of a loading animation. */
  loopMs: 1200,
} as const;

/** How long the drawing plays that the app shows while it starts. Nobody should wait for it. */
export const APP_BOOT_ANIMATION_DURATION = 250;
