/*
 * Names the roads of a town from written lists and, when these give nothing, from word parts. The
 * function that createRoadNaming returns gives one name per call: first a street known in that
 * very town, then a usual main or holiday name, then a made-up one, urban where there are mostly
 * flats and green elsewhere. The names given out and the draws from chance carry over from call to
 * call, so the order in which roads are named decides which road gets which name.
 */
import type { Chance } from './chance';
import type { Road, Town } from './world';

/**
 * Streets that people know by name, by municipality and town. A district with a range of zip codes has one for nearly every street,
 * which stands behind its name.
 */
const KNOWN_STREETS: Record<string, Record<string, string>> = {
  København: {
    'Indre By':
      'Gothersgade 1123, Bredgade 1260, Store Kongensgade 1264, Borgergade 1300, Adelgade 1304, Kronprinsessegade 1306, Nørre Voldgade 1358, Sankt Peders Stræde 1453, Larsbjørnsstræde 1454, Studiestræde 1455, Fiolstræde 1171, Krystalgade 1172, Pilestræde 1112, Læderstræde 1201, Kompagnistræde 1208, Nyhavn 1051, Toldbodgade 1253, Amaliegade 1256, Løngangstræde 1468, Rosenborggade 1130, Åbenrå 1124, Landemærket 1119, Vognmagergade 1120, Dronningens Tværgade 1302, Fredericiagade 1310',
    Christianshavn:
      'Torvegade 1400, Strandgade 1401, Dronningensgade 1420, Prinsessegade 1422, Wildersgade 1408, Sankt Annæ Gade 1416, Bådsmandsstræde 1407, Burmeistersgade 1429, Amagergade 1423, Sofiegade 1418, Christianshavns Voldgade 1424, Andreas Bjørns Gade 1428',
    Vesterbro:
      'Vesterbrogade 1620, Istedgade 1650, Enghavevej 1674, Sønder Boulevard 1720, Halmtorvet 1700, Viktoriagade 1655, Absalonsgade 1658, Oehlenschlægersgade 1663, Saxogade 1662, Valdemarsgade 1665, Matthæusgade 1666, Dannebrogsgade 1660, Westend 1661, Flensborggade 1669, Haderslevgade 1671, Ingerslevsgade 1705, Dybbølsgade 1721, Sommerstedgade 1718, Arkonagade 1726, Estlandsgade 1724, Vesterfælledvej 1750, Kingosgade 1623, Tøndergade 1752',
    Østerbro:
      'Østerbrogade, Nordre Frihavnsgade, Classensgade, Randersgade, Århusgade, Strandboulevarden, Løgstørgade, Willemoesgade, Ribegade, Viborggade, Nygårdsvej, Vordingborggade, Marstalsgade, Korsørgade, Skt. Jakobs Gade, Jagtvej, Lyngbyvej, Ryesgade, Blegdamsvej, Fridtjof Nansens Plads, Bopa Plads, Gammel Kalkbrænderi Vej, Ourøgade, Landskronagade, Hobrogade, Silkeborggade, Krausesvej',
    Nørrebro:
      'Nørrebrogade, Blågårdsgade, Elmegade, Ravnsborggade, Stefansgade, Rantzausgade, Griffenfeldsgade, Jægersborggade, Sjællandsgade, Fælledvej, Guldbergsgade, Mimersgade, Heimdalsgade, Ægirsgade, Thorsgade, Mjølnerparken, Nordbanegade, Julius Bloms Gade, Husumgade, Kronborggade, Hørsholmsgade, Korsgade, Baggesensgade, Wesselsgade, Refsnæsgade',
    Amager:
      'Amagerbrogade, Holmbladsgade, Prags Boulevard, Islands Brygge, Njalsgade, Egilsgade, Leifsgade, Gunløgsgade, Isafjordsgade, Artillerivej, Ørestads Boulevard, Øresundsvej, Lergravsvej, Backersvej, Italiensvej, Englandsvej, Peder Lykkes Vej, Tingvej, Kastrupvej, Strandlodsvej, Ved Amagerbanen, Lyneborggade, Frankrigsgade, Wittenberggade, Brydes Allé, Sundholmsvej, Tycho Brahes Allé, Amager Strandvej, Robert Jacobsens Vej, Else Alfelts Vej',
    Nordvest:
      'Frederikssundsvej, Tomsgårdsvej, Frederiksborgvej, Rentemestervej, Bispebjerg Bakke, Smedetoften, Nattergalevej, Glentevej, Ørnevej, Falkevej, Rebslagervej, Hulgårdsvej, Møntmestervej, Dortheavej, Tuborgvej, Birkedommervej, Bygmestervej, Provstevej, Oldermandsvej',
    Sydhavnen:
      'Borgbjergsvej, Mozartsvej, Sjælør Boulevard, Scandiagade, Hammelstrupvej, Wagnersvej, Glucksvej, P. Knudsens Gade, Stubmøllevej',
    Valby:
      'Valby Langgade, Toftegårds Allé, Gammel Køge Landevej, Vigerslev Allé, Carl Jacobsens Vej, Søndre Fasanvej, Annexstræde, Kirsebærhaven, Gåsebæksvej, Valgårdsvej, Skolegade, Mølle Allé, Nordens Plads, Folehaven, Kjeldsgårdsvej',
    'Frederiksberg C':
      'Gammel Kongevej 1850, H.C. Ørsteds Vej 1879, Vodroffsvej 1900, Forchhammersvej 1920, Kastanievej 1876, Danasvej 1910, Bülowsvej 1870, Thorvaldsensvej 1871, Steenwinkelsvej 1966, Sankt Knuds Vej 1903, Lykkesholms Allé 1902, Niels Ebbesens Vej 1911, Kochsvej 1812, Harsdorffsvej 1874, Hortensiavej 1857, Falkonervænget 1952, Rolighedsvej 1958',
    Frederiksberg:
      'Smallegade, Falkoner Allé, Godthåbsvej, Peter Bangs Vej, Nordre Fasanvej, Allégade, Howitzvej, Nyelandsvej, Finsensvej, Kong Georgs Vej, Lollandsvej, Langelandsvej, Dronning Olgas Vej, Folkvarsvej, Dalgas Boulevard, Roskildevej, Aksel Møllers Have, Borgmester Fischers Vej, C.F. Richs Vej, Marielystvej',
  },
  Aarhus: {
    'Aarhus C':
      'Frederiks Allé, Jægergårdsgade, Mejlgade, Skolegade, Vestergade, Ingerslevs Boulevard, Skovvej, Nørregade, Guldsmedgade, Studsgade, Vesterbro Torv, Silkeborgvej, Hjortensgade, Ny Munkegade, Skt. Pauls Gade, Mindebrogade, M.P. Bruuns Gade, Søndergade, Vester Allé, Langelandsgade, Bernhardt Jensens Boulevard, Absalonsgade, Marselis Boulevard',
    'Aarhus N': 'Trøjborgvej, Tordenskjoldsgade, Otte Ruds Gade, Paludan-Müllers Vej, Finlandsgade',
  },
  Odense: {
    'Odense C':
      'Vestergade, Overgade, Nedergade, Skibhusvej, Kongensgade, Hunderupvej, Kronprinsensgade, Vesterbro, Thriges Plads, Nørregade, Claus Bergs Gade, Pjentedamsgade, Albani Torv, Sdr. Boulevard, Absalonsgade, Godthåbsgade, Dronningensgade, Rugårdsvej, Christiansgade, Havnegade',
  },
  Aalborg: {
    Aalborg:
      'Vesterbro, Boulevarden, Danmarksgade, Kastetvej, Hasserisgade, Reberbansgade, Kong Christians Allé, Vesterå, Algade, Nyhavnsgade, Østerbro, Sjællandsgade, Bornholmsgade, Samsøgade, Korsgade, Steen Blichers Gade, Dannebrogsgade, Valdemarsgade, Annebergvej, Absalonsgade, Prinsensgade',
  },
  Esbjerg: {
    Esbjerg:
      'Kongensgade, Skolegade, Torvegade, Norgesgade, Stormgade, Strandbygade, Nørregade, Kirkegade, Exnersgade, Frodesgade, Englandsgade, Jyllandsgade, Storegade, Grønlandsgade, Haraldsgade',
  },
  Randers: {
    'Randers C':
      'Storegade, Vestergade, Østervold, Nørregade, Søren Møllers Gade, Adelgade, Brødregade, Parkboulevarden, Jernbanegade, Kirkegade, Vester Altanvej',
  },
};

