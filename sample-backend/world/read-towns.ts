/*
 * Turns the province tables into linked municipality and town objects. A table is cut into rows, a
 * row into fields and its last field into districts; one pattern splits a district, and the town's
 * name, city, radius and character follow from the pieces. A position in the water is moved
 * ashore. Text that the pattern rejects, or a position with no land in reach, throws and stops the
 * whole reading.
 */
import { METRES_PER_DEGREE, metresPerDegreeEast } from './degrees';
import { isOnLand } from './land';
import { PROVINCES } from './municipalities';
import type { Municipality, Town } from './world';

/** Municipalities and towns in the order of the tables. */
export function readTowns() {
  const municipalities: Municipality[] = [];
  const towns: Town[] = [];

  for (const [province, { region, municipalities: table }] of Object.entries(PROVINCES)) {
    for (const row of table.trim().split('\n')) {
      const [code, name = '', thousands, housePrice, incomeTax, districts = ''] = row.split('|');
      const municipality: Municipality = {
        code: Number(code),
        name,
        province,
        region,
        population: Number(thousands) * 1000,
        incomeTax: Number(incomeTax),
        housePrice: Number(housePrice) * 1000,
      };
      // Its towns refer to this very object, and openOffices finds them by identity, so it must
      // not be copied.
      municipalities.push(municipality);
      for (const district of districts.split(';')) {
        towns.push(readTown(district.trim(), municipality, towns.length));
      }
    }
  }
  return { municipalities, towns };
}

const DISTRICT = /^(\d{4})(?:-(\d{4}))? ([^/@]+)(?:\/([^@]+))?@([\d.]+),([\d.]+)\*([\d.]+)([!~]?)$/;

function readTown(district: string, municipality: Municipality, index: number): Town {
  const [, code, lastCode, zipName, place, latitude, longitude, thousands, mark] =
    DISTRICT.exec(district) ?? [];
  if (!zipName) throw new Error(`No postal district: ${district}`);

  const population = Number(thousands) * 1000;
  const character = mark === '!' ? 'flats' : mark === '~' ? 'holiday' : 'houses';
  // With 25,000 inhabitants a town of flats reaches 0.25 + 0.14 * 5 = 0.95 km, any other 1.25 km.
  const radiusKm = 0.25 + (character === 'flats' ? 0.14 : 0.2) * Math.sqrt(population / 1000);
  return {
    index,
    name: place ?? zipName,
    city: cityOf(zipName),
    zip: { code: Number(code), ...(lastCode && { lastCode: Number(lastCode) }), name: zipName },
    ...(place && { place }),
    municipality,
    ...nearestLand(Number(latitude), Number(longitude)),
    population,
    radiusKm,
    character,
  };
}

/** "Aarhus C" and "Aarhus N" are both Aarhus; "Nykøbing M" is not the same town as "Nykøbing F". */
function cityOf(zipName: string) {
  return zipName.replace(/^(?!Nykøbing)(.+) (?:K|V|N|Ø|S|C|M|NV|NØ|SV|SØ|Øst)$/, '$1');
}

/** The coast of the atlas is rough, so that some harbour towns stand in the water. */
function nearestLand(latitude: number, longitude: number) {
  const metresEast = metresPerDegreeEast(latitude);
  // Rings 250 m apart are tried from the centre outwards, so the first hit is about the nearest.
  // The ring of 0 m leaves a town that is already on land where it is.
  for (let metres = 0; metres < 8000; metres += 250) {
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8) {
      const north = latitude + (metres * Math.sin(angle)) / METRES_PER_DEGREE;
      const east = longitude + (metres * Math.cos(angle)) / metresEast;
      if (isOnLand([east, north])) return { latitude: north, longitude: east };
    }
  }
  throw new Error(`No land near ${latitude}, ${longitude}`);
}
