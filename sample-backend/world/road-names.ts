import type { Chance } from './chance';
import type { Road, Town } from './world';

/** Streets that people know by name, by postal district. */
const KNOWN_STREETS: Record<string, string> = {
  'Indre By':
    'Gothersgade, Bredgade, Store Kongensgade, Borgergade, Adelgade, Kronprinsessegade, Nørre Voldgade, Sankt Peders Stræde, Larsbjørnsstræde, Studiestræde, Fiolstræde, Krystalgade, Pilestræde, Læderstræde, Kompagnistræde, Nyhavn, Toldbodgade, Amaliegade, Løngangstræde, Rosenborggade, Åbenrå, Landemærket, Vognmagergade, Dronningens Tværgade, Fredericiagade',
  Christianshavn:
    'Torvegade, Strandgade, Overgaden Oven Vandet, Overgaden Neden Vandet, Dronningensgade, Prinsessegade, Wildersgade, Sankt Annæ Gade, Bådsmandsstræde, Burmeistersgade, Amagergade, Sofiegade, Christianshavns Voldgade, Andreas Bjørns Gade',
  Vesterbro:
    'Vesterbrogade, Istedgade, Enghavevej, Sønder Boulevard, Halmtorvet, Viktoriagade, Absalonsgade, Oehlenschlægersgade, Saxogade, Valdemarsgade, Matthæusgade, Dannebrogsgade, Westend, Flensborggade, Haderslevgade, Ingerslevsgade, Dybbølsgade, Sommerstedgade, Arkonagade, Estlandsgade, Vesterfælledvej, Rahbeks Allé, Kingosgade, Frederiksstadsgade, Tøndergade',
  Østerbro:
    'Østerbrogade, Nordre Frihavnsgade, Classensgade, Randersgade, Århusgade, Strandboulevarden, Løgstørgade, Willemoesgade, Ribegade, Viborggade, Nygårdsvej, Vordingborggade, Marstalsgade, Korsørgade, Skt. Jakobs Gade, Jagtvej, Lyngbyvej, Ryesgade, Blegdamsvej, Fridtjof Nansens Plads, Bopa Plads, Gammel Kalkbrænderi Vej, Ourøgade, Landskronagade, Hobrogade, Silkeborggade, Krausesvej',
  Nørrebro:
    'Nørrebrogade, Jagtvej, Blågårdsgade, Elmegade, Ravnsborggade, Stefansgade, Rantzausgade, Griffenfeldsgade, Jægersborggade, Sjællandsgade, Fælledvej, Guldbergsgade, Mimersgade, Heimdalsgade, Ægirsgade, Thorsgade, Mjølnerparken, Nordbanegade, Julius Bloms Gade, Husumgade, Kronborggade, Hørsholmsgade, Ågade, Korsgade, Baggesensgade, Wesselsgade, Refsnæsgade',
  Amager:
    'Amagerbrogade, Holmbladsgade, Prags Boulevard, Islands Brygge, Njalsgade, Egilsgade, Leifsgade, Gunløgsgade, Isafjordsgade, Artillerivej, Ørestads Boulevard, Øresundsvej, Lergravsvej, Backersvej, Italiensvej, Englandsvej, Peder Lykkes Vej, Tingvej, Kastrupvej, Strandlodsvej, Ved Amagerbanen, Lyneborggade, Frankrigsgade, Wittenberggade, Brydes Allé, Sundholmsvej, Tycho Brahes Allé, Amager Strandvej, Robert Jacobsens Vej, Else Alfelts Vej',
  Nordvest:
    'Frederikssundsvej, Tomsgårdsvej, Frederiksborgvej, Rentemestervej, Bispebjerg Bakke, Smedetoften, Nattergalevej, Glentevej, Ørnevej, Falkevej, Rebslagervej, Hulgårdsvej, Møntmestervej, Dortheavej, Tuborgvej, Birkedommervej, Bygmestervej, Provstevej, Oldermandsvej',
  Sydhavnen:
    'Borgbjergsvej, Mozartsvej, Sjælør Boulevard, Teglholmsgade, Sluseholmen, Teglholms Allé, Havneholmen, Scandiagade, Hammelstrupvej, Wagnersvej, Gluckstrupsvej, P. Knudsens Gade, Bådehavnsgade, Karens Minde, Stubmøllevej',
  Valby:
    'Valby Langgade, Toftegårds Allé, Gammel Køge Landevej, Vigerslev Allé, Carl Jacobsens Vej, Søndre Fasanvej, Annexstræde, Kirsebærhaven, Gåsebæksvej, Valgårdsvej, Skolegade, Mølle Allé, Nordens Plads, Folehaven, Kjeldsgårdsvej',
  'Frederiksberg C':
    'Gammel Kongevej, Falkoner Allé, H.C. Ørsteds Vej, Vodroffsvej, Forchhammersvej, Kastanievej, Danasvej, Bülowsvej, Thorvaldsensvej, Steenwinkelsvej, Sankt Knuds Vej, Lykkesholms Allé, Niels Ebbesens Vej, Kochsvej, Harsdorffsvej',
  Frederiksberg:
    'Smallegade, Godthåbsvej, Peter Bangs Vej, Nordre Fasanvej, Allégade, Howitzvej, Nyelandsvej, Finsensvej, Falkonervænget, Hortensiavej, Kong Georgs Vej, Lollandsvej, Langelandsvej, Dronning Olgas Vej, Folkvarsvej, Dalgas Boulevard, Roskildevej, Rolighedsvej, Aksel Møllers Have, Borgmester Fischers Vej, C.F. Richs Vej, Marielystvej',
  'Aarhus C':
    'Frederiks Allé, Jægergårdsgade, Mejlgade, Skolegade, Vestergade, Trøjborgvej, Tordenskjoldsgade, Ingerslevs Boulevard, Skovvej, Nørregade, Guldsmedgade, Studsgade, Vesterbro Torv, Silkeborgvej, Hjortensgade, Paludan-Müllers Vej, Ny Munkegade, Otte Ruds Gade, Skt. Pauls Gade, Mindebrogade, M.P. Bruuns Gade, Søndergade, Vester Allé, Langelandsgade, Finlandsgade, Bernhardt Jensens Boulevard, Absalonsgade, Marselis Boulevard',
  'Odense C':
    'Vestergade, Overgade, Nedergade, Skibhusvej, Kongensgade, Hunderupvej, Kronprinsensgade, Vesterbro, Thriges Plads, Nørregade, Claus Bergs Gade, Pjentedamsgade, Albani Torv, Sdr. Boulevard, Absalonsgade, Godthåbsgade, Dronningensgade, Munkebjergvej, Rugårdsvej, Christiansgade, Havnegade',
  Aalborg:
    'Vesterbro, Boulevarden, Danmarksgade, Kastetvej, Hasserisgade, Reberbansgade, Kong Christians Allé, Vesterå, Algade, Nyhavnsgade, Østerbrogade, Sjællandsgade, Bornholmsgade, Samsøgade, Korsgade, Steen Blichers Gade, Dannebrogsgade, Valdemarsgade, Annebergvej, Absalonsgade, Prinsensgade',
  Esbjerg:
    'Kongensgade, Skolegade, Torvegade, Norgesgade, Stormgade, Strandbygade, Nørregade, Kirkegade, Exnersgade, Frodesgade, Englandsgade, Jyllandsgade, Storegade, Grønlandsgade, Haraldsgade',
  'Randers C':
    'Storegade, Vestergade, Østervold, Nørregade, Søren Møllers Gade, Adelgade, Brødregade, Hobrovej, Mariagervej, Thorsgade, Parkboulevarden, Jernbanegade, Kirkegade, Vester Altanvej',
};

