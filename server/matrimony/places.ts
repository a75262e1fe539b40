/*
 * Flattens a nested table of countries, states and cities into three lists when the module loads.
 * Each list numbers its own rows from 1, and the rows of states and cities carry the ids of what
 * they lie in, so that later questions need only ids and not the table. The order matters:
 * countries are numbered first, and the loop then adds each state just before its cities. The
 * towns of the sample members are gathered before the table, which contains them as the cities of
 * one state. statesOf and isIn read the finished lists.
 */
import { people } from '../people.ts';

/** The towns of the sample members, which are in an invented county. */
const ownTowns = [...new Set(people.map(({ town }) => town))].sort().join();

/** The countries with their states and cities. Some countries have cities, but no states. */
const table: Record<string, Record<string, string> | string> = {
  Australia: {
    'Australian Capital Territory': 'Canberra',
    'New South Wales': 'Newcastle,Sydney,Wollongong',
    'Northern Territory': 'Alice Springs,Darwin',
    Queensland: 'Brisbane,Cairns,Townsville',
    'South Australia': 'Adelaide,Mount Gambier',
    Tasmania: 'Hobart,Launceston',
    Victoria: 'Ballarat,Geelong,Melbourne',
    'Western Australia': 'Bunbury,Fremantle,Perth',
  },
  Austria: {
    Carinthia: 'Klagenfurt,Villach',
    Salzburg: 'Hallein,Salzburg',
    Styria: 'Graz,Leoben',
    Tyrol: 'Innsbruck,Kufstein',
    'Upper Austria': 'Linz,Steyr,Wels',
    Vienna: 'Vienna',
  },
  Brazil: {
    Bahia: 'Feira de Santana,Ilhéus,Salvador',
    Ceará: 'Fortaleza,Sobral',
    'Minas Gerais': 'Belo Horizonte,Ouro Preto,Uberlândia',
    Paraná: 'Curitiba,Londrina,Maringá',
    Pernambuco: 'Caruaru,Olinda,Recife',
    'Rio de Janeiro': 'Niterói,Petrópolis,Rio de Janeiro',
    'São Paulo': 'Campinas,Santos,São Paulo',
  },
  Canada: {
    Alberta: 'Calgary,Edmonton,Lethbridge',
    'British Columbia': 'Kelowna,Vancouver,Victoria',
    Manitoba: 'Brandon,Winnipeg',
    'Nova Scotia': 'Halifax,Truro',
    Ontario: 'Hamilton,Ottawa,Toronto',
    Quebec: 'Montreal,Quebec City,Sherbrooke',
  },
  Ethiopia: {
    'Addis Ababa': 'Addis Ababa',
    Amhara: 'Bahir Dar,Dessie,Gondar,Lalibela',
    Oromia: 'Adama,Bishoftu,Jimma',
    Tigray: 'Adwa,Axum,Mekelle',
  },
  France: {
    Brittany: 'Brest,Quimper,Rennes',
    'Grand Est': 'Metz,Reims,Strasbourg',
    'Hauts-de-France': 'Amiens,Calais,Lille',
    'Île-de-France': 'Paris,Versailles',
    Occitania: 'Montpellier,Nîmes,Toulouse',
    'Provence-Alpes-Côte d’Azur': 'Avignon,Marseille,Nice',
  },
  Germany: {
    'Baden-Württemberg': 'Freiburg,Heidelberg,Stuttgart',
    Bavaria: 'Augsburg,Munich,Nuremberg',
    Berlin: 'Berlin',
    Hamburg: 'Hamburg',
    Hesse: 'Frankfurt,Kassel,Wiesbaden',
    'Lower Saxony': 'Göttingen,Hanover,Oldenburg',
    'North Rhine-Westphalia': 'Cologne,Dortmund,Düsseldorf',
    Saxony: 'Chemnitz,Dresden,Leipzig',
    Thuringia: 'Eisenach,Erfurt,Weimar',
  },
  Ghana: {
    Ashanti: 'Kumasi,Obuasi',
    Central: 'Cape Coast,Winneba',
    Eastern: 'Koforidua,Nkawkaw',
    'Greater Accra': 'Accra,Tema',
    Northern: 'Tamale,Yendi',
    Volta: 'Ho,Keta',
  },
  India: {
    'Andhra Pradesh': 'Guntur,Nellore,Tirupati,Vijayawada,Visakhapatnam',
    'Arunachal Pradesh': 'Itanagar,Pasighat,Tawang',
    Assam: 'Dibrugarh,Guwahati,Jorhat,Silchar',
    Bihar: 'Bhagalpur,Gaya,Muzaffarpur,Patna',
    Chandigarh: 'Chandigarh',
    Chhattisgarh: 'Bhilai,Bilaspur,Raipur',
    Delhi: 'Delhi,New Delhi',
    Goa: 'Mapusa,Margao,Panaji,Vasco da Gama',
    Gujarat: 'Ahmedabad,Rajkot,Surat,Vadodara',
    Haryana: 'Ambala,Faridabad,Gurugram,Panipat',
    'Himachal Pradesh': 'Dharamshala,Manali,Shimla',
    'Jammu and Kashmir': 'Jammu,Srinagar',
    Jharkhand: 'Dhanbad,Jamshedpur,Ranchi',
    Karnataka: 'Bengaluru,Hubballi,Mangaluru,Mysuru,Udupi',
    Kerala: 'Alappuzha,Kannur,Kochi,Kollam,Kottayam,Kozhikode,Thiruvananthapuram,Thrissur',
    Ladakh: 'Kargil,Leh',
    'Madhya Pradesh': 'Bhopal,Gwalior,Indore,Jabalpur',
    Maharashtra: 'Mumbai,Nagpur,Nashik,Pune,Thane',
    Manipur: 'Churachandpur,Imphal',
    Meghalaya: 'Cherrapunji,Shillong,Tura',
    Mizoram: 'Aizawl,Champhai,Lunglei',
    Nagaland: 'Dimapur,Kohima,Mokokchung',
    Odisha: 'Bhubaneswar,Cuttack,Puri,Rourkela',
    Puducherry: 'Karaikal,Puducherry',
    Punjab: 'Amritsar,Jalandhar,Ludhiana,Patiala',
    Rajasthan: 'Ajmer,Jaipur,Jodhpur,Udaipur',
    Sikkim: 'Gangtok,Namchi',
    'Tamil Nadu': 'Chennai,Coimbatore,Madurai,Nagercoil,Salem,Thoothukudi,Tiruchirappalli,Vellore',
    Telangana: 'Hyderabad,Karimnagar,Nizamabad,Warangal',
    Tripura: 'Agartala,Udaipur',
    'Uttar Pradesh': 'Agra,Kanpur,Lucknow,Prayagraj,Varanasi',
    Uttarakhand: 'Dehradun,Haridwar,Nainital,Rishikesh',
    'West Bengal': 'Asansol,Darjeeling,Howrah,Kolkata,Siliguri',
  },
  Ireland: {
    Connacht: 'Galway,Sligo',
    Leinster: 'Drogheda,Dublin,Kilkenny',
    Munster: 'Cork,Limerick,Waterford',
    Ulster: 'Cavan,Letterkenny,Monaghan',
  },
  Italy: {
    Campania: 'Naples,Salerno',
    'Emilia-Romagna': 'Bologna,Modena,Parma',
    Lazio: 'Latina,Rome,Viterbo',
    Lombardy: 'Bergamo,Brescia,Milan',
    Piedmont: 'Asti,Novara,Turin',
    Sicily: 'Catania,Palermo,Syracuse',
    Tuscany: 'Florence,Pisa,Siena',
    Veneto: 'Padua,Venice,Verona',
  },
  Kenya: {
    'Kisumu County': 'Kisumu',
    'Mombasa County': 'Mombasa',
    'Nairobi County': 'Nairobi',
    'Nakuru County': 'Naivasha,Nakuru',
    'Uasin Gishu County': 'Eldoret',
  },
  Malaysia: {
    Johor: 'Batu Pahat,Johor Bahru,Muar',
    Penang: 'Butterworth,George Town',
    Sabah: 'Kota Kinabalu,Sandakan,Tawau',
    Sarawak: 'Kuching,Miri,Sibu',
    Selangor: 'Klang,Petaling Jaya,Shah Alam',
  },
  Nigeria: {
    Enugu: 'Enugu,Nsukka',
    Imo: 'Orlu,Owerri',
    Kaduna: 'Kaduna,Zaria',
    Lagos: 'Badagry,Ikeja,Lagos',
    Oyo: 'Ibadan,Ogbomosho,Oyo',
    Plateau: 'Bukuru,Jos',
    Rivers: 'Bonny,Port Harcourt',
  },
  Philippines: {
    Benguet: 'Baguio,La Trinidad',
    Bohol: 'Tagbilaran,Tubigon',
    Cebu: 'Cebu City,Mandaue,Toledo',
    'Davao del Sur': 'Davao City,Digos',
    'Metro Manila': 'Makati,Manila,Quezon City',
  },
  Portugal: {
    Braga: 'Braga,Guimarães',
    Coimbra: 'Coimbra,Figueira da Foz',
    Faro: 'Faro,Lagos,Tavira',
    Lisbon: 'Cascais,Lisbon,Sintra',
    Porto: 'Matosinhos,Porto',
  },
  Singapore: 'Singapore',
  'South Africa': {
    'Eastern Cape': 'East London,Gqeberha,Makhanda',
    Gauteng: 'Johannesburg,Pretoria,Soweto',
    'KwaZulu-Natal': 'Durban,Pietermaritzburg',
    'Western Cape': 'Cape Town,Paarl,Stellenbosch',
  },
  'South Korea': {
    Busan: 'Busan',
    Gyeonggi: 'Goyang,Suwon,Yongin',
    Jeju: 'Jeju City,Seogwipo',
    Seoul: 'Seoul',
  },
  Spain: {
    Andalusia: 'Córdoba,Granada,Málaga,Seville',
    'Basque Country': 'Bilbao,San Sebastián,Vitoria-Gasteiz',
    Catalonia: 'Barcelona,Girona,Tarragona',
    Galicia: 'A Coruña,Santiago de Compostela,Vigo',
    Madrid: 'Alcalá de Henares,Madrid',
    'Valencian Community': 'Alicante,Elche,Valencia',
  },
  'Sri Lanka': {
    Central: 'Kandy,Matale,Nuwara Eliya',
    Northern: 'Jaffna,Mannar,Vavuniya',
    Southern: 'Galle,Matara',
    Western: 'Colombo,Moratuwa,Negombo',
  },
  Sweden: {
    Skåne: 'Helsingborg,Lund,Malmö',
    Stockholm: 'Norrtälje,Stockholm',
    Uppsala: 'Enköping,Uppsala',
    'Västra Götaland': 'Borås,Gothenburg,Skövde',
  },
  Switzerland: {
    'Basel-Stadt': 'Basel,Riehen',
    Bern: 'Bern,Biel,Thun',
    Geneva: 'Carouge,Geneva',
    Vaud: 'Lausanne,Montreux',
    Zurich: 'Winterthur,Zurich',
  },
  'United Arab Emirates': {
    'Abu Dhabi': 'Abu Dhabi,Al Ain',
    Ajman: 'Ajman',
    Dubai: 'Dubai,Hatta',
    Fujairah: 'Dibba Al-Fujairah,Fujairah',
    'Ras Al Khaimah': 'Ras Al Khaimah',
    Sharjah: 'Khor Fakkan,Sharjah',
    'Umm Al Quwain': 'Umm Al Quwain',
  },
  'United Kingdom': {
    Cornwall: 'Falmouth,Penzance,Truro',
    'County Antrim': 'Ballymena,Larne,Lisburn',
    'Greater London': 'Croydon,London,Wimbledon',
    'Greater Manchester': 'Bolton,Manchester,Salford',
    Highland: 'Fort William,Inverness,Nairn',
    Kent: 'Canterbury,Dover,Maidstone',
    Lakeshire: ownTowns,
    Merseyside: 'Birkenhead,Liverpool,St Helens',
    'South Glamorgan': 'Barry,Cardiff,Penarth',
    'West Midlands': 'Birmingham,Coventry,Wolverhampton',
    'West Yorkshire': 'Bradford,Leeds,Wakefield',
  },
  'United States': {
    California: 'Los Angeles,Sacramento,San Diego,San Francisco',
    Florida: 'Miami,Orlando,Tampa',
    Georgia: 'Athens,Atlanta,Savannah',
    Illinois: 'Chicago,Peoria,Springfield',
    Massachusetts: 'Boston,Springfield,Worcester',
    'New Jersey': 'Jersey City,Newark,Trenton',
    'New York': 'Albany,Buffalo,New York',
    Pennsylvania: 'Harrisburg,Philadelphia,Pittsburgh',
    Tennessee: 'Knoxville,Memphis,Nashville',
    Texas: 'Austin,Dallas,Houston,San Antonio',
    Washington: 'Olympia,Seattle,Spokane',
  },
};