/** Where people live on the water. */
const QUAYS: Record<string, string> = {
  Christianshavn: 'Overgaden Neden Vandet 1414, Overgaden Oven Vandet 1415, Trangravsvej 1436',
  Sydhavnen: 'Sluseholmen, Bådehavnsgade, Teglholms Allé, Teglholmsgade',
};

/**
 * The key is the town's own name, which for a part of a postal district is its place:
 * "Christianshavn", not "København K". Elsewhere a quay would get a made-up street name.
 */
export function hasQuays(town: Town) {
  return town.name in QUAYS;
}

/**
 * Tried for main roads before a name is made up. The length of the list is also the number of
 * tries.
 */
const MAIN_STREETS =
  'Storegade, Algade, Nørregade, Søndergade, Østergade, Vestergade, Adelgade, Jernbanegade, Kirkegade, Skolegade, Havnegade, Torvegade, Møllegade, Stationsvej, Kongensgade, Nygade, Slotsgade, Bredgade, Kirkevej, Skolevej, Bygaden, Hovedgaden, Ringvejen, Parkvej, Møllevej, Rådhusvej, Ny Østergade, Lindeallé, Præstegårdsvej, Stadionvej'.split(
    ', ',
  );

const HOLIDAY_ROADS =
  'Klitvej, Lyngvej, Strandvejen, Marehalmvej, Hybenvej, Revlingevej, Brombærvej, Fyrrevej, Tornvej, Sandvej, Porsevej, Mågevej, Ternevej, Strandlodsvej, Klitrosevej, Havtornvej, Enebærvej, Blåbærvej, Slåenvej, Tyttebærvej, Bakkelyngen, Gyvelvej, Ryleskellet, Strandgårdsvej, Vesterhavsvej, Sommervej, Ferievej, Krageskovvej, Bjergfyrvej, Digevej, Strandsvinget, Klitbakken, Rylevej, Spovevej, Regnspovevej, Tangvej, Muslingevej, Ravstien, Søstjernevej, Fyrvej'.split(
    ', ',
  );

