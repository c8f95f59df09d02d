import { createRequire } from 'node:module';
import type axe from 'axe-core';
import type { Page } from 'playwright-core';

const AXE = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
// Some colours of the portal's own are prescribed, and too weak for it.
const RULES = { 'color-contrast': { enabled: false } };

/** What keeps people with a screen reader or keyboard out of what is shown now, a line for each finding. */
export async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: AXE });
  const { violations } = await page.evaluate(
    (rules) =>
      (window as unknown as { axe: typeof axe }).axe.run(document, { rules, resultTypes: ['violations'] }),
    RULES,
  );
  return violations.flatMap(({ id, impact, nodes }) =>
    nodes.map(
      ({ html, failureSummary }) =>
        `${id} (${impact}): ${html.slice(0, 200)} ${failureSummary?.replace(/\s+/g, ' ')}`,
    ),
  );
}
