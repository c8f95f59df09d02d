/*
 * Turns a home of the generated world into the address records of the API, in three sizes: facts
 * for a card, a summary that adds the registrations, and a full record with valuation, local
 * conditions, statistics and building register. Each size spreads the smaller one and adds to it.
 * Values that the world doesn't hold are derived from a home's seed or index, from a
 * municipality's code, or from a Chance keyed by a text about the home. Fields that don't apply to
 * a home are mostly left out rather than set to null.
 */
import { AddressType, GisPointTypeEnum } from '@/api-client/enums';
import type {
  Address,
  Building,
  BuildingRegisterEntry,
  LocalConditions,
  RiskLevel,
} from '@/api-client/records/address';
import type { Municipality as MunicipalityRecord } from '@/api-client/records/municipality';
import { Chance } from '../world/chance';
import type { Home, Municipality, World } from '../world/world';
import { dateText, dayFrom } from './days';
import { propertyNumberOf, registrationsOf, renovatedIn, worthToday } from './home-history';
import { toSlug } from './slug';

/** What lists, cards and pins need of an address. */
export function addressSummary(home: Home, world: World): Address {
  return { ...addressFacts(home, world), registrations: registrationsOf(home, world) };
}

/** The address of a listing on a card, which leaves out earlier sales. */
export function addressFacts(home: Home, { today }: World): Address {
  const { addressID, road, energyLabel, latitude, longitude } = home;
  const { town } = road;
  // Towns of the character 'flats' don't get their place in the address, even when they have one.
  const hasPlaceInAddress = town.place !== undefined && town.character !== 'flats';
  // Holds undefined for a home without floor or door; the filter below drops such gaps so that the
  // slug gets no empty parts. The ID at its end keeps the slugs of like-named addresses apart.
  const line = [road.name, home.houseNumber, home.floor, home.door, road.zipCode, town.zip.name];
  return {
    addressID,
    slug: `${toSlug(line.filter(Boolean).join(' '))}-${addressID}`,
    _links: { self: { href: `/addresses/${addressID}` } },
    roadName: road.name,
    houseNumber: home.houseNumber,
    ...(home.floor !== undefined && { floor: home.floor, door: home.door }),
    zipCode: road.zipCode,
    cityName: town.zip.name,
    road: { name: road.name },
    city: { name: town.zip.name },
    zip: { zipCode: road.zipCode, name: town.zip.name },
    ...(hasPlaceInAddress && { placeName: town.place, place: { name: town.place ?? '' } }),
    municipality: municipalityRecord(town.municipality),
    coordinates: { lat: latitude, lon: longitude, type: GisPointTypeEnum.Epsg4326 },
    addressType: home.addressType,
    ...(home.livingArea > 0 && { livingArea: home.livingArea, weightedArea: home.weightedArea }),
    ...(energyLabel && { energyLabel: energyLabel.toLowerCase() }),
    buildings: buildingsOf(home, today),
  };
}

/** All that the register and the municipality know; the home's listing is added by who has it. */
export function addressRecord(home: Home, world: World): Address {
  const { today } = world;
  // Keyed by home and purpose, apart from the key that buildingsOf uses. localConditionsOf goes on
  // drawing from this same object.
  const chance = new Chance(`${home.addressID}/register`);
  const summary = addressSummary(home, world);
  const homesForSale = chance.between(20, 140);
  // Undefined for a home that can't have one. Then latestValuation is left out and
  // allowNewValuationInfo is false, so the two always agree.
  const valuation = valuationOf(home);
  // The summary comes first, so a field added below it under the same name would win. The discount
  // is multiplied by ten, rounded and divided again to keep one decimal: 4.37 becomes 4.4.
  return {
    ...summary,
    isPublic: true,
    daysOnMarket: { total: home.totalDaysOnMarket, realtors: null },
    ...(valuation && { latestValuation: valuation }),
    allowNewValuationInfo: valuation !== undefined,
    bfeNumbers: [bfeNumberOf(home)],
    propertyNumber: propertyNumberOf(home),
    localConditions: localConditionsOf(home, chance, today),
    statistics: {
      municipality: {
        averagePlacePrice: home.road.town.municipality.housePrice,
        averageWeightedArea: Math.round(chance.between(118, 152)),
        averageTimeOnMarket: Math.round(chance.between(65, 190)),
        averageSalesDiscount: Math.round(chance.between(2, 8) * 10) / 10,
      },
      area: { homesForSale: Math.round(homesForSale) },
    },
    distanceToNearbyLocations: {
      trainStation: Math.round(chance.between(300, 9000)),
      busStop: Math.round(chance.between(60, 900)),
    },
    detailedInformation: { BBR: summary.buildings?.map((building) => registerEntry(home, building)) },
  };
}

