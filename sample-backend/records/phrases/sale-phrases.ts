/*
 * Holds the Danish sentences from which texts about homes and plots for sale can be put together,
 * one list for each part of such a text. Some lists are keyed by the kind of home, others serve
 * one kind or are not split at all. A plain string passes phrasesFor for every home, and one made
 * by only passes when its test accepts the home, with the order of the list kept. Nothing here
 * fills in the braces, so a new placeholder also needs a value wherever they are replaced. A
 * capital inside the braces marks a placeholder that opens a sentence.
 */
import { hasTrainsAndMotorways, isByTheSea } from '../place-names';
import {
  type HomeKind,
  hasWayOut,
  isCheapToHeat,
  isHighUp,
  isInTheCity,
  isLarge,
  isOld,
  isRecent,
  isSettled,
  isSmall,
  only,
  type Phrase,
} from './phrase';

/**
 * The Record type demands a list for each HomeKind and for "plot", so a new kind won't compile
 * until it has headlines. Tests add up: a house of 120 m² from 1930 passes isLarge, isSettled and
 * isOld and has 10 + 3 + 1 + 1 = 15 headlines to choose from, before terrace, basement and levels
 * are counted. "Lys{t} og velholdt" marks only the first adjective, since "velholdt" already ends
 * in t. The holiday list sets its own limit of 85 m² for a roomy home, well below the 115 of
 * isLarge.
 */
export const HEADLINES: Record<HomeKind | 'plot', readonly Phrase[]> = {
  house: [
    'Lys{t} og velholdt {bolig} {iby}',
    'Indflytningsklar{t} {bolig} {paavej}',
    'Her kan børnene selv gå i skole',
    'Rolig beliggenhed {iby}',
    '{Vaerelser} og ugeneret have',
    'Attraktiv{t} {bolig} i et eftertragtet kvarter',
    'Gør plads til livet {paavej}',
    'Hjemme er bedst – {paavej}',
    '{Areal} m² med udsigt til grønt',
    'Jeres næste hjem {iby}?',
    ...only(
      isLarge,
      'Familievenlig{t} {bolig} på {areal} m² tæt på det hele',
      'Skøn have og god plads {paavej}',
      '{Bolig} med plads til hele familien',
    ),
    ...only(isSettled, '{En} {bolig}, der er blevet passet godt på'),
    ...only(isOld, 'Charme fra {aar} og nutidig komfort'),
    ...only(isRecent, 'Stilren{t} {bolig} med masser af lys'),
    ...only(({ hasTerrace }) => hasTerrace, 'Solrig terrasse og god plads til hobbyen'),
    ...only(({ basementArea }) => basementArea > 0, '{Bolig} med kælder, have og højt til himlen'),
    ...only(({ levels }) => levels === 1, 'Alt i ét plan og kort til naturen'),
  ],
  flat: [
    'Lys {bolig} midt {iby}',
    '{Vaerelser} på {areal} m² i hjertet af byen',
    'Velindrettet {bolig} {paavej}',
    'Gennemgående {bolig} med lys fra to sider',
    'Kort til park, indkøb og god kaffe',
    'Indflytningsklar {bolig} i en velholdt ejendom',
    'God planløsning på {areal} m²',
    'Hjørnebolig med masser af vinduer',
    'Her bor du centralt og stille',
    ...only(isInTheCity, 'Byliv uden for døren, ro i gården'),
    ...only(isSmall, 'Perfekt første {bolig}'),
    ...only(isSettled, 'Nyt køkken og gode naboer', 'Charmerende {bolig} med højt til loftet'),
    ...only(isOld, 'Klassisk {bolig} med stuk og plankegulve'),
    ...only(isHighUp, 'Smuk udsigt over byens tage'),
    ...only(({ rooms }) => rooms >= 3, 'Delevenlig {bolig} {paavej}'),
    ...only(({ hasBalcony }) => hasBalcony, '{Vaerelser} og solrig altan {iby}'),
  ],
  holiday: [
    'Sommerhus tæt på stranden',
    'Hyggelig{t} {bolig} i naturskønne omgivelser',
    'Ferie hele året {iby}',
    'Ugeneret {bolig} blandt fyrretræer',
    'Hør havet fra terrassen',
    '{Grund} m² naturgrund og fred for enden af vejen',
    'Brændeovn, saltvand og lange aftener',
    '{Bolig} med anneks og solrige terrasser',
    'Det enkle sommerliv {paavej}',
    'Få minutter til badestrand og is',
    ...only(({ livingArea }) => livingArea >= 85, 'Plads til både familie og gæster'),
    ...only(isSettled, 'Renoveret {bolig} klar til sæsonen'),
  ],
  land: [
    'Landidyl med plads til dyr',
    '{Bolig} med marker og vid udsigt',
    'Fred, frihed og {jord} jord',
    'Drømmer I om heste ved huset?',
    'Smukt beliggende {bolig} {vedby}',
    'Hyggelig stuelænge og gode udbygninger',
    'Bo på landet med kort til byen',
    'Masser af plads ude og inde',
  ],
  boat: [
    'Husbåd på {areal} m² midt i byen',
    'Bo på vandet {iby}',
    'Morgenbad fra egen badestige',
    'Husbåd med tagterrasse og havneudsigt',
  ],
  plot: [
    'Byg jeres drømmehus {iby}',
    '{Grund} m² grund klar til byggeri',
    'Attraktiv grund {paavej}',
    'Sydvendt grund med god udsigt',
    'Sjælden mulighed {iby}',
    'Jævn grund i et roligt kvarter',
  ],
};