/**
 * Joined straight to an ending, so a part brings its own linking letter: "Solsorte" and "vænget"
 * give "Solsortevænget".
 */
const FIRST_PARTS =
  'Birke, Ege, Bøge, Pile, Kastanie, Linde, Ahorn, Aske, Elme, Hassel, Rønne, Syren, Rosen, Tulipan, Valmue, Lærke, Solsorte, Drossel, Mejse, Svale, Nattergale, Fasan, Vibe, Stære, Bogfinke, Jasmin, Viol, Anemone, Kløver, Kornblomst, Guldregn, Magnolie, Æble, Kirsebær, Blomme, Pære, Hyld, Tjørne, Lærketræ, Granskov, Skov, Eng, Mose, Bakke, Kilde, Sø, Å, Sten, Høj, Agerhøne, Hare, Rådyr, Hinde, Egern, Mølle, Smede, Præste, Degne, Kær, Toft, Lund, Byg, Hvede, Rug, Havre'.split(
    ', ',
  );
/**
 * 'vej' stands twice, so that an even draw takes it twice as often as another ending. Lower case
 * is needed both for joining and for the comparison in nameGreenRoad.
 */
const LAST_PARTS = ['vej', 'vej', 'vænget', 'parken', 'haven', 'lunden', 'toften', 'bakken', 'svinget'];
/** Streets of large towns are called after towns and islands, kings, gods, seamen and poets. */
const CITY_PARTS =
  'Absalons, Valdemars, Knuds, Eriks, Haralds, Dannebrogs, Sønderborg, Haderslev, Ribe, Odense, Svendborg, Nyborg, Horsens, Skive, Struer, Lemvig, Thisted, Hjørring, Grenå, Ebeltoft, Samsø, Læsø, Fanø, Bornholms, Falsters, Lollands, Møns, Norges, Finlands, Islands, Frankrigs, Spaniens, Italiens, Ålborg, Kolding, Vejle, Assens, Middelfart, Rosen, Linde, Elme, Birke, Ahorn, Pile, Ryes, Schleppegrells, Tordenskjolds, Willemoes, Holbergs, Wessels, Ewalds, Ingemanns, Grundtvigs, Oehlenschlægers, Thorvaldsens, Ørsteds, Niels Juels, Peder Skrams, Christians, Frederiks, Dagmars, Margrethe, Ansgars, Ægirs, Thors, Odins, Balders, Freyas, Brages, Heimdals, Holbæk, Roskilde, Slagelse, Næstved, Nakskov, Maribo, Sorø, Ringsted, Køge, Hillerød, Helsingør, Varde, Fredericia, Herning, Viborg, Skagen, Sæby, Kerteminde, Bogense, Langelands, Ærø, Anholt, Færø, Grønlands, Hollands, Belgiens, Polens, Tyrols, Steen Blichers, H.C. Andersens, Carl Nielsens, Tycho Brahes, Ole Rømers, Herluf Trolles, Peter Fabers, Eckersbergs, Købkes, Kingos, Brorsons, Hartmanns'.split(
    ', ',
  );