const MAIN_STREETS =
  'Storegade, Algade, Nørregade, Søndergade, Østergade, Vestergade, Adelgade, Jernbanegade, Kirkegade, Skolegade, Havnegade, Torvegade, Møllegade, Stationsvej, Kongensgade, Nygade, Slotsgade, Bredgade, Kirkevej, Skolevej, Bygaden, Hovedgaden, Ringvejen, Parkvej, Møllevej, Rådhusvej, Ny Østergade, Lindeallé, Præstegårdsvej, Stadionvej'.split(
    ', ',
  );

const HOLIDAY_ROADS =
  'Klitvej, Lyngvej, Strandvejen, Marehalmvej, Hybenvej, Revlingevej, Brombærvej, Fyrrevej, Tornvej, Sandvej, Porsevej, Mågevej, Ternevej, Strandlodsvej, Klitrosevej, Havtornvej, Enebærvej, Blåbærvej, Slåenvej, Tyttebærvej, Bakkelyngen, Gyvelvej, Ryleskellet, Strandgårdsvej, Vesterhavsvej, Sommervej, Ferievej, Krageskovvej, Bjergfyrvej, Digevej, Strandsvinget, Klitbakken, Rylevej, Spovevej, Regnspovevej, Tangvej, Muslingevej, Ravstien, Søstjernevej, Fyrvej'.split(
    ', ',
  );