/**
 * Plots are not a HomeKind and have their openings in PLOT_OPENINGS. {iby} and {paavej} bring
 * their own preposition, while {vej} is the bare name and follows one, as in "Velkommen til
 * {vej}". After {denne} the adjective ends in e for either gender, so no {t} is needed. Flats can
 * write "en {bolig}" outright, but houses need {en}, because "rækkehus" takes "et". The sentence
 * about the stairs asks for floor 3 or higher and no lift. A missing floor is read as 0 and fails,
 * and so does a floor that isn't a number.
 */
export const OPENINGS: Record<HomeKind, readonly Phrase[]> = {
  house: [
    '{Paavej} {iby} ligger {denne} velholdte {bolig} på {areal} m² med {vaerelser}.',
    'I et af de mest børnevenlige kvarterer {iby} ligger {denne} lyse {bolig} med {vaerelser}.',
    'Det er ikke tit, at {en} {bolig} i kvarteret kommer til salg, så slå til, hvis I kan lide det, I ser.',
    'Fra det øjeblik, I træder ind, fornemmer I roen i {denne} indbydende {bolig} fra {aar}.',
    ...only(
      isLarge,
      'Leder I efter et hjem med plads til hverdagen? {Denne} rummelige {bolig} {iby} har det hele.',
      'Med {areal} gennemtænkte kvadratmeter er der plads til både familieliv, hjemmearbejde og gæster.',
      'For enden af {vej} gemmer sig {en} {bolig}, som er større, end man skulle tro udefra.',
    ),
    ...only(
      isSettled,
      '{Denne} hyggelige {bolig} fra {aar} ligger tilbagetrukket {paavej} og er holdt med omhu.',
      'Her får I {en} {bolig} med sjæl, godt lys og en beliggenhed, som naboerne sjældent flytter fra.',
    ),
    ...only(
      ({ lotArea }) => lotArea >= 500,
      'Velkommen til {vej}, hvor I får {areal} m² fordelt på {vaerelser} og en grund, der indbyder til leg og lange aftener.',
    ),
  ],
  flat: [
    'Midt {iby}, {paavej}, ligger {denne} lyse {bolig} på {areal} m².',
    '{Denne} velindrettede {bolig} udnytter hver af sine {areal} m² godt og har {vaerelser}.',
    'Velkommen til {vej} og til en {bolig}, hvor lyset falder ind fra morgen til aften.',
    'Drømmer du om at bo centralt uden at gå på kompromis med roen? Så er {denne} pæne {bolig} noget for dig.',
    ...only(
      isInTheCity,
      'Med byens caféer og butikker lige uden for døren får du her en {bolig}, der er nem at holde af.',
    ),
    ...only(
      isSettled,
      'I en velholdt ejendom fra {aar} finder du {denne} charmerende {bolig} med {vaerelser}.',
    ),
    ...only(
      isOld,
      'Høje paneler, gode gulve og store vinduer giver {denne} klassiske {bolig} sin helt egen stemning.',
    ),
    ...only(
      (home) => isHighUp(home) && !home.hasElevator,
      'Trappen op er hurtigt glemt, når du står i den lyse stue med udsigt over {vej}.',
    ),
    ...only(
      ({ rooms, livingArea }) => rooms >= 3 && livingArea >= 75,
      'Her er {areal} m² med en planløsning, der passer lige godt til parret, familien og delevennerne.',
    ),
  ],
  holiday: [
    '{Iby} ligger {denne} hyggelige {bolig} på en naturgrund på {grund} m².',
    'Her sænker skuldrene sig, allerede når bilen drejer ind ad {vej}.',
    '{Denne} indbydende {bolig} på {areal} m² er skabt til lange somre og stille vinterweekender.',
    'Omgivet af fyr, lyng og fuglesang finder I {denne} velholdte {bolig} fra {aar}.',
    'Kort fra vandet og langt fra hverdagen – sådan er livet {paavej}.',
    ...only(
      isSettled,
      'Familien har nydt stedet gennem mange år, og nu er det blevet tid til, at nye kræfter tager over.',
    ),
  ],
  land: [
    '{Udenforby} ligger {denne} smukke {bolig} omgivet af egne marker.',
    'Her får I {areal} m² stuehus og {jord} jord med plads til både dyr og drømme.',
    'For enden af en lang allé åbner gårdspladsen sig foran {denne} velholdte {bolig} fra {aar}.',
    'Ro, udsigt og god plads er hverdag {paavej}, men der er stadig kort til skole og indkøb.',
    'Drømmer I om frisk luft, køkkenhave og høns? {Denne} hyggelige {bolig} er klar til jer.',
  ],
  boat: [
    'Ved kajen {paavej} ligger {denne} velholdte {bolig} på {areal} m² med {vaerelser}.',
    'Her bor I med vand til alle sider og har alligevel byen lige ved landgangen.',
    'Drømmer I om at vågne til bølgeskvulp midt i byen? {Denne} {bolig} fra {aar} er bygget til helårsbrug.',
  ],
};