/**
 * Countries use this shape as it is, while states and cities add links to it. The ids are numbers
 * here but texts in profiles and forms, so a comparison has to convert one side, as isIn does.
 */
interface Place {
  id: number;
  name: string;
}
/**
 * A name alone doesn't identify a state: Ghana and Sri Lanka both have a "Central" and a
 * "Northern". The id does, and country_id tells which country it is in.
 */
interface State extends Place {
  country_id: number;
}
/**
 * The country is stored here as well as the state, because a city in a country without states has
 * no state row that could lead to it. City names repeat too, such as Springfield in Illinois and
 * in Massachusetts, so use the id to tell them apart.
 */
interface City extends Place {
  country_id: number;
  /** 0 if the country has no states. */
  state_id: number;
}

/**
 * The ids follow the order of the keys in the table: Australia is 1, Austria 2, and Singapore 17.
 * A country inserted between others changes the ids of all that come after it, and also those of
 * their states and cities.
 */
export const countries: Place[] = Object.keys(table).map((name, index) => ({
  id: index + 1,
  name,
}));
/**
 * Filled by the loop below. Rows are only added at the end, so the id of a state is its position
 * from 1 across all countries: Australia has 1 to 8, and Austria starts at 9.
 */
export const states: State[] = [];
/**
 * Also filled by the loop, with ids that run on across all states and countries. As the towns of
 * the sample members are part of the table, a new town among them shifts the ids of the cities
 * that come later, such as those of the United States.
 */
