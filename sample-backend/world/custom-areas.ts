/** Areas that people know by a name but that no border follows, by their municipalities. */
export const CUSTOM_AREAS: readonly {
  customAreaID: string;
  name: string;
  municipalities: readonly string[];
}[] = [
  {
    customAreaID: 'storkoebenhavn',
    name: 'Storkøbenhavn',
    municipalities:
      'København, Frederiksberg, Tårnby, Dragør, Albertslund, Ballerup, Brøndby, Gentofte, Gladsaxe, Glostrup, Herlev, Hvidovre, Høje-Taastrup, Ishøj, Lyngby-Taarbæk, Rødovre, Vallensbæk'.split(
        ', ',
      ),
  },
  {
    customAreaID: 'whiskybaeltet',
    name: 'Whiskybæltet',
    municipalities: ['Gentofte', 'Lyngby-Taarbæk', 'Rudersdal', 'Hørsholm'],
  },
  {
    customAreaID: 'vestkysten',
    name: 'Vestkysten',
    municipalities: ['Fanø', 'Varde', 'Ringkøbing-Skjern', 'Holstebro', 'Lemvig', 'Thisted', 'Jammerbugt'],
  },
  {
    customAreaID: 'trekantomraadet',
    name: 'Trekantområdet',
    municipalities: ['Vejle', 'Kolding', 'Fredericia', 'Middelfart', 'Billund', 'Haderslev', 'Vejen'],
  },
  {
    customAreaID: 'det-sydfynske-oehav',
    name: 'Det Sydfynske Øhav',
    municipalities: ['Svendborg', 'Faaborg-Midtfyn', 'Langeland', 'Ærø'],
  },
];
