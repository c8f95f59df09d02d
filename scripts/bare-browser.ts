import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Readable, Writable } from 'node:stream';

type Params = Record<string, unknown>;
type Message = { id?: number; result?: unknown; error?: { message: string } };
export type Ask = <Answer>(method: string, params?: Params) => Promise<Answer>;

/**
 * A browser in which nothing listens to the pages, as people's own. Under Playwright the first error that a page makes,
 * even without throwing it, takes the browser a tenth of a second.
 */
export function openBareBrowser(executablePath: string) {
  const profile = mkdtempSync(join(tmpdir(), 'bare-browser-'));
  const browser = spawn(
    executablePath,
    [
      '--headless=new',
      '--no-sandbox',
      '--disable-gpu',
      '--remote-debugging-pipe',
      `--user-data-dir=${profile}`,
    ],
    { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
  );
  const [questions, answers] = browser.stdio.slice(3) as unknown as [Writable, Readable];
  const waiting = new Map<number, (message: Message) => void>();
  let lastId = 0;
  let text = '';
  answers.setEncoding('utf8').on('data', (part: string) => {
    const messages = (text + part).split('\0');
    text = messages.pop() ?? '';
    for (const message of messages.map((json): Message => JSON.parse(json))) {
      waiting.get(message.id ?? 0)?.(message);
      waiting.delete(message.id ?? 0);
    }
  });

  const send = <Answer>(method: string, params: Params, sessionId?: string) =>
    new Promise<Answer>((resolve, reject) => {
      const id = ++lastId;
      waiting.set(id, ({ result, error }) =>
        error ? reject(new Error(`${method}: ${error.message}`)) : resolve(result as Answer),
      );
      questions.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });

  return {
    /** With a profile of its own. The answer's function speaks the devtools protocol with the page. */
    openPage: async (size: { width: number; height: number }) => {
      const { browserContextId } = await send<{ browserContextId: string }>(
        'Target.createBrowserContext',
        {},
      );
      const blank = { url: 'about:blank', browserContextId, ...size };
      const { targetId } = await send<{ targetId: string }>('Target.createTarget', blank);
      const target = { targetId, flatten: true };
      const { sessionId } = await send<{ sessionId: string }>('Target.attachToTarget', target);
      const ask: Ask = (method, params = {}) => send(method, params, sessionId);
      const close = () => send('Target.disposeBrowserContext', { browserContextId });
      return { ask, close };
    },
    close: async () => {
      const isClosed = new Promise((resolve) => browser.once('exit', resolve));
      browser.kill();
      await isClosed;
      rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