/**
 * Three in four are 'gade'. After a part with a space nameCityStreet only tells 'vej' apart, so a
 * third kind of ending would come out as "Gade" there.
 */
const CITY_ENDS = ['gade', 'gade', 'gade', 'vej'];

type RoadName = { name: string; zipCode?: number };

/** Names roads so that a name stands only once in a postal district, and a well-known one only where it belongs. */
export function createRoadNaming(chance: Chance) {
  // One set for all towns, as several can share a postal district. A second naming function would
  // start empty and could give out the same names again.
  const taken = new Set<string>();
  // Checks and records in one step: a name that passes is used up, even if the caller then drops
  // it.
  const claimIn =
    ({ zip }: Town) =>
    (name: string) => {
      // For a range this is its first code, not that of the street: Gothersgade 1123 is kept as
      // "Gothersgade/1050". Indre By and Christianshavn both begin at 1050, so they can't both
      // have a street of the same name.
      const key = `${name}/${zip.code}`;
      if (taken.has(key)) return false;
      taken.add(key);
      return true;
    };

  return (town: Town, kind: Road['kind']): RoadName => {
    const claim = claimIn(town);
    const around = knownStreetsAround(town);
    const own = kind === 'quay' ? QUAYS[town.name] : around[town.name];
    // The search stops at the first name that can be claimed, so a call uses up one street at
    // most, in the order of the list: Indre By gets Gothersgade first, then Bredgade. When all are
    // taken, the steps below supply the name.
    const known = own && readNames(own).find(({ name }) => claim(name));
    if (known) return known;

    // Looks for the text anywhere in the lists, so a part of a longer name counts as known too:
    // "Kongensgade" is refused in København because of "Store Kongensgade".
    const isKnown = (name: string) => Object.values(around).some((names) => names.includes(name));
    // The check for known streets goes first, so that a refused name is not claimed. Otherwise
    // Indre By could draw "Torvegade" for a main road and block it for Christianshavn, which
    // shares its zip code in the key.
    const isFree = (name: string) => !isKnown(name) && claim(name);
    const usual = kind === 'main' ? MAIN_STREETS : kind === 'holiday' ? HOLIDAY_ROADS : [];
    // The same name can be drawn again, so some may stay untried. The limit lets the search move
    // on when the postal district has used them all; residential roads and quays have an empty
    // list and skip the loop.
    for (let attempt = 0; attempt < usual.length; attempt++) {
      const name = chance.pick(usual);
      if (isFree(name)) return { name };
    }
    // Ends only with a free name, so the parts must yield more names than a postal district has
    // roads.
    for (;;) {
      const name = town.character === 'flats' ? nameCityStreet(chance) : nameGreenRoad(chance);
      if (isFree(name)) return { name };
    }
  };
}

/** "Gothersgade 1123" is a name with its zip code. */
function readNames(list: string): RoadName[] {
  return list.split(', ').map((text) => {
    // A space divides only before four digits at the end: "Store Kongensgade 1264" gives "Store
    // Kongensgade" and 1264, while "Nørrebrogade" stays whole and gets no zipCode.
    const [name = '', zipCode] = text.split(/ (?=\d{4}$)/);
    return { name, ...(zipCode && { zipCode: Number(zipCode) }) };
  });
}

/** By town. Copenhagen lies around another municipality, where people know the same streets. */
function knownStreetsAround({ municipality: { name } }: Town) {
  // The streets of Frederiksberg therefore stand under København in the table, and isKnown keeps
  // Istedgade out of Frederiksberg as well. A municipality without an entry gets an empty record,
  // so none of its names is refused as known.
  return KNOWN_STREETS[name === 'Frederiksberg' ? 'København' : name] ?? {};
}

/** "Ribegade", but "Niels Juels Gade". */
function nameCityStreet(chance: Chance) {
  const first = chance.pick(CITY_PARTS);
  const end = chance.pick(CITY_ENDS);
  return first.includes(' ') ? `${first} ${end === 'vej' ? 'Vej' : 'Gade'}` : first + end;
}

/**
 * The beginning is drawn first, as the endings on offer depend on it: "Lund" rules out "lunden"
 * and "Bakke" rules out "bakken".
 */
function nameGreenRoad(chance: Chance) {
  const first = chance.pick(FIRST_PARTS);
  // No "Tofttoften".
  const last = chance.pick(LAST_PARTS.filter((part) => !part.startsWith(first.toLowerCase())));
  return first + last;
}