const FIRST_PARTS =
  'Birke, Ege, Bøge, Pile, Kastanie, Linde, Ahorn, Aske, Elme, Hassel, Rønne, Syren, Rosen, Tulipan, Valmue, Lærke, Solsorte, Drossel, Mejse, Svale, Nattergale, Fasan, Vibe, Stære, Bogfinke, Jasmin, Viol, Anemone, Kløver, Kornblomst, Guldregn, Magnolie, Æble, Kirsebær, Blomme, Pære, Hyld, Tjørne, Lærketræ, Granskov, Skov, Eng, Mose, Bakke, Kilde, Sø, Å, Sten, Høj, Agerhøne, Hare, Rådyr, Hinde, Egern, Mølle, Smede, Præste, Degne, Kær, Toft, Lund, Byg, Hvede, Rug, Havre'.split(
    ', ',
  );
const LAST_PARTS = ['vej', 'vej', 'vænget', 'parken', 'haven', 'lunden', 'toften', 'bakken', 'svinget'];
/** Streets of large towns are called after kings, other towns and countries. */
const CITY_PARTS =
  'Absalons, Valdemars, Knuds, Eriks, Haralds, Dannebrogs, Sønderborg, Haderslev, Ribe, Odense, Svendborg, Nyborg, Horsens, Skive, Struer, Lemvig, Thisted, Hjørring, Grenå, Ebeltoft, Samsø, Læsø, Fanø, Bornholms, Falsters, Lollands, Møns, Norges, Finlands, Islands, Frankrigs, Spaniens, Italiens, Ålborg, Kolding, Vejle, Assens, Middelfart, Rosen, Linde, Elme, Birke, Ahorn, Pile, Ryes, Schleppegrells, Tordenskjolds, Willemoes, Holbergs, Wessels, Ewalds, Ingemanns, Grundtvigs, Oehlenschlægers, Thorvaldsens, Ørsteds, Niels Juels, Peder Skrams, Christians, Frederiks, Dagmars, Margrethe, Ansgars, Ægirs, Thors, Odins, Balders, Freyas, Brages, Heimdals'.split(
    ', ',
  );

/** Names roads so that a name stands only once in a postal district. */
export function createRoadNaming(chance: Chance) {
  const taken = new Set<string>();

  return (town: Town, kind: Road['kind']) => {
    const claim = (name: string) => {
      const key = `${name}/${town.zip.code}`;
      if (taken.has(key)) return false;
      taken.add(key);
      return true;
    };
    const known = KNOWN_STREETS[town.name]?.split(', ').find(claim);
    if (known) return known;

    const usual = kind === 'main' ? MAIN_STREETS : kind === 'holiday' ? HOLIDAY_ROADS : [];
    for (let attempt = 0; attempt < usual.length; attempt++) {
      const name = chance.pick(usual);
      if (claim(name)) return name;
    }
    for (;;) {
      const name = town.character === 'flats' ? `${chance.pick(CITY_PARTS)}gade` : nameGreenRoad(chance);
      if (claim(name)) return name;
      const further = `${chance.pick(['Nordre', 'Søndre', 'Østre', 'Vestre', 'Gammel', 'Ny'])} ${name}`;
      if (chance.happens(0.08) && claim(further)) return further;
    }
  };
}

function nameGreenRoad(chance: Chance) {
  const first = chance.pick(FIRST_PARTS);
  // No "Tofttoften".
  const last = chance.pick(LAST_PARTS.filter((part) => !part.startsWith(first.toLowerCase())));
  return first + last;
}
