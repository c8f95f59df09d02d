/**
 * Denmark's municipalities by province, with their postal districts.
 *
 * A row reads: code, name, thousands of inhabitants, thousands of kroner per square metre of an ordinary
 * house, income tax; then the districts, each "zip name", optionally followed by
 *   =Town        the town's name in the list of towns, where it is spelled otherwise
 *   /Place       a place of its own inside the postal district, also named as in the list of towns
 *   @lat,lon*n   position and thousands of inhabitants, where the list of towns doesn't have them
 *   !            mostly flats
 *   ~            mostly, or among others, holiday houses
 */
export const PROVINCES: Record<string, { region: string; municipalities: string }> = {
  'Byen København': {
    region: 'Hovedstaden',
    municipalities: `
101|København|667|57|23.5|1050-1473 København K/Indre By@55.6815,12.5775*30!; 1050-1473 København K/Christianshavn@55.6735,12.5920*10!; 1550-1799 København V/Vesterbro@55.6690,12.5500*60!; 2100 København Ø/Østerbro@55.7080,12.5740*80!; 2200 København N/Nørrebro@55.6960,12.5480*80!; 2300 København S/Amager@55.6560,12.6010*100!; 2400 København NV/Nordvest@55.7080,12.5320*50!; 2450 København SV/Sydhavnen@55.6490,12.5400*25!; 2500 Valby@55.6630,12.5000*60; 2700 Brønshøj@55.7060,12.4930*45; 2720 Vanløse
147|Frederiksberg|105|68|24.57|1800-1978 Frederiksberg C@55.6765,12.5440*20!; 2000 Frederiksberg@55.6810,12.5230*80!
155|Dragør|14|46|24.8|2791 Dragør
185|Tårnby|43|45|23.1|2770 Kastrup@55.6320,12.6350*30`,
  },
  'Københavns omegn': {
    region: 'Hovedstaden',
    municipalities: `
165|Albertslund|28|33|25.6|2620 Albertslund
151|Ballerup|51|36|25.5|2750 Ballerup; 2760 Måløv; 2740 Skovlunde@55.7230,12.4020*12
153|Brøndby|39|36|24.3|2605 Brøndby@55.6480,12.4180*20; 2660 Brøndby Strand@55.6220,12.4240*15
157|Gentofte|75|69|24.14|2900 Hellerup@55.7300,12.5670*20; 2920 Charlottenlund@55.7530,12.5720*15; 2820 Gentofte@55.7500,12.5450*12; 2870 Dyssegård@55.7330,12.5350*6; 2930 Klampenborg@55.7700,12.5760*5
159|Gladsaxe|70|45|23.6|2860 Søborg@55.7340,12.5050*30; 2880 Bagsværd@55.7630,12.4530*20
161|Glostrup|24|36|24.6|2600 Glostrup
163|Herlev|30|40|23.7|2730 Herlev@55.7240,12.4400*28
167|Hvidovre|54|38|25.4|2650 Hvidovre
169|Høje-Taastrup|58|31|24.6|2630 Taastrup; 2640 Hedehusene@55.6480,12.1980*12; 2640 Hedehusene/Fløng
183|Ishøj|24|31|25|2635 Ishøj
173|Lyngby-Taarbæk|59|54|24.4|2800 Kongens Lyngby@55.7700,12.5040*35; 2830 Virum@55.7930,12.4720*15
175|Rødovre|44|41|25.7|2610 Rødovre
187|Vallensbæk|17|37|25.6|2625 Vallensbæk; 2665 Vallensbæk Strand@55.6200,12.3830*8`,
  },
  Nordsjælland: {
    region: 'Hovedstaden',
    municipalities: `
201|Allerød|26|37|25.3|3450 Allerød@55.8710,12.3560*16; 3540 Lynge; 3450 Allerød/Blovstrød
240|Egedal|45|32|25.7|3650 Ølstykke; 3660 Stenløse; 2765 Smørum@55.7420,12.3020*10; 3660 Stenløse/Ganløse; 3670 Veksø Sjælland=Veksø
210|Fredensborg|42|36|25.3|3480 Fredensborg; 3050 Humlebæk; 2990 Nivå; 2980 Kokkedal@55.9120,12.4970*10
250|Frederikssund|46|24|25.6|3600 Frederikssund; 3550 Slangerup; 3630 Jægerspris~; 4050 Skibby
190|Furesø|42|41|24.88|3520 Farum; 3500 Værløse
270|Gribskov|42|27|25.4|3200 Helsinge; 3250 Gilleleje~; 3230 Græsted; 3210 Vejby@56.0700,12.1480*1.9~; 3220 Tisvildeleje@56.0500,12.0900*1.6~; 3120 Dronningmølle@56.0900,12.3800*1.2~
260|Halsnæs|31|22|25.7|3300 Frederiksværk; 3390 Hundested~; 3360 Liseleje~; 3370 Melby@55.9950,11.9800*1.2~
217|Helsingør|64|34|25.8|3000 Helsingør; 3060 Espergærde; 3100 Hornbæk~; 3150 Hellebæk
219|Hillerød|54|33|25.6|3400 Hillerød; 3320 Skævinge; 3480 Fredensborg/Nødebo
223|Hørsholm|25|45|23.7|2970 Hørsholm
230|Rudersdal|57|51|23.47|3460 Birkerød; 2840 Holte@55.8150,12.4710*14; 2950 Vedbæk/Trørød; 2850 Nærum@55.8160,12.5290*6`,
  },
  Bornholm: {
    region: 'Hovedstaden',
    municipalities: `
400|Bornholm|39|11|26.2|3700 Rønne; 3730 Nexø~; 3720 Aakirkeby=Åkirkeby; 3760 Gudhjem@55.2050,14.9600*0.8~; 3770 Allinge@55.2700,14.7950*1.6~; 3790 Hasle@55.1820,14.7150*1.6; 3740 Svaneke@55.1330,15.1300*1.1~`,
  },
  Østsjælland: {
    region: 'Sjælland',
    municipalities: `
253|Greve|52|34|24.1|2670 Greve; 4030 Tune; 2690 Karlslunde@55.5640,12.2400*9
259|Køge|63|27|25.26|4600 Køge; 4140 Borup; 4632 Bjæverskov; 4623 Lille Skensved@55.5180,12.1460*2.7; 4681 Herfølge@55.4180,12.1560*5
350|Lejre|29|22|25.31|4330 Hvalsø=Kirke Hvalsø; 4320 Lejre; 4070 Kirke Hyllinge@55.7080,11.9050*2.6~; 4320 Lejre/Osted
265|Roskilde|91|34|25.2|4000 Roskilde; 4040 Jyllinge; 4000 Roskilde/Svogerslev; 4130 Viby Sjælland@55.5500,12.0230*4.5; 4000 Roskilde/Vindinge; 4000 Roskilde/Gundsømagle
269|Solrød|24|35|24.3|2680 Solrød Strand; 4622 Havdrup`,
  },
  'Vest- og Sydsjælland': {
    region: 'Sjælland',
    municipalities: `
320|Faxe|37|15|25.8|4690 Haslev; 4640 Faxe; 4654 Faxe Ladeplads; 4683 Rønnede
376|Guldborgsund|59|10|25.8|4800 Nykøbing F=Nykøbing Falster; 4990 Sakskøbing; 4850 Stubbekøbing; 4840 Nørre Alslev; 4873 Væggerløse@54.6950,11.9450*2.6~; 4800 Nykøbing F/Sundby
316|Holbæk|74|18|25.3|4300 Holbæk; 4450 Jyderup; 4340 Tølløse; 4390 Vipperød; 4520 Svinninge
326|Kalundborg|48|12|24.2|4400 Kalundborg; 4270 Høng; 4281 Gørlev; 4470 Svebølle; 4593 Eskebjerg@55.7050,11.3150*0.9~
360|Lolland|39|6|26.3|4900 Nakskov; 4930 Maribo; 4970 Rødby; 4970 Rødby/Rødbyhavn; 4960 Holeby
370|Næstved|84|16|25|4700 Næstved; 4684 Holmegaard=Fensmark; 4250 Fuglebjerg; 4736 Karrebæksminde@55.1800,11.6500*1.9~
306|Odsherred|33|15|26.6|4500 Nykøbing Sj=Nykøbing Sjælland~; 4550 Asnæs; 4534 Hørve; 4560 Vig@55.8480,11.5840*1.5~; 4573 Højby@55.9130,11.5990*1.4~; 4581 Rørvig@55.9420,11.7600*1.1~; 4583 Sjællands Odde@55.9700,11.3700*0.9~; 4540 Fårevejle@55.8120,11.4380*1.9~
329|Ringsted|36|19|26.1|4100 Ringsted
330|Slagelse|80|14|26.1|4200 Slagelse; 4220 Korsør; 4230 Skælskør; 4241 Vemmelev=Forlev
340|Sorø|30|17|26.3|4180 Sorø; 4293 Dianalund; 4295 Stenlille
336|Stevns|23|17|26|4660 Store Heddinge; 4600 Køge/Strøby Egede; 4652 Hårlev; 4673 Rødvig Stevns=Rødvig~
390|Vordingborg|45|12|25.8|4760 Vordingborg; 4720 Præstø; 4780 Stege~; 4760 Vordingborg/Nyråd; 4760 Vordingborg/Ørslev`,
  },
  Fyn: {
    region: 'Syddanmark',
    municipalities: `
420|Assens|41|10|26.1|5610 Assens; 5620 Glamsbjerg; 5683 Haarby=Hårby; 5560 Aarup=Årup; 5690 Tommerup; 5690 Tommerup/Tommerup Stationsby; 5492 Vissenbjerg
430|Faaborg-Midtfyn|52|11|26.1|5600 Faaborg~; 5750 Ringe; 5792 Årslev
440|Kerteminde|24|14|26.1|5300 Kerteminde~; 5330 Munkebo; 5550 Langeskov
482|Langeland|12|7|26.3|5900 Rudkøbing~
410|Middelfart|39|16|25.8|5500 Middelfart; 5500 Middelfart/Strib; 5592 Ejby@55.4310,9.9290*2; 5464 Brenderup Fyn=Brenderup; 5580 Nørre Aaby=Nørre Åby
480|Nordfyns|30|11|26|5450 Otterup~; 5400 Bogense; 5471 Søndersø
450|Nyborg|32|13|26.4|5800 Nyborg; 5540 Ullerslev
461|Odense|209|24|25.5|5000 Odense C@55.3960,10.3880*40!; 5200 Odense V@55.3980,10.3400*25; 5210 Odense NV@55.4220,10.3400*15; 5220 Odense SØ@55.3760,10.4350*22; 5230 Odense M@55.3740,10.4050*20; 5240 Odense NØ@55.4080,10.4250*22; 5250 Odense SV@55.3700,10.3400*16; 5260 Odense S/Højby@55.3290,10.4410*4.4; 5270 Odense N/Stige; 5250 Odense SV/Bellinge; 5220 Odense SØ/Neder Holluf; 5320 Agedrup=Bullerup; 5240 Odense NØ/Seden
479|Svendborg|60|15|26.8|5700 Svendborg; 5762 Vester Skerninge=Vester-Skerninge
492|Ærø|6|9|26.1|5970 Ærøskøbing~; 5960 Marstal~`,
  },
  Sydjylland: {
    region: 'Syddanmark',
    municipalities: `
530|Billund|27|13|24|7190 Billund; 7200 Grindsted
561|Esbjerg|116|15|26.1|6700 Esbjerg@55.4720,8.4560*35!; 6705 Esbjerg Ø@55.4800,8.4950*18; 6710 Esbjerg V@55.4950,8.4200*12; 6715 Esbjerg N@55.5100,8.4500*12; 6760 Ribe; 6740 Bramming; 6731 Tjæreborg
563|Fanø|3|25|26.1|6720 Fanø=Nordby~
607|Fredericia|53|16|25.5|7000 Fredericia; 7000 Fredericia/Taulov; 7000 Fredericia/Snoghøj
510|Haderslev|55|10|26.3|6100 Haderslev; 6500 Vojens; 6510 Gram; 6100 Haderslev/Starup
621|Kolding|95|18|25.5|6000 Kolding; 6070 Christiansfeld; 6580 Vamdrup; 6640 Lunderskov; 6091 Bjert=Sønder Bjert
540|Sønderborg|73|11|25.7|6400 Sønderborg; 6430 Nordborg; 6300 Gråsten; 6310 Broager; 6440 Augustenborg; 6400 Sønderborg/Dybbøl; 6470 Sydals=Høruphav~; 6430 Nordborg/Guderup
550|Tønder|36|7|25.3|6270 Tønder; 6520 Toftlund; 6240 Løgumkloster; 6780 Skærbæk=Skaerbaek; 6792 Rømø@55.1300,8.5350*0.6~
573|Varde|49|12|25.1|6800 Varde; 6870 Ølgod; 6840 Oksbøl; 6857 Blåvand@55.5600,8.1400*0.6~; 6854 Henne@55.7300,8.2200*0.6~; 6830 Nørre Nebel@55.7780,8.3030*1.3~
575|Vejen|43|11|25.8|6600 Vejen; 6650 Brørup; 6670 Holsted; 6630 Rødding
630|Vejle|121|21|23.4|7100 Vejle; 7323 Give; 7300 Jelling; 7080 Børkop; 6040 Egtved; 7080 Børkop/Brejning; 7120 Vejle Øst@55.7200,9.5850*6
580|Aabenraa|59|9|25.6|6200 Aabenraa; 6230 Rødekro; 6330 Padborg; 6360 Tinglev; 6200 Aabenraa/Løjt Kirkeby; 6340 Kruså`,
  },
  Østjylland: {
    region: 'Midtjylland',
    municipalities: `
710|Favrskov|50|21|25.7|8382 Hinnerup; 8370 Hadsten; 8450 Hammel; 8860 Ulstrup; 8382 Hinnerup/Søften
766|Hedensted|48|16|25.4|8722 Hedensted; 7130 Juelsminde~; 7160 Tørring; 8783 Hornsyld
615|Horsens|97|20|25.69|8700 Horsens; 8740 Brædstrup
707|Norddjurs|37|10|26|8500 Grenaa; 8963 Auning; 8961 Allingåbro; 8585 Glesborg@56.4700,10.7200*0.8~
727|Odder|24|21|25.1|8300 Odder~
730|Randers|100|16|26|8900 Randers C@56.4610,10.0360*22!; 8920 Randers NV@56.4750,9.9950*14; 8930 Randers NØ@56.4800,10.0700*14; 8940 Randers SV@56.4400,10.0050*10; 8960 Randers SØ=Assentoft; 8870 Langå; 8981 Spentrup
741|Samsø|4|13|25.9|8305 Samsø@55.8320,10.6020*1.2~
740|Silkeborg|102|22|25.5|8600 Silkeborg; 8620 Kjellerup; 8600 Silkeborg/Svejbæk; 8600 Silkeborg/Virklund
746|Skanderborg|66|25|26|8660 Skanderborg; 8680 Ry; 8362 Hørning; 8464 Galten; 8660 Skanderborg/Stilling; 8464 Galten/Skovby
706|Syddjurs|44|17|25.9|8400 Ebeltoft~; 8543 Hornslet; 8410 Rønde; 8550 Ryomgård; 8420 Knebel@56.2150,10.4900*0.7~
751|Aarhus|373|36|24.52|8000 Aarhus C@56.1560,10.2010*65!; 8200 Aarhus N@56.1800,10.1900*40; 8210 Aarhus V@56.1720,10.1480*25; 8220 Brabrand@56.1520,10.1150*25; 8230 Åbyhøj@56.1520,10.1650*15; 8240 Risskov@56.1920,10.2250*22; 8250 Egå@56.2130,10.2600*10; 8260 Viby J@56.1260,10.1560*25; 8270 Højbjerg@56.1130,10.1930*20; 8310 Tranbjerg J=Tranbjerg; 8320 Mårslet; 8330 Beder; 8340 Malling; 8355 Solbjerg; 8361 Hasselager=Kolt; 8462 Harlev J=Framlev; 8471 Sabro; 8380 Trige; 8520 Lystrup; 8530 Hjortshøj; 8541 Skødstrup=Løgten; 8260 Viby J/Stavtrup`,
  },
  Vestjylland: {
    region: 'Midtjylland',
    municipalities: `
657|Herning|90|15|25.4|7400 Herning; 7480 Vildbjerg; 7490 Aulum=Avlum; 7451 Sunds; 7400 Herning/Snejbjerg; 7400 Herning/Lind; 7400 Herning/Gjellerup; 7400 Herning/Hammerum; 6933 Kibæk
661|Holstebro|59|13|25.5|7500 Holstebro; 7830 Vinderup; 6990 Ulfborg~
756|Ikast-Brande|43|13|25.1|7430 Ikast; 7330 Brande; 7441 Bording=Bording Kirkeby
665|Lemvig|19|7|25.8|7620 Lemvig; 7680 Thyborøn~; 7673 Harboøre
760|Ringkøbing-Skjern|56|11|25|6950 Ringkøbing~; 6900 Skjern; 6880 Tarm; 6920 Videbæk; 6960 Hvide Sande~; 6893 Hemmet@55.8550,8.4000*0.6~
779|Skive|45|9|25.5|7800 Skive; 7850 Stoholm Jyll=Stoholm
671|Struer|21|9|25.5|7600 Struer
791|Viborg|98|16|25.8|8800 Viborg; 8850 Bjerringbro; 7470 Karup J=Karup`,
  },
  Nordjylland: {
    region: 'Nordjylland',
    municipalities: `
810|Brønderslev|37|11|26.5|9700 Brønderslev; 9330 Dronninglund; 9320 Hjallerup
813|Frederikshavn|58|10|26.2|9900 Frederikshavn; 9990 Skagen~; 9300 Sæby~; 9970 Strandby
860|Hjørring|63|10|26.2|9800 Hjørring; 9850 Hirtshals~; 9480 Løkken@57.3680,9.7250*1.6~; 9760 Vrå; 9870 Sindal; 9830 Tårs
849|Jammerbugt|38|11|25.7|9440 Aabybro=Åbybro; 9460 Brovst; 9690 Fjerritslev; 9490 Pandrup; 9490 Pandrup/Kås; 9492 Blokhus@57.2470,9.6000*0.7~
825|Læsø|2|10|26.5|9940 Læsø@57.2650,11.0000*0.9~
846|Mariagerfjord|41|11|25.9|9500 Hobro; 9560 Hadsund~; 9550 Mariager; 9510 Arden
773|Morsø|20|7|25.8|7900 Nykøbing M=Nykøbing Mors
840|Rebild|31|16|25.83|9530 Støvring; 9520 Skørping
787|Thisted|43|8|25.5|7700 Thisted; 7760 Hurup Thy=Hurup; 7730 Hanstholm~; 7700 Thisted/Klitmøller@57.0400,8.5050*0.9~
820|Vesthimmerlands|36|9|27|9600 Aars; 9670 Løgstør~; 9640 Farsø; 9620 Aalestrup=Ålestrup
851|Aalborg|223|23|25.6|9000 Aalborg@57.0430,9.9200*60!; 9200 Aalborg SV@57.0170,9.8850*20; 9210 Aalborg SØ@57.0210,9.9600*22; 9220 Aalborg Øst@57.0330,9.9900*12; 9400 Nørresundby@57.0680,9.9220*22; 9230 Svenstrup J=Svenstrup; 9240 Nibe; 9260 Gistrup; 9270 Klarup; 9280 Storvorde; 9310 Vodskov; 9370 Hals~; 9430 Vadum; 9200 Aalborg SV/Frejlev; 9380 Vestbjerg; 9362 Gandrup=Vester Hassing`,
  },
};