/**
 * Derives what the world doesn't store from code and population. The land tax runs from 3 to 15:
 * code 101 leaves 10 when divided by 13, which gives 13. With 50,000 people there are 12 schools,
 * and the smallest municipalities still get 2.
 */
export function municipalityRecord(municipality: Municipality): MunicipalityRecord {
  const { code, name, population, incomeTax } = municipality;
  const site = `https://${toSlug(name)}.example`;
  return {
    municipalityCode: code,
    name,
    population,
    incomeTax,
    landValueTax: 3 + (code % 13),
    numberOfSchools: Math.max(2, Math.round(population / 4200)),
    municipalityUrl: site,
    plandataUrl: `${site}/planer`,
  };
}

/**
 * Decides both which homes have a valuation and the date that the register entries show for it.
 */
const YEAR_OF_VALUATION = 2022;

/** Cooperative homes and plots have none, nor has a house that did not stand there yet. */
export function valuationOf(home: Home) {
  const { addressType, yearBuilt, seed } = home;
  // A yearBuilt of 0 means that nothing is built, which rules out plots. A home built in the year
  // of valuation itself is also left without one.
  const stoodThen = yearBuilt > 0 && yearBuilt < YEAR_OF_VALUATION;
  if (!stoodThen || addressType === AddressType.Cooperative) return undefined;
  // Between 70 and 99 percent of today's worth, fixed by the seed and rounded to whole thousands.
  // A seed of 45 leaves 15, so a home worth 3,000,000 is valued at 2,550,000.
  return Math.round((worthToday(home) * (0.7 + (seed % 30) / 100)) / 1000) * 1000;
}

export function bfeNumberOf({ index }: Home) {
  // Unique as long as the index is, since it only shifts it: index 12 gives 5000012.
  return 5_000_000 + index;
}

/**
 * The lists that buildingsOf picks from. An entry that is repeated takes up more places in its
 * list, as brick does with three of the five walls of a house.
 */
type Materials = { walls: readonly string[]; roofs: readonly string[]; heating: readonly string[] };

/**
 * Also the fallback for address types without an entry in MATERIALS, such as villas and terraced
 * houses.
 */
const HOUSE: Materials = {
  walls: ['Mursten', 'Mursten', 'Mursten', 'Letbetonsten', 'Træ'],
  roofs: ['Tegl', 'Tegl', 'Betontagsten', 'Fibercement', 'Tagpap med lille hældning'],
  heating: ['Fjernvarme/blokvarme', 'Fjernvarme/blokvarme', 'Varmepumpe', 'Centralvarme med én fyringsenhed'],
};
const FLAT: Materials = {
  walls: ['Mursten', 'Mursten', 'Betonelementer'],
  roofs: ['Tegl', 'Fibercement', 'Tagpap med lille hældning'],
  heating: ['Fjernvarme/blokvarme'],
};
const FARM: Materials = {
  walls: ['Mursten'],
  roofs: ['Tegl', 'Fibercement', 'Stråtag'],
  heating: ['Varmepumpe', 'Centralvarme med én fyringsenhed'],
};
const MATERIALS: Partial<Record<AddressType, Materials>> = {
  [AddressType.Condo]: FLAT,
  [AddressType.Cooperative]: FLAT,
  [AddressType.Farm]: FARM,
  [AddressType.HobbyFarm]: FARM,
  [AddressType.HolidayHouse]: {
    walls: ['Træ'],
    roofs: ['Fibercement', 'Tagpap med lille hældning', 'Stråtag'],
    heating: ['Elvarme', 'Varmepumpe'],
  },
  [AddressType.Houseboat]: { walls: ['Træ', 'Metal'], roofs: ['Metal'], heating: ['Varmepumpe'] },
};

/**
 * Types without an entry, among them condos and cooperatives, are described as 'Etagebolig'.
 */
const USES: Partial<Record<AddressType, string>> = {
  [AddressType.Villa]: 'Fritliggende enfamiliehus',
  [AddressType.TerracedHouse]: 'Række-, kæde- eller dobbelthus',
  [AddressType.HolidayHouse]: 'Sommerhus',
  [AddressType.Farm]: 'Stuehus til landbrugsejendom',
  [AddressType.HobbyFarm]: 'Stuehus til landbrugsejendom',
};