/**
 * Age decides most of the choice here. A home from 1930 is both settled and old and has 5 + 3 + 1
 * = 9 sentences, one from 2015 has 5 + 1 = 6, and one from 2007 falls between the limits and keeps
 * the 5 plain ones. An energy label of A, B or C adds one more. The type has no way to say that
 * two phrases exclude each other, so a new sentence must agree with the others that can pass for
 * the same home.
 */
export const STATES: readonly Phrase[] = [
  'Gulvene er nyslebne, og væggene står nymalede, så {du} kan flytte lige ind.',
  '{Boligen} fremstår velholdt, men giver også plads til at sætte sit eget præg.',
  'De gode materialer og det solide håndværk mærkes overalt.',
  'Indretningen er gennemtænkt og gør hverdagen let.',
  'Her er valgt gode materialer, og resultatet er et hjem, der holder.',
  ...only(
    isSettled,
    'Vinduerne er skiftet til lavenergiglas, og taget er gennemgået for få år siden.',
    'De nuværende ejere har løbende renoveret med respekt for det oprindelige.',
    'Både el og vvs er opdateret, og der er lagt fibernet ind.',
  ),
  ...only(isOld, 'Med lidt kærlighed kan {boligen} blive til præcis det, {du} går og drømmer om.'),
  ...only(isRecent, '{Boligen} er fra {aar} og lever op til nutidens krav til isolering og indeklima.'),
  ...only(isCheapToHeat, 'Varmen er billig, og indeklimaet er sundt hele året.'),
];

/**
 * An undefined floor is what separates homes of their own from those in a building with storeys:
 * only the former get the stove and the separate wing for children. With 5 rooms, no floor and no
 * balcony or terrace, 4 + 1 + 1 + 2 + 1 = 9 sentences pass. A single room on floor 2 without a way
 * out keeps just the 4 plain ones, so the list never comes back empty.
 */
export const INSIDES: readonly Phrase[] = [
  'Entréen har god plads til overtøj og støvler og leder videre til stuen, som er hjemmets naturlige samlingspunkt.',
  'Store vinduer trækker lyset langt ind, også på de korte vinterdage.',
  'De brede planker og de hvide vægge binder rummene smukt sammen.',
  'Loftet er højt, og rummene føles større, end tegningen fortæller.',
  ...only(({ rooms }) => rooms >= 2, 'Soveværelset ligger stille og har skabe fra gulv til loft.'),
  ...only(hasWayOut, 'Stuen er stor nok til både spisebord og sofagruppe og har udgang til det fri.'),
  ...only(
    ({ floor }) => floor === undefined,
    'En brændeovn giver varme og stemning, når det blæser udenfor.',
  ),
  ...only(
    ({ rooms }) => rooms >= 4,
    'Værelserne er af god størrelse og kan let bruges som kontor, når hjemmearbejdet kalder.',
    'Et ekstra værelse kan bruges til gæster, atelier eller walk-in.',
  ),
  ...only(
    ({ rooms, floor }) => rooms >= 4 && floor === undefined,
    'Der er god afstand mellem børnenes og de voksnes afdeling.',
  ),
];

