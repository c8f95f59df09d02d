/**
 * Each phrase can stand beside every other one of its kind. Words in braces are filled in; {t} is the ending
 * that an adjective takes before "rækkehus" and "sommerhus".
 */
export type HomeKind = 'house' | 'flat' | 'holiday' | 'land';

/**
 * Covers plot beside the home kinds, so land without a house has titles of its own. An adjective
 * before {bolig} takes {t} only where its form changes: Lys{t} gives Lyst rækkehus but Lys villa,
 * while velholdt and Renoveret end in t already. The flat lines carry no {t}, so they suit nouns
 * that go with denne, such as lejlighed.
 */
export const HEADLINES: Record<HomeKind | 'plot', readonly string[]> = {
  house: [
    'Lys{t} og velholdt {bolig} i {by}',
    'Familievenlig{t} {bolig} på {areal} m² tæt på det hele',
    'Indflytningsklar{t} {bolig} på {vej}',
    'Skøn have og god plads på {vej}',
    '{Bolig} med plads til hele familien',
    'Her kan børnene gå selv til skole',
    'Rolig beliggenhed i {by}',
    '{Rum} og ugeneret have',
    'Stilren{t} {bolig} med masser af lys',
    'Attraktiv{t} {bolig} i et eftertragtet kvarter',
    'Gør plads til livet på {vej}',
    'Solrig terrasse og god kælderplads til hobbyen',
    '{En} {bolig}, der er passet på i mange år',
    'Hjemme godt – på {vej}',
    'Charme fra {aar} og nutidig komfort',
    '{Areal} m² med udsigt til grønt',
    'Jeres næste hjem i {by}?',
    'Et plan, godt lys og kort til naturen',
  ],
  flat: [
    'Lys {bolig} midt i {by}',
    '{Rum} på {areal} m² i hjertet af {by}',
    'Charmerende {bolig} med højt til loftet',
    'Byliv uden for døren, ro i gården',
    'Velindrettet {bolig} på {vej}',
    'Perfekt første {bolig}',
    'Gennemgående {bolig} med lys fra to sider',
    'Nyt køkken og gode naboer',
    'Klassisk {bolig} med stuk og plankegulve',
    'Kort til park, indkøb og god kaffe',
    'Indflytningsklar {bolig} i en velholdt ejendom',
    'Smuk udsigt over tagene i {by}',
    'God planløsning på {areal} m²',
    'Hjørnebolig med masser af vinduer',
    'Delevenlig {bolig} på {vej}',
    'Her bor du centralt og stille',
  ],
  holiday: [
    'Sommerhus tæt på stranden',
    'Hyggelig{t} {bolig} i naturskønne omgivelser',
    'Ferie hele året ved {by}',
    'Ugeneret {bolig} blandt fyrretræer',
    'Hør havet fra terrassen',
    'Plads til både familie og gæster',
    '{Grund} m² naturgrund og fred for enden af vejen',
    'Brændeovn, saltvand og lange aftener',
    '{Bolig} med anneks og solrige terrasser',
    'Det enkle sommerliv på {vej}',
    'Renoveret {bolig} klar til sæsonen',
    'Få minutter til badestrand og is',
  ],
  land: [
    'Landidyl med plads til dyr',
    '{Bolig} med marker og vid udsigt',
    'Fred, frihed og {grund} m² jord',
    'Drømmer du om heste ved huset?',
    'Smukt beliggende {bolig} ved {by}',
    'Hyggelig stuelænge og gode udbygninger',
    'Bo på landet med kort til byen',
    'Masser af plads ude og inde',
  ],
  plot: [
    'Byg jeres drømmehus i {by}',
    '{Grund} m² grund klar til byggeri',
    'Attraktiv grund på {vej}',
    'Sydvendt grund med god udsigt',
    'Sjælden mulighed i {by}',
    'Jævn grund i et roligt kvarter',
  ],
};

/**
 * After {denne} the adjective ends in -e for either gender, so denne velholdte villa and dette
 * velholdte rækkehus need no {t}. After {en} the gender shows, hence ledig{t}. Where a flat line
 * addresses the reader it says du; the other kinds say I, and a new line has to keep to the form
 * of its list.
 */
