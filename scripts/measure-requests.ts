const COLUMNS = ['median', 'best', '99 %', 'first', 'goal'];

export function printHeading() {
  console.log(`${COLUMNS.map((column) => column.padStart(8)).join('')}   in ms`);
}

/** Asks one after the other. On a busy machine the best time says more than the median, which the goal is for. */
export async function measureRequests(
  origin: string,
  name: string,
  goalMs: number,
  paths: readonly string[],
) {
  const times: number[] = [];
  for (const path of paths) {
    const begin = performance.now();
    const answer = await fetch(origin + path);
    await answer.arrayBuffer();
    if (!answer.ok) throw new Error(`${answer.status} for ${path}`);
    times.push(performance.now() - begin);
  }
  const [first = 0] = times;
  const sorted = times.toSorted((one, other) => one - other);
  const at = (share: number) => sorted[Math.floor((sorted.length - 1) * share)] ?? 0;
  const figures = [at(0.5), at(0), at(0.99), first].map((ms) => ms.toFixed(1));
  console.log(`${[...figures, String(goalMs)].map((text) => text.padStart(8)).join('')}   ${name}`);
}