export const cities: City[] = [];

// The columns are renamed to the field names of the rows, so that country_id can go into them in
// shorthand. The name is needed only to find the country in the table.
for (const { id: country_id, name: country } of countries) {
  // Defined inside the loop so that it takes country_id from the current country. The caller gives
  // just the names and the state.
  const addCities = (names: string, state_id: number) => {
    // Names are separated by commas without spaces, since nothing is trimmed. An empty text would
    // still give one city, with an empty name.
    for (const name of names.split(',')) {
      // The length is read before the row is added, so the first city gets 1. Sydney, the third
      // name in the table, becomes id 3 with state_id 2 and country_id 1.
      cities.push({ id: cities.length + 1, name, country_id, state_id });
    }
  };
  const inside = table[country];
  // A plain text means cities without states, as for Singapore. State ids start at 1, so 0 can't
  // be mistaken for a real state, and it matches the "0" that isIn is given for such a country.
  if (typeof inside === 'string') addCities(inside, 0);
  else {
    for (const [name, towns] of Object.entries(inside)) {
      // This has to come before addCities, which takes the new length of the list as the id of
      // this state. In the other order, the cities would get the id of the state before it, or 0
      // for the very first.
      states.push({ id: states.length + 1, name, country_id });
      // For Carinthia, the ninth state, the length is now 9, so Klagenfurt and Villach get
      // state_id 9.
      addCities(towns, states.length);
    }
  }
}

/** The states of a country. If it has none, there is one row without an id. */
export function statesOf(country: Place) {
  // Keeps the order of the table, so Australia gives its eight states with the ids 1 to 8.
  const found = states.filter(({ country_id }) => country_id === country.id);
  // The substitute row bears the name of the country itself, so Singapore gives one row named
  // "Singapore" with country_id 17. It is made anew on each call and isn't in the list of states,
  // so a caller must be ready for a row whose id is undefined.
  return found.length > 0 ? found : [{ name: country.name, country_id: country.id }];
}

/** Whether the city belongs to the state, and the state to the country. The state "0" means none. */
export const isIn = (city: City, state: string, country: string) =>
  String(city.state_id) === state && String(city.country_id) === country;