export const OPENINGS: Record<HomeKind, readonly string[]> = {
  house: [
    'På {vej} i {by} ligger {denne} velholdte {bolig} på {areal} m² med {rum}.',
    'Velkommen til {vej}, hvor I får {areal} m² fordelt på {rum} og en grund, der indbyder til leg og lange aftener.',
    'Leder I efter et hjem med plads til hverdagen? {Denne} rummelige {bolig} i {by} har det hele.',
    '{Denne} hyggelige {bolig} fra {aar} ligger tilbagetrukket på {vej} og har været holdt med omhu.',
    'I et af de mest børnevenlige kvarterer i {by} kan I nu flytte ind i {denne} lyse {bolig}.',
    'Med {areal} gennemtænkte kvadratmeter er der plads til både familieliv, hjemmearbejde og gæster.',
    'Det er ikke tit, at {en} {bolig} på {vej} bliver ledig{t}, så slå til, hvis I kan lide det, I ser.',
    'Her får I {en} {bolig} med sjæl, godt lys og en beliggenhed, som naboerne sjældent flytter fra.',
    'For enden af {vej} gemmer sig {en} {bolig}, som er større, end man skulle tro fra gaden.',
    'Fra det øjeblik I træder ind, fornemmer I roen i {denne} indbydende {bolig} fra {aar}.',
  ],
  flat: [
    'Midt i {by}, på {vej}, ligger {denne} lyse {bolig} på {areal} m².',
    '{Denne} velindrettede {bolig} udnytter hver af sine {areal} m² godt og har {rum}.',
    'Med byens caféer og butikker lige uden for døren får du her en {bolig}, der er nem at holde af.',
    'Velkommen til {vej} og til en {bolig}, hvor lyset falder ind fra morgen til aften.',
    'I en velholdt ejendom fra {aar} finder du {denne} charmerende {bolig} med {rum}.',
    'Drømmer du om at bo centralt uden at gå på kompromis med roen? Så er {denne} pæne {bolig} noget for dig.',
    'Høje paneler, gode gulve og store vinduer giver {denne} klassiske {bolig} sin helt egen stemning.',
    'Trappen op er hurtigt glemt, når du står i den lyse stue med udsigt over {vej}.',
    'Her er {areal} m² med en planløsning, der passer lige godt til parret, familien og delevennerne.',
  ],
  holiday: [
    'Ved {by} ligger {denne} hyggelige {bolig} på en naturgrund på {grund} m².',
    'Her lægger skuldrene sig, allerede når bilen drejer ind ad {vej}.',
    '{Denne} indbydende {bolig} på {areal} m² er skabt til lange somre og stille vinterweekender.',
    'Omgivet af fyr, lyng og fuglesang finder I {denne} velholdte {bolig} fra {aar}.',
    'Kort fra vandet og langt fra hverdagen – sådan er livet på {vej}.',
    'Familien har nydt stedet gennem mange år, og nu er det blevet tid til, at nye kræfter tager over.',
  ],
  land: [
    'Uden for {by} ligger {denne} smukke {bolig} omgivet af egne marker.',
    'Her får I {areal} m² stuehus og {grund} m² jord med plads til både dyr og drømme.',
    'For enden af en lang allé åbner gårdspladsen sig foran {denne} velholdte {bolig} fra {aar}.',
    'Ro, udsigt og god plads er hverdag på {vej}, men der er stadig kort til skole og indkøb.',
    'Drømmer I om frisk luft, køkkenhave og høns? {Denne} hyggelige {bolig} er klar til jer.',
  ],
};

/**
 * These speak of a home that stands and is lived in, with new paint, changed windows and present
 * owners. An unbuilt home needs STATES_BEFORE_IT_IS_BUILT instead, and the listing test refuses
 * nuværende ejere in a text for tenants. {Boligen} fills the whole subject, so villaen and
 * rækkehuset both fit.
 */
