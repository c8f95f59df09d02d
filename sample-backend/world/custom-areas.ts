/*
 * Tells which popularly named areas a town belongs to. The table describes an area by whole
 * municipalities, by single towns, or by both, and a town belongs if either its municipality or
 * its own name is listed. Names are compared exactly, so a spelling that differs from the town
 * data matches nothing and raises no error.
 */
import type { Town } from './world';

/** Whole municipalities, and towns of others. */
type Parts = { municipalities?: readonly string[]; towns?: readonly string[] };

/** Areas that people know by a name but that no border follows. */
const AREAS: Record<string, Parts> = {
  Storkøbenhavn: {
    municipalities:
      'København, Frederiksberg, Tårnby, Dragør, Albertslund, Ballerup, Brøndby, Gentofte, Gladsaxe, Glostrup, Herlev, Hvidovre, Høje-Taastrup, Ishøj, Lyngby-Taarbæk, Rødovre, Vallensbæk'.split(
        ', ',
      ),
  },
  Whiskybæltet: { municipalities: ['Gentofte', 'Lyngby-Taarbæk', 'Rudersdal', 'Hørsholm'] },
  Hornsherred: { towns: ['Jægerspris', 'Skibby', 'Kirke Hyllinge'] },
  Midtsjælland: { municipalities: ['Ringsted', 'Sorø'] },
  Møn: { towns: ['Stege'] },
  'Lolland-Falster': { municipalities: ['Lolland', 'Guldborgsund'] },
  Falster: { towns: ['Nykøbing F', 'Stubbekøbing', 'Nørre Alslev', 'Væggerløse'] },
  Sydfyn: { municipalities: ['Svendborg', 'Faaborg-Midtfyn'] },
  'Det Sydfynske Øhav': { municipalities: ['Svendborg', 'Faaborg-Midtfyn', 'Langeland', 'Ærø'] },
  Als: { towns: ['Sønderborg', 'Augustenborg', 'Nordborg', 'Guderup', 'Sydals'] },
  Sønderjylland: { municipalities: ['Haderslev', 'Aabenraa', 'Sønderborg', 'Tønder'] },
  Trekantområdet: {
    municipalities: ['Vejle', 'Kolding', 'Fredericia', 'Middelfart', 'Billund', 'Haderslev', 'Vejen'],
  },
  Vestkysten: {
    municipalities: ['Fanø', 'Varde', 'Ringkøbing-Skjern', 'Holstebro', 'Lemvig', 'Thisted', 'Jammerbugt'],
  },
  Midtjylland: { municipalities: ['Herning', 'Ikast-Brande', 'Silkeborg', 'Viborg'] },
  Djursland: { municipalities: ['Norddjurs', 'Syddjurs'] },
  Himmerland: {
    municipalities: ['Vesthimmerlands', 'Rebild', 'Mariagerfjord'],
    towns: ['Nibe', 'Svenstrup J', 'Gistrup', 'Klarup', 'Storvorde'],
  },
  Thy: { municipalities: ['Thisted'] },
  Vendsyssel: {
    municipalities: ['Brønderslev', 'Frederikshavn', 'Hjørring', 'Jammerbugt'],
    towns: ['Nørresundby', 'Vadum', 'Vestbjerg', 'Vodskov', 'Gandrup', 'Hals'],
  },
};

/**
 * In the order of the table, which is also the order in which the areas of a town are returned.
 */
export const CUSTOM_AREAS: readonly string[] = Object.keys(AREAS);

/**
 * Areas may overlap, so a town can have several: one in Thisted gets both Vestkysten and Thy, and
 * one in Jammerbugt gets Vestkysten and Vendsyssel. An area that matches by municipality and by
 * town is still listed once, and a town in none gets an empty list.
 */
export function customAreasOf({ name, municipality }: Town) {
  return CUSTOM_AREAS.filter(
    (area) => AREAS[area]?.municipalities?.includes(municipality.name) || AREAS[area]?.towns?.includes(name),
  );
}