function buildingsOf(home: Home, today: Date): Building[] {
  // No living area means no building, so the register list in addressRecord is empty for such a
  // home too.
  if (home.livingArea === 0) return [];
  // The same for all flats of a house.
  const chance = new Chance(`${home.road.index}/${home.houseNumber}/building`);
  const { walls, roofs, heating } = MATERIALS[home.addressType] ?? HOUSE;
  const yearRenovated = renovatedIn(home, today);
  // The order of the picks is part of the outcome, as they share one chance: walls, roof, heating,
  // then for homes without a floor the stove. A flat skips that last draw and gets 'Ingen'.
  const main: Building = {
    buildingName: USES[home.addressType] ?? 'Etagebolig',
    buildingNumber: '1',
    housingArea: home.livingArea,
    businessArea: 0,
    otherArea: home.basementArea,
    totalArea: home.livingArea + home.basementArea,
    numberOfFloors: home.levels,
    numberOfKitchens: 1,
    numberOfRooms: home.rooms,
    numberOfToilets: toiletsOf(home),
    yearBuilt: home.yearBuilt,
    ...(yearRenovated && { yearRenovated }),
    externalWallMaterial: chance.pick(walls),
    roofingMaterial: chance.pick(roofs),
    heatingInstallation: chance.pick(heating),
    supplementaryHeating:
      home.floor === undefined && chance.happens(0.4) ? 'Ovne til fast brændsel' : 'Ingen',
  };
  // A flat returns before anything is drawn. Another home gets a second building unless the draw
  // with 0.4 succeeds.
  if (home.floor !== undefined || chance.happens(0.4)) return [main];
  const shed = chance.pick(['Carport', 'Garage', 'Udhus']);
  // The size counts as other area only, so the outbuilding adds nothing to the living area of the
  // home.
  const size = Math.round(chance.between(9, 42));
  return [
    main,
    { buildingName: shed, buildingNumber: '2', otherArea: size, totalArea: size, numberOfFloors: 1 },
  ];
}

/**
 * The limits themselves belong to the lower step: 115 m² has one toilet, 116 has two, 190 still
 * two and 191 three.
 */
export function toiletsOf({ livingArea }: Home) {
  return livingArea > 190 ? 3 : livingArea > 115 ? 2 : 1;
}

function registerEntry(home: Home, building: Building): BuildingRegisterEntry {
  // The valuation is that of the whole home, so the entry of an outbuilding repeats the same
  // amounts as the main one.
  const value = valuationOf(home);
  // Takes out the fields that the register entry doesn't have under these names. The total area
  // and the kitchens come back below under other names, and the rest is spread unchanged.
  const { buildingNumber, otherArea, totalArea, numberOfKitchens, numberOfRooms, ...same } = building;
  // The lot is put at 38 percent of the value, so 2,550,000 gives 969,000. A seed of 45 gives the
  // cadastre number 46a: 45 plus 1, then the letter at position 0. There are nine letters for the
  // nine remainders. Asbestos needs an even seed and a year from 1956 to 1985.
  return {
    ...same,
    ...(value && {
      valuationDate: `${YEAR_OF_VALUATION}-01-01`,
      propertyValue: value,
      lotValue: Math.round(value * 0.38),
    }),
    cadastreNumber: `${1 + (home.seed % 90)}${'abcdefghk'.charAt(home.seed % 9)}`,
    propertyType: building.buildingName,
    combinedArea: totalArea,
    numberOfBuildingsWithKitchen: numberOfKitchens,
    kitchenAccess: 'Eget køkken med afløb',
    toiletAccess: 'Vandskyllende toilet i boligen',
    bathAccess: 'Badeværelse i boligen',
    numberOfBaths: 1,
    asbestosContainingMaterial: home.yearBuilt > 1955 && home.yearBuilt < 1986 && home.seed % 2 === 0,
  };
}

/**
 * Ordered from lowest to highest, because radonClassOf gives a position in this list.
 */
const RISKS: readonly RiskLevel[] = ['veryLow', 'low', 'medium', 'high', 'veryHigh'];

/** 0 is the lowest. */
export function radonClassOf({ code }: Municipality) {
  // The same for all homes of a municipality: code 101 leaves 1, which is 'low'. Adding a level
  // would move municipalities to other classes.
  return code % RISKS.length;
}

function localConditionsOf({ road }: Home, chance: Chance, today: Date): LocalConditions {
  const { municipality } = road.town;
  const isEast = municipality.region === 'Hovedstaden' || municipality.region === 'Sjælland';
  // Radon, water and the average burglary risk follow from the municipality, so neighbours agree
  // on them, while the plan's date, the home's own burglary risk and the soil are drawn per home.
  // The municipal average runs from 2 to 6 in steps of a half: code 101 leaves 2 when divided by 9
  // and gives 3.
  return {
    localPlan: {
      date: dateText(dayFrom(today, -Math.round(chance.between(400, 9000)))),
      url: `https://${toSlug(municipality.name)}.example/planer/${road.code}`,
    },
    burglaryRisk: {
      value: chance.pick(RISKS),
      municipalityAverage: 2 + (municipality.code % 9) / 2,
      provinceAverage: 4.1,
      countryAverage: 3.9,
    },
    radonInMunicipality: RISKS[radonClassOf(municipality)],
    waterHardness: isEast ? 'hard' : municipality.code % 2 === 0 ? 'medium' : 'soft',
    soilPollution: chance.happens(0.15)
      ? [{ evidenceLevel: 'V1', distance: Math.round(chance.between(40, 900)) }]
      : [],
  };
}