export const STATES: readonly string[] = [
  'Gulvene er nyslebne, og væggene står nymalede, så I kan flytte lige ind.',
  'Vinduerne er skiftet til lavenergiglas, og taget er gennemgået for få år siden.',
  'De nuværende ejere har løbende renoveret med respekt for det oprindelige.',
  '{Boligen} fremstår velholdt, men giver også plads til at sætte sit eget præg.',
  'Både el og vvs er opdateret, og fibernettet er lagt ind.',
  'Med lidt kærlighed kan {boligen} blive til præcis det, I går og drømmer om.',
  'De gode materialer og det solide håndværk mærkes overalt.',
  'Varmen er billig, og indeklimaet er sundt hele året.',
  'Alt er samlet på en måde, der gør hverdagen let.',
  'Her er hverken brugt for meget eller for lidt, og resultatet er et hjem, der holder.',
];

export const STATES_BEFORE_IT_IS_BUILT: readonly string[] = [
  'Byggeriet er i gang, og I kan flytte ind i {aar}.',
  'I kan stadig nå at vælge køkken, gulve og fliser, før {boligen} står færdig i {aar}.',
  '{Boligen} bygges efter de nyeste energikrav og står klar i {aar}.',
];

/**
 * No line has a word in braces, so these can be used as they are. They keep to what a small home
 * may have as well, such as a hall, a living room and one bedroom; lines that speak of several
 * rooms stand in INSIDES_WITH_ROOM.
 */
export const INSIDES: readonly string[] = [
  'Entréen har god plads til overtøj og støvler og leder videre til stuen, som er hjemmets naturlige samlingspunkt.',
  'Stuen er stor nok til både spisebord og sofagruppe og har udgang til det fri.',
  'Soveværelset ligger stille og har skabe fra gulv til loft.',
  'Store vinduer trækker lyset langt ind, også på de korte vinterdage.',
  'En brændeovn giver varme og stemning, når det blæser uden for.',
  'De brede planker og de hvide vægge binder rummene smukt sammen.',
  'Fra stuen er der kig til både køkken og udeareal, så man altid er en del af det, der sker.',
  'Loftet er højt, og rummene føles større, end tegningen fortæller.',
];

/** From four rooms on. */
export const INSIDES_WITH_ROOM: readonly string[] = [
  'Værelserne er af god størrelse og kan let bruges som kontor, når hjemmearbejdet kalder.',
  'Der er god afstand mellem børnenes og de voksnes afdeling.',
  'Et ekstra rum kan blive til gæsteværelse, atelier eller walk-in.',
  'Husets ældste barn har allerede udset sig værelset med det bedste lys.',
];

/**
 * Kitchen and bathroom lines share one list: five are about the kitchen, two about the bathroom
 * and one about both. A single draw therefore often leaves one of the rooms unmentioned. Nothing
 * here needs a terrace or a separate entrance, so the lines suit flats and houses alike.
 */
export const KITCHENS: readonly string[] = [
  'Køkkenet er fra de seneste år med hvide fronter, god bordplads og hårde hvidevarer i fin kvalitet.',
  'Køkkenet er i åben forbindelse med stuen, så kokken aldrig står alene.',
  'Køkkenet er funktionelt og pænt, og her er plads til et lille morgenbord ved vinduet.',
  'Badeværelset er nyrenoveret med gulvvarme og store, lyse fliser.',
  'Badeværelset har vaskesøjle, bruseniche og vindue, så der altid er frisk luft.',
  'Både køkken og bad er enkle og velholdte og kan bruges mange år endnu.',
  'I køkkenet mødes egetræ og stål, og der er skuffer nok til selv den ivrigste bager.',
  'Det store samtalekøkken med kogeø er husets hjerte, når der kommer gæster.',
];

/**
 * Two of the three name a bryggers and the third an exit to the terrace, which a flat can't be
 * expected to have. Together with the eight lines of KITCHENS they make eleven, so an even draw
 * lands on one of these 3 times in 11.
 */
export const KITCHENS_OF_HOUSES: readonly string[] = [
  'Bryggerset har egen indgang og gør det nemt at komme hjem med beskidte støvler.',
  'Køkkenalrummet har plads til langbord og udgang til terrassen.',
  'Ved siden af køkkenet ligger et praktisk bryggers med god skabsplads.',
];

/**
 * The satisfies clause checks that each value is a list of strings but keeps the three keys exact,
 * so looking up a misspelt key fails to compile; a plain annotation with string keys would let it
 * through. The lines under neither speak of shared things, such as courtyard, roof terrace and
 * cellar, and promise nothing that belongs to the flat alone.
 */
