import { abortableRequest } from './abortable-request';
import { makeSetSerializable } from './make-set-serializable';

class HomesApi {
  readonly asked: string[] = [];
  signal?: AbortSignal;

  async findHomes({ town }: { town: string }, options?: { signal: AbortSignal }) {
    this.asked.push(town);
    this.signal = options?.signal;
    if (town === 'Atlantis') throw new Error('Request failed with status code 404');
    return { data: [`${town} 1`] };
  }
}

describe('a request that can be cancelled', () => {
  it('is sent on subscribing and gives its answer once', async () => {
    const api = new HomesApi();
    const answer$ = abortableRequest(api, api.findHomes, { town: 'Odense' });
    expect(api.asked).toEqual([]);

    const heard: unknown[] = [];
    await new Promise<void>((complete) =>
      answer$.subscribe({ next: (answer) => heard.push(answer), complete }),
    );
    expect(heard).toEqual([{ data: ['Odense 1'] }]);
  });

  it('is cancelled when its subscriber leaves, and then stays silent', async () => {
    const api = new HomesApi();
    const next = jest.fn();
    abortableRequest(api, api.findHomes, { town: 'Odense' }).subscribe(next).unsubscribe();
    await Promise.resolve();
    expect(api.signal?.aborted).toBe(true);
    expect(next).not.toHaveBeenCalled();
  });

  it('hands on a failure', async () => {
    const api = new HomesApi();
    const error = await new Promise((failed) =>
      abortableRequest(api, api.findHomes, { town: 'Atlantis' }).subscribe({ error: failed }),
    );
    expect(error).toEqual(new Error('Request failed with status code 404'));
  });
});

it('writes sets as lists at every depth without touching nested records that the app still uses', () => {
  const radius = { radius: 500, center: new Set([10.2, 56.1]) };
  const query = {
    roads: new Set(['Søndergade']),
    updatedAt: new Date(0),
    radius,
    polygon: { features: [{ geometry: { coordinates: new Set([9, 55]) } }] },
  };
  makeSetSerializable(query);
  expect(JSON.parse(JSON.stringify(query))).toEqual({
    roads: ['Søndergade'],
    updatedAt: '1970-01-01T00:00:00.000Z',
    radius: { radius: 500, center: [10.2, 56.1] },
    polygon: { features: [{ geometry: { coordinates: [9, 55] } }] },
  });
  expect(radius.center).toEqual(new Set([10.2, 56.1]));
});
