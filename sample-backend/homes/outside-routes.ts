/*
 * Answers requests for a home's public valuation, a radon class, broadband coverage and travel
 * times out of the sample world, without asking any other service. The GET routes look up a home
 * or a town in `world` and derive the answer from its fields, so the same home gets the same
 * figures each time. The POST route needs nothing but its body, which Fastify checks against the
 * schema before `travelTimes` runs.
 */
import type { FastifyInstance } from 'fastify';
import type { BroadbandCoverage } from '@/data-access/web-site/internet/internet-connections';
import type { TravelTimeResult, TravelTimesRequest, TravelType } from '@/platform/travel-times/travel-times';
import { bfeNumberOf, radonClassOf, valuationOf } from '../records/address-record';
import { distanceFrom } from '../search/map-areas';
import type { Home, World } from '../world/world';

/** Services that don't belong to the portal: public valuation, radon, broadband and travel times. */
export function registerOutsideRoutes(server: FastifyInstance, world: World) {
  server.get('/api/vurdering', async (request) => {
    const { bfenummer = '' } = request.query as { bfenummer?: string };
    // The filter arrives in the form `eq.123`, so the prefix is cut off before the numbers are
    // compared.
    const bfeNumber = Number(bfenummer.replace('eq.', ''));
    const home = world.homes.find((candidate) => bfeNumberOf(candidate) === bfeNumber);
    const valuation = home && valuationOf(home);
    // The answer is a list in both cases: a number that no home has gives an empty one, not a 404.
    return valuation ? [valuationAnswer(valuation)] : [];
  });

  server.get('/postgrest/rpc/radonklassebylonlat', async (request, reply) => {
    const { lon, lat } = request.query as Record<string, string | undefined>;
    const distance = distanceFrom([Number(lon), Number(lat)]);
    // `toSorted` leaves the shared list of towns in its order. The nearest town comes first, and
    // its municipality decides the class.
    const [town] = world.towns.toSorted(
      (one, other) => distance(one.longitude, one.latitude) - distance(other.longitude, other.latitude),
    );
    return reply.type('text/plain').send(town && String(radonClassOf(town.municipality)));
  });

  server.get('/api/tjekditnet', async (request) => {
    const { entryAddressID = '' } = request.query as { entryAddressID?: string };
    const home = world.homeByAddressID(entryAddressID);
    return home ? broadbandOf(home) : { daekninger: [] };
  });

  server.post<{ Body: TravelTimesRequest }>(
    '/travel-times',
    { schema: { body: TRAVEL_TIMES_REQUEST } },
    async ({ body }) => travelTimes(body),
  );
}

/** Field names are those of the valuation service. */
function valuationAnswer(value: number) {
  // Rounds to whole thousands: 2,345,000 at 0.82 is 1,922,900 and becomes 1,923,000. The taxes
  // below are rounded to whole units instead, as they would mostly vanish in thousands.
  const share = (part: number) => Math.round((value * part) / 1000) * 1000;
  return {
    ejd_vaerdi_gaeldende: share(0.82),
    grund_vaerdi_gaeldende: share(0.3),
    ejd_skat_gaeldende: Math.round(value * 0.0038),
    grundskyld_gaeldende: Math.round(value * 0.0021),
    ejd_vaerdi_foreloebig_2022: value,
    grund_vaerdi_foreloebig_2022: share(0.42),
    ejd_vaerdi_foreloebig_2024: share(1.04),
    grund_vaerdi_foreloebig_2024: share(0.44),
    ejd_skat_foreloebig_2022: Math.round(value * 0.0041),
    grundskyld_foreloebig_2022: Math.round(value * 0.0023),
    ejendomsvaerdi_2020: share(0.88),
    grundvaerdi_2020: share(0.36),
  };
}

/** Field names are those of the broadband register. Fibre has not come to every road. */
function broadbandOf({ road }: Home): BroadbandCoverage {
  const connection = (teknologi: string, download: number, upload: number) => ({
    teknologi,
    download_udt_privat_mbits: download,
    upload_udt_privat_mbits: upload,
  });
  // A road with code 14 gets no fibre, since 7 divides it; its xDSL has 20 + 5 * 10 = 70 down and
  // 5 + 4 * 3 = 17 up.
  const daekning = [
    ...(road.code % 7 !== 0 ? [connection('Fiber', 1000, 1000)] : []),
    ...(road.town.character !== 'holiday' ? [connection('Kabel-tv', 1000, 100)] : []),
    connection('xDSL', 20 + (road.code % 9) * 10, 5 + (road.code % 5) * 3),
    connection('Fast trådløst', 100, 25),
  ];
  return { daekninger: [{ daekning }] };
}

/** Roads are longer than the flight of a crow. */
const DETOUR = 1.28;

/** Minutes before one moves at all, and kilometres per hour for short and for long ways. */
const TRAVEL: Record<TravelType, { waitMinutes: number; slow: number; fast: number }> = {
  car: { waitMinutes: 2, slow: 32, fast: 88 },
  bike: { waitMinutes: 1, slow: 16, fast: 18 },
  walk: { waitMinutes: 0, slow: 5, fast: 5 },
  transit: { waitMinutes: 9, slow: 20, fast: 68 },
};
/** Half of the way to the fast speed. */
const HALF_FAST_KM = 22;

const POINT = {
  type: 'object',
  required: ['lat', 'lng'],
  properties: { lat: { type: 'number' }, lng: { type: 'number' } },
};
/**
 * The travel types are read from `TRAVEL` while the module loads, so that table has to stand
 * above. The check against them is what makes the lookup in `travelTimes` certain to find an
 * entry.
 */
const TRAVEL_TIMES_REQUEST = {
  type: 'object',
  required: ['source', 'targets', 'travelType', 'maxTravelTimeSeconds'],
  properties: {
    source: POINT,
    targets: { type: 'array', items: POINT },
    travelType: { enum: Object.keys(TRAVEL) },
    maxTravelTimeSeconds: { type: 'number' },
  },
};

function travelTimes(request: TravelTimesRequest): TravelTimeResult[] {
  const { source, targets, travelType, maxTravelTimeSeconds } = request;
  const distance = distanceFrom([source.lng, source.lat]);
  const { waitMinutes, slow, fast } = TRAVEL[travelType];
  const reached = targets.map(({ id, lat, lng }) => {
    // `distance` gives squared metres, which is enough for sorting towns but needs the root here.
    const km = (Math.sqrt(distance(lng, lat)) / 1000) * DETOUR;
    // The speed climbs from slow towards fast as the way gets longer. A car going 22 km makes 32 +
    // 56 * 22 / 44 = 60 km/h, so it takes 120 + 1320 = 1440 seconds with the wait.
    const kmPerHour = slow + ((fast - slow) * km) / (km + HALF_FAST_KM);
    const travelTime = Math.round(waitMinutes * 60 + (km / kmPerHour) * 3600);
    return { id, travelTime, length: Math.round(km * 1000) };
  });
  // One source gives one entry. Targets beyond the limit are left out rather than marked, and one
  // exactly at the limit stays.
  return [{ targets: reached.filter(({ travelTime }) => travelTime <= maxTravelTimeSeconds) }];
}