export const OUTSIDE_OF_FLATS = {
  balcony: [
    'Den vestvendte altan har plads til et lille bord og aftensolen.',
    'Fra altanen ser du ned over den grønne gård, hvor naboerne mødes om sommeren.',
    'Altanen ligger i læ og får sol det meste af dagen.',
    'Morgenkaffen kan drikkes på altanen med udsigt til byens tage.',
  ],
  terrace: [
    'Terrassen føles som et ekstra rum fra april til oktober.',
    'Fra stuen er der udgang til egen terrasse med plads til krukker og grill.',
    'Den private terrasse ligger ugeneret og vender mod syd.',
  ],
  neither: [
    'Gården er grøn og hyggelig med cykelparkering, borde og plads til leg.',
    'Til ejendommen hører en stor, fælles tagterrasse.',
    'I kælderen er der vaskeri, cykelrum og et tørt rum til opbevaring.',
    'Den fælles gårdhave bliver flittigt brugt af alle opgange.',
  ],
} as const satisfies Record<string, readonly string[]>;

/**
 * None of these gives the size of the lot; the line that does stands in LARGE_GARDENS. Only
 * {boligen} has to be filled in, and only in one line.
 */
export const GARDENS: readonly string[] = [
  'Haven er anlagt med græs, frugttræer og stauder, som kommer igen år efter år.',
  'Fra terrassen kan I følge solen, til den går ned bag hækken.',
  'Til {boligen} hører carport og redskabsrum, så cykler og havemøbler står tørt.',
  'Den lukkede have er tryg for både børn og hund.',
  'Flere terrasser gør det let at finde en krog i læ, uanset hvor vinden kommer fra.',
  'Bag hækken er der fred for indkig, og fuglene er de eneste, der larmer.',
];

/**
 * The list holds no limit for what counts as large, so that choice falls to the code that uses it.
 * {grund} has m² after it in the phrase and must come as a bare number: 1.200 gives Grunden på
 * 1.200 m².
 */
export const LARGE_GARDENS: readonly string[] = [
  'Grunden på {grund} m² er nem at holde og har plads til både trampolin og køkkenhave.',
  'Garagen har el og varme og kan også bruges som værksted.',
  'Et gammelt æbletræ giver skygge om sommeren og æbler om efteråret.',
  'I drivhuset kan sæsonen begynde en måned før naboens.',
];

/**
 * Beach, pines and heather take the place of the hedge and carport in GARDENS, so the two lists
 * don't mix well. The lines say man where a person is needed, never du or I, and can follow an
 * opening of either form.
 */
export const HOLIDAY_GARDENS: readonly string[] = [
  'Grunden ligger ugeneret med høje fyrretræer og lyng helt op til døren.',
  'De store terrasser ligger i læ for vinden og har sol fra morgen til aften.',
  'Et lille anneks giver plads til flere gæster eller til bøgerne.',
  'Udebruseren er kold, men uundværlig efter en dag på stranden.',
  'Der er bålplads, gynge og masser af plads til at bygge huler.',
  'Grunden på {grund} m² passer næsten sig selv.',
  'Fra terrassen kan man høre bølgerne på en stille aften.',
];

/**
 * These take a working yard for granted, with stable, barn and cobbled courtyard, so they would
 * read oddly for a plain house on a large lot. The unit is fixed in the phrase here too: 52.000
 * gives Jorden på 52.000 m².
 */
export const LAND: readonly string[] = [
  'Jorden på {grund} m² ligger samlet om bygningerne og er i dag udlagt med græs.',
  'Stalden har bokse til heste og god plads til hø på loftet.',
  'Den store lade kan bruges til værksted, maskiner eller fester.',
  'Gårdspladsen er brolagt og ligger dejligt i læ.',
  'Køkkenhaven er stor nok til, at man sjældent køber grøntsager om sommeren.',
  'Fra haven er der frit udsyn over markerne, så langt øjet rækker.',
];

/**
 * Nothing here uses {bolig}, {areal} or {aar}, since a plot has no house to describe. The first
 * line names road, town and lot size, and so can serve as the introduction that OPENINGS doesn't
 * have for plots.
 */