/**
 * Kitchen and bathroom share this list, so one draw may describe either. Each sentence therefore
 * names its own room and can't lean on the one before it. Those about a renewed or well-kept
 * bathroom wait for isSettled, which means built before 2005.
 */
export const KITCHENS: readonly Phrase[] = [
  'Køkkenet er fra de seneste år og har hvide fronter, god bordplads og hårde hvidevarer i god kvalitet.',
  'Køkkenet ligger i åben forbindelse med stuen, så kokken aldrig står alene.',
  'Køkkenet er funktionelt og pænt med plads til et lille morgenbord ved vinduet.',
  'Badeværelset har vaskesøjle, bruseniche og vindue, så der altid er frisk luft.',
  'I køkkenet mødes egetræ og stål, og der er skuffer nok til selv den ivrigste bager.',
  ...only(
    isSettled,
    'Badeværelset er nyrenoveret med gulvvarme og store, lyse fliser.',
    'Både køkken og bad er enkle og velholdte og kan bruges mange år endnu.',
  ),
];

/**
 * Kept apart from KITCHENS because these sentences take a utility room or a house for granted. A
 * home below 115 m² without a terrace has a single sentence left, one of exactly 115 m² has three,
 * and a terrace adds a fourth. Code that wants several from here must cope with getting only one.
 */
export const KITCHENS_OF_HOUSES: readonly Phrase[] = [
  'Ved siden af køkkenet ligger et praktisk bryggers med god skabsplads.',
  ...only(
    isLarge,
    'Bryggerset har egen indgang, så det er nemt at komme hjem med beskidte støvler.',
    'Det store samtalekøkken med kogeø er husets hjerte, når der kommer gæster.',
  ),
  ...only(({ hasTerrace }) => hasTerrace, 'Køkkenalrummet har plads til langbord og udgang til terrassen.'),
];

/**
 * The keys tell what the flat has outside, and "villa" is for flats whose garden is shared with
 * the other residents of the house. With "as const satisfies" each list is checked as phrases
 * while the four key names stay known to the compiler, so a misspelt key is an error. Each list
 * has three plain sentences, which leaves something to say when isHighUp or isInTheCity fails.
 */
export const OUTSIDE_OF_FLATS = {
  balcony: [
    'Den vestvendte altan har plads til et lille bord og aftensolen.',
    'Fra altanen ser du ned over den grønne gård, hvor naboerne mødes om sommeren.',
    'Altanen ligger i læ og får sol det meste af dagen.',
    ...only(isHighUp, 'Morgenkaffen kan drikkes på altanen med udsigt til byens tage.'),
  ],
  terrace: [
    'Terrassen føles som et ekstra rum fra april til oktober.',
    'Fra stuen er der udgang til egen terrasse med plads til krukker og grill.',
    'Den private terrasse ligger ugeneret og vender mod syd.',
  ],
  neither: [
    'Gården er grøn og hyggelig med cykelparkering, borde og plads til leg.',
    'I kælderen er der vaskeri, cykelrum og et tørt rum til opbevaring.',
    'Den fælles gårdhave bliver flittigt brugt af alle opgange.',
    ...only(isInTheCity, 'Til ejendommen hører en stor, fælles tagterrasse.'),
  ],
  villa: [
    'Haven deles med husets andre beboere og er nem at holde.',
    'Til {boligen} hører en del af haven og et tørt rum i kælderen.',
    'I haven er der plads til cykler, krukker og et langt bord under æbletræet.',
  ],
} as const satisfies Record<string, readonly Phrase[]>;

/**
 * A plot of 500 m² counts as large, one of 499 does not. With a terrace and 500 m² there are 4 + 2
 * + 4 = 10 sentences, with neither only the 4 plain ones. {grund} appears only behind the size
 * test, so "nem at holde" is never said with a small number beside it.
 */
