import { errors, type Locator } from 'playwright-core';

/** What people take to see that something has gone. */
const PATIENCE_MS = 2000;

/** For what may go away by itself before it is pressed, as a note about a failure does when the app tries again. */
export async function pressIfThere(control: Locator) {
  try {
    await control.click({ timeout: PATIENCE_MS });
  } catch (error) {
    if (!(error instanceof errors.TimeoutError)) throw error;
  }
}
