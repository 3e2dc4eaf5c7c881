/** Each neighbourhood takes its street names from one theme, in the form that goes before "straat" or "laan". */
export const streetThemes = {
  trades:
    'Bakkers Blikslagers Boekbinders Brouwers Ciseleurs Drogisten Drukkers Glazenmakers Goudtrekkers Haringkopers Hoedenmakers Kaarsen Klokkengieters Knopenmakers Koekbakkers Korenmeters Leertouwers Linnenwevers Lombard Mandenmakers Messenmakers Muntmeesters Olieslagers Pasteibakkers Pottenbakkers Pruikenmakers Ramenlappers Schrijnwerkers Spekslagers Speldenmakers Tingieters Vergulders Viltmakers Volders Waagmeesters Wijnkopers Zadelmakers Zeepzieders Zilversmids',
  cloth:
    'Baaien Bombazijn Brokaat Damast Draperie Fluweel Garen Gobelin Katoen Kant Laken Linnen Nappen Satijn Serge Spoel Tapijt Trijp Weefgetouw Wollen Zijde Passement Borduur',
  coins:
    'Daalder Dubbeltjes Dukaten Duiten Florijn Gulden Kwartjes Munt Oort Penning Rijksdaalder Schelling Schild Stuiver Zilverling Wissel Geldkist Balans',
  bells:
    'Beiaard Carillon Galm Haantjes Klepel Klokken Koster Luidklok Orgel Psalter Toren Torenwachters Trappen Uurwerk Wijzerplaat Windhaan Wachters Lantaarn',
  metals:
    'Aambeeld Blaasbalg Brons IJzer Gietijzer Hamer Klinknagel Koper Kwikzilver Lood Messing Nikkel Smeltkroes Staal Tin Vijl Vonken Zink',
  kitchen:
    'Braadpan Deegrol Garde Gietkan Juskom Kannen Kandij Kolenkit Komfoor Lepel Mortier Pollepel Schuimspaan Stoof Suikerpot Theebus Vergiet Vijzel Wafelijzer Zeef',
  sails:
    'Bezaan Boegspriet Fok Gaffel Giek Grootzeil Kluiver Latijn Marszeil Mast Schoot Spinaker Stagzeil Topzeil Vlaggenmast Wimpel Zeildoek Want',
  knots:
    'Achtknoop Anker Bolder Dommekracht Kabel Katrol Ketting Kikker Lier Mastworp Paalsteek Schoteinde Takel Tros Werplijn Windas Touwladder',
  horses:
    'Draver Galop Hackney Halster Hengsten Hoefsmid Karren Koetsen Kordewagen Manege Merrie Paardentram Ponywagen Ruiter Sjees Stijgbeugel Teugel Tilbury Veulen Zadel',
  grains:
    'Boekweit Dorsvloer Garven Gerst Gierst Haver Hooischelf Hooivork Korenaar Korenbloem Maaiers Oogst Rogge Schoven Sikkel Spelt Stoppel Tarwe Vlas Wan Zeis Zaaiers',
  vegetables:
    'Andijvie Artisjok Augurk Bietenveld Bonenstaak Erwten Kervel Knolraap Koolzaad Kropsla Meloen Pastinaak Pompoen Postelein Prei Radijs Rammenas Schorseneer Selderij Snijbiet Spinazie Venkel',
  animals:
    'Bever Bunzing Dassen Eekhoorn Egel Everzwijn Fret Hermelijn Marter Otter Reebok Ree Spitsmuis Vossen Wezel Wolven Zwijnen Hertshoorn Relmuis Hazelmuis',
  fish: 'Aal Baars Brasem Elft Elrits Forel Grondel Houting Karper Kwabaal Meerval Paling Prik Snoek Spiering Steur Stekelbaars Voorn Winde Zalm Zeelt Fuiken',
  stars:
    'Avondster Cassiopeia Deneb Dageraad Eclips Komeet Lier Maansikkel Melkweg Meteoor Nevel Noorderlicht Nova Parallax Poolster Satelliet Sirius Telescoop Wega Zenit Zonnewijzer Zodiak Pulsar Schemer',
  bees: 'Bijen Bloesem Hommel Honing Imker Klaver Koninginne Korf Linde Nectar Raten Stuifmeel Tijm Was Zwerm Phacelia Mede Goudsbloem Darren',
  shrubs:
    'Berberis Brem Buxus Gagel Gaspeldoorn Hulst Jeneverbes Kamperfoelie Kardinaalsmuts Kornoelje Liguster Meidoorn Mispel Sering Sleedoorn Struikhei Vlier Vuurdoorn Wegedoorn Zuurbes Krenten Hazelaar',
  ferns:
    'Adelaarsvaren Dubbelloof Eikvaren Haarmos Koningsvaren Levermos Maanvaren Moeras Niervaren Paardenstaart Schubvaren Streepvaren Sterrenmos Tongvaren Veenmos Wolfsklauw',
  flowers:
    'Akelei Anemoon Bolderik Boterbloem Duizendblad Ereprijs Gentiaan Guichelheil Hondsroos Kaasjeskruid Kamille Klaproos Leeuwenbek Madelief Margriet Ooievaarsbek Pinksterbloem Reseda Silene Viooltjes Wikke Zonneroosje Zuring',
  compass:
    'Almanak Astrolabium Baken Dieplood Globe Graadboog Horizon Jakobsstaf Kaarten Kijker Koers Logboek Loodslijn Meridiaan Octant Passer Peilglas Poolshoogte Stuurwiel Zandloper Zeekaart',
  winds:
    'Bries Dooi Föhn Hagel Herfstwind Mistral Moesson Oostenwind Passaat Regenboog Rijp Sirocco Storm Tij Vlaag Windvaan Windstilte Wolken Zefier Zomerwind Dauw Onweer Zuidenwind',
  swallows:
    'Boerenzwaluw Gierzwaluw Huiszwaluw Kwikstaart Leeuwerik Nestkast Oeverzwaluw Pieper Putter Sijs Spreeuwen Tapuit Torenvalk Vink Winterkoning Zwaluwstaart',
  herons:
    'Aalscholver Bergeend Dodaars Fuut Grutto Ibis Kievit Kluut Lepelaar Meerkoet Ooievaar Purperreiger Roerdomp Scholekster Slobeend Smient Steltloper Tureluur Waterhoen Watersnip Wulp Zilverreiger',
  songbirds:
    'Beflijster Braamsluiper Fitis Fluiter Goudvink Grasmus Heggenmus Karekiet Koekoek Kramsvogel Lijster Merel Nachtegaal Roodborst Sprinkhaanzanger Spotvogel Tjiftjaf Tuinfluiter Zanglijster Zwartkop',
  ropes:
    'Breeuwers Hennep Kaapstander Kalfaat Kielbalk Lijnbaan Mastenmakers Pek Spanten Teer Touwbaan Touwdraaiers Scheepstimmer Sleephelling Vletten Werf',
  spices:
    'Anijs Foelie Galanga Gember Indigo Kaneel Kardemom Karwij Komijn Koriander Kruidnagel Kurkuma Laurier Mosterd Muskaat Peper Saffraan Sandelhout Thee Vanille',
  cargo:
    'Balen Container Elevator Havenmeester Hijskraan Kade Kolen Laadklep Loods Losplaats Overslag Palletten Silo Stuwadoors Tonnen Vemen Zakkendragers',
  apples:
    'Bellefleur Boskriek Dijkmanszoet Goudreinet Herfstappel Keuleman Pippeling Reinette Sterappel Vleesappel Winterappel Zoetappel Zomerappel Zuurappel',
  pears:
    'Bergamot Beurré Conference Gieser Juttepeer Kalebas Maagdenpeer Pondspeer Saffier Stoofpeer Suikerpeer Triomf Wijnpeer Winterjan Zomerpeer',
  plums:
    'Abrikozen Amandel Eierpruim Kersen Kriek Kroosjes Mirabel Morellen Nectarine Perzik Pruimen Sleepruim Vijgen Walnoten Kweepeer Moerbei',
  waterplants:
    'Dotterbloem Egelskop Kalmoes Kikkerbeet Kroos Krabbenscheer Lisdodde Mattenbies Pijlkruid Plomp Riet Rietgras Waterlelie Watermunt Waterviolier Zegge Zwanenbloem Waterweegbree',
  willows:
    'Abeel Berken Beuken Elzen Essen Esdoorn Haagbeuk Iepen Kastanje Knotwilg Lijsterbes Olmen Plataan Populieren Ratelpopulier Schietwilg Spar Taxus Treurwilg Wilgen Zilverden Zomereik',
  cheeses:
    'Boterkarn Boterwaag Graskaas Hooiland Kaaspers Karnemelk Melkbus Melkmeisjes Stremsel Veehouders Wei Weiland Zuivel Klompen Kalveren Roomijs',
  hares:
    'Hazenleger Hazensprong Klaverveld Konijnen Lamprei Rammelaar Veldmuis Wildwissel Zandpad Heide Stuifzand Jeneverheuvel',
  mills:
    'Bovenkruier Grondzeiler Korenmolen Kruirad Maalsteen Molenaars Molenwiek Oliemolen Papiermolen Poldermolen Rosmolen Standerdmolen Stellingmolen Tjasker Watermolen Wipmolen Zaagmolen',
  shells:
    'Alikruik Branding Duinroos Gaper Helmgras Jutters Kokkel Krab Meeuwen Nonnetje Schelpen Strandloper Wadpier Wulken Zeehonden Zeekool Zeester Zeewier',
} as const;

export type Theme = keyof typeof streetThemes;