export const GARDENS: readonly Phrase[] = [
  'Haven er anlagt med græs, frugttræer og stauder, som kommer igen år efter år.',
  'Til {boligen} hører carport og redskabsrum, så cykler og havemøbler står tørt.',
  'Den lukkede have er tryg for både børn og hund.',
  'Bag hækken er der fred for indkig, og fuglene er de eneste, der larmer.',
  ...only(
    ({ hasTerrace }) => hasTerrace,
    'Fra terrassen kan I følge solen, til den går ned bag hækken.',
    'Flere terrasser gør det let at finde en krog i læ, uanset hvor vinden kommer fra.',
  ),
  ...only(
    ({ lotArea }) => lotArea >= 500,
    'Grunden på {grund} m² er nem at holde og har plads til både trampolin og køkkenhave.',
    'Garagen har el og varme og kan også bruges som værksted.',
    'Et gammelt æbletræ giver skygge om sommeren og æbler om efteråret.',
    'I drivhuset kan sæsonen begynde en måned før naboens.',
  ),
];

/**
 * These are all plain strings, so phrasesFor lets the whole list through whatever the home is
 * like. A sentence that should depend on the home's data has to be wrapped in only, as in GARDENS.
 * {grund} is a bare number here, since "m²" is written after it.
 */
export const HOLIDAY_GARDENS: readonly Phrase[] = [
  'Grunden ligger ugeneret med høje fyrretræer og lyng helt op til døren.',
  'De store terrasser ligger i læ for vinden og har sol fra morgen til aften.',
  'Et lille anneks giver plads til flere gæster eller til bøgerne.',
  'Udebruseren er kold, men uundværlig efter en dag på stranden.',
  'Der er bålplads, gynge og masser af plads til at bygge huler.',
  'Grunden på {grund} m² passer næsten sig selv.',
  'Fra terrassen kan man høre bølgerne på en stille aften.',
];

/**
 * {jord} has no unit after it, unlike {grund}, so the text put in its place must bring the unit
 * along. The sentences take stables, a barn and a courtyard for granted and carry no test, so they
 * suit only homes of the "land" kind.
 */
export const LAND: readonly Phrase[] = [
  'Jorden på {jord} ligger samlet om bygningerne og er i dag udlagt med græs.',
  'Stalden har bokse til heste og god plads til hø på loftet.',
  'Den store lade kan bruges til værksted, maskiner eller fester.',
  'Gårdspladsen er brolagt og ligger dejligt i læ.',
  'Køkkenhaven er stor nok til, at man sjældent køber grøntsager om sommeren.',
  'Fra haven er der frit udsyn over markerne, så langt øjet rækker.',
];

/**
 * "I" is written out rather than left in braces, which matches the boat openings, where the reader
 * is also a family. With no tests, the four sentences are there for every boat.
 */
export const DECKS: readonly Phrase[] = [
  'Fra dækket kan I springe direkte i havnen om sommeren.',
  'Tagterrassen har sol fra morgen til aften og udsigt langs kajen.',
  'Kajpladsen følger med, og der er vand, el og kloak ved landgangen.',
  'Skroget er gennemgået på værft for få år siden.',
];

/**
 * None of these mentions {bolig}, as there is no home to name yet. All three need both {grund} and
 * {iby}, so the size of the plot must be known before any of them can be used.
 */
export const PLOT_OPENINGS: readonly Phrase[] = [
  '{Paavej} {iby} er der nu mulighed for at bygge på en grund på {grund} m².',
  'Går I og tegner på jeres eget hus? Her er {grund} m² {iby}, der venter på det.',
  'Byggegrunde {iby} er der ikke mange af, og denne på {grund} m² ligger godt.',
];

/**
 * There are no braces here, so the sentences can be used as they stand. They also carry no tests:
 * what they say about ground, supplies and local plan is not compared with any data about the
 * plot.
 */
export const PLOTS: readonly Phrase[] = [
  'Grunden er jævn og byggemodnet, og der er el, vand og kloak ved skel.',
  'Grunden skråner let mod syd og giver gode muligheder for et hus med udsigt.',
  'Lokalplanen giver frie rammer for materialer og arkitektur.',
  'Der er ingen byggepligt, så I kan vente, til tegningerne er helt rigtige.',
  'Geoteknisk undersøgelse er lavet og kan ses hos mægleren.',
  'Naboerne har bygget de seneste år, og kvarteret er allerede grønt og hyggeligt.',
];