export const PLOTS: readonly string[] = [
  'På {vej} i {by} er der nu mulighed for at bygge på en grund på {grund} m².',
  'Grunden er jævn og byggemodnet, og der er el, vand og kloak ved skel.',
  'Grunden skråner let mod syd og giver gode muligheder for et hus med udsigt.',
  'Lokalplanen giver frie rammer for materialer og arkitektur.',
  'Der er ingen byggepligt, så I kan vente, til tegningerne er helt rigtige.',
  'Geoteknisk undersøgelse er lavet og kan ses hos mægleren.',
  'Naboerne har bygget de seneste år, og kvarteret er allerede grønt og hyggeligt.',
];

/**
 * {minutter} must be two or more, as the phrases have the plural around it. If a text is filled
 * from a single set of words, two lines give the same figure: with 7, both school and motorway are
 * 7 minutes away. Plots have no key of their own, so a home kind has to be settled for them too.
 */
export const SURROUNDINGS: Record<HomeKind, readonly string[]> = {
  house: [
    'Der er {minutter} minutter på cykel til skole, dagligvarer og sportshal.',
    '{By} har et aktivt foreningsliv, og naboskabet på vejen er godt.',
    'Skoven ligger så tæt på, at hundeturen aldrig bliver kedelig.',
    'Med bil er der {minutter} minutter til nærmeste motorvej.',
    'Børnehave, skole og bibliotek kan nås uden at krydse en stor vej.',
    'Toget holder {minutter} minutter herfra, så det er nemt at komme på arbejde.',
    'Området er kendt for sine stier, søer og legepladser.',
    '{Kommune} er en kommune, som mange børnefamilier flytter til og bliver i.',
  ],
  flat: [
    'Der er få skridt til indkøb, bus og gode spisesteder.',
    'Nærmeste park ligger {minutter} minutters gang herfra.',
    'På {minutter} minutter cykler du til centrum.',
    'Kvarteret er levende om dagen og roligt om natten.',
    'Her kan bilen undværes, men der er parkering på gaden til gæsterne.',
    'Skoler og institutioner ligger lige rundt om hjørnet.',
    'Havnen og vandet er aldrig langt væk, når man bor i {by}.',
  ],
  holiday: [
    'Stranden ligger {minutter} minutters gang ad en sandet sti.',
    'I {by} finder I røgeri, bager, ishus og dagligvarer.',
    'Området er fuldt af cykelstier, bakker og gode fiskepladser.',
    'Om vinteren er der stille, og det er mindst lige så godt.',
    'Der er {minutter} minutter til golf, minigolf og svømmehal.',
  ],
  land: [
    'Til {by} er der {minutter} minutter i bil, og skolebussen holder ved vejen.',
    'Naturen begynder ved hoveddøren, og naboerne er der, når man har brug for dem.',
    'Landsbyen har købmand, forsamlingshus og et stærkt sammenhold.',
    'Ridestier og små veje gør området oplagt for heste- og cykelfolk.',
  ],
};

/**
 * These offer a viewing and a salgsopstilling, so they suit a home that is for sale and can be
 * seen. The listing test refuses that word in a text for tenants, so a rental has to end with
 * other lines, such as RENTAL_CLOSINGS.
 */
export const CLOSINGS: readonly string[] = [
  'Ring og aftal en fremvisning – {boligen} skal opleves.',
  'Kom forbi og mærk stemningen selv.',
  'Vi glæder os til at vise jer rundt.',
  'Er I nysgerrige? Så ligger salgsopstillingen klar til jer.',
  'Tag familien med, når I kommer og ser {boligen}.',
  'Kontakt os for flere oplysninger, tegninger og en uforpligtende snak.',
  'Book en tid, der passer jer – også aften og weekend.',
];

export const RENTAL_CLOSINGS: readonly string[] = [
  'Skriv kort om dig selv, når du svarer, så vender vi hurtigt tilbage.',
  'Der er adgang til vaskeri, og forbrug afregnes efter måler.',
  'Lejeren overtager {boligen} nymalet og rengjort.',
  'Fremvisning sker efter aftale, og vi svarer inden for et par dage.',
  'Udlejeren bor i nærheden og hjælper gerne med det praktiske.',
];