/**
 * {minutter} is a bare number in front of a plural noun, so it reads well only from 2 upwards. The
 * tests on trains, motorways and the sea look at the town and not at the home, which gives two
 * homes in one town the same answer. A flat by the sea in a town whose character isn't "flats" has
 * 4 + 1 = 5 sentences. The first sentence for flats is also the first for boats, so a change of
 * wording belongs in both places.
 */
export const SURROUNDINGS: Record<HomeKind, readonly Phrase[]> = {
  house: [
    'Der er {minutter} minutter på cykel til skole, dagligvarer og sportshal.',
    '{By} har et aktivt foreningsliv, og naboskabet på vejen er godt.',
    'Skoven ligger så tæt på, at hundeturen aldrig bliver kedelig.',
    'Børnehave, skole og bibliotek kan nås uden at krydse en stor vej.',
    'Området er kendt for sine stier, søer og legepladser.',
    'Mange børnefamilier er flyttet til kvarteret de seneste år.',
    ...only(
      ({ road }) => hasTrainsAndMotorways(road.town),
      'Med bil er der {minutter} minutter til nærmeste motorvej.',
      'Toget holder {minutter} minutter herfra, så det er nemt at komme på arbejde.',
    ),
  ],
  flat: [
    'Der er få skridt til indkøb, bus og gode spisesteder.',
    'Nærmeste park ligger {minutter} minutters gang herfra.',
    'På {minutter} minutter cykler du til centrum.',
    'Skoler og institutioner ligger lige rundt om hjørnet.',
    ...only(
      isInTheCity,
      'Kvarteret er levende om dagen og roligt om natten.',
      'Her kan bilen undværes, men der er parkering på gaden til gæsterne.',
    ),
    ...only(({ road }) => isByTheSea(road.town), 'Havnen og vandet er aldrig langt væk, når man bor {iby}.'),
  ],
  holiday: [
    'Stranden ligger {minutter} minutters gang ad en sandet sti.',
    '{Iby} finder I røgeri, bager, ishus og dagligvarer.',
    'Området er fuldt af cykelstier, bakker og gode fiskepladser.',
    'Om vinteren er der stille, og det er mindst lige så godt.',
    'Der er {minutter} minutter i bil til golf, minigolf og svømmehal.',
  ],
  land: [
    'Der er {minutter} minutter i bil til indkøb, og skolebussen holder ved vejen.',
    'Naturen begynder ved hoveddøren, og naboerne er der, når man har brug for dem.',
    'Landsbyen har købmand, forsamlingshus og et stærkt sammenhold.',
    'Ridestier og små veje gør området oplagt for heste- og cykelfolk.',
  ],
  boat: [
    'Der er få skridt til indkøb, bus og gode spisesteder.',
    'På {minutter} minutter cykler I til centrum langs vandet.',
    'Naboerne på kajen hjælper hinanden og mødes til fællesspisning om sommeren.',
  ],
};

/**
 * This list is not split by kind of home, so the reader is {dig} rather than a fixed "du" or "I".
 * Several sentences assume that the home can be viewed and that its sales particulars exist, which
 * makes them wrong for a home that is still being prepared.
 */
export const CLOSINGS: readonly Phrase[] = [
  'Ring og aftal en fremvisning – {boligen} skal opleves.',
  'Kom forbi, og mærk stemningen selv.',
  'Vi glæder os til at vise {dig} rundt.',
  'Læs mere i salgsopstillingen, eller ring til os med spørgsmål.',
  'Kontakt os for flere oplysninger, tegninger og en uforpligtende snak.',
  'Book en tid, der passer {dig} – også aften og weekend.',
];

/**
 * Used in place of CLOSINGS, not together with it: here pictures and particulars are still on
 * their way, while CLOSINGS sends the reader to them. {du} and {dig} must follow the same choice
 * of one buyer or a family throughout a text, or the closing will address someone else than the
 * opening did.
 */
export const CLOSINGS_BEFORE_THE_SALE: readonly Phrase[] = [
  'Billeder og salgsopstilling er på vej. Ring til os, hvis {du} ikke kan vente.',
  'Vil {du} være blandt de første, der ser {boligen}? Så kontakt os allerede nu.',
  'Vi gør {boligen} klar til salg i de kommende uger og fortæller gerne mere.',
];
