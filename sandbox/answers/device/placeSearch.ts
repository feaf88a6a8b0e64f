/** Simulates the external service that finds places by name. A search for "fail" is refused. */
import { media } from '../../media/serveMedia'

/**
 * The keys also serve as the type of a row's country, so a row with a code that is not listed here
 * does not compile.
 */
const countries = {
  AE: 'United Arab Emirates',
  EG: 'Egypt',
  GB: 'United Kingdom',
  IN: 'India',
  JO: 'Jordan',
  LB: 'Lebanon',
  LY: 'Libya',
  PH: 'Philippines',
  PK: 'Pakistan',
}

type Row = [name: string, arabic: string, country: keyof typeof countries, lat: number, lng: number]

/** Two regions have a namesake in another country: Hyderabad and Tripoli. */
const regions: Row[] = [
  ['Dubai', 'دبي', 'AE', 25.2048, 55.2708],
  ['Abu Dhabi', 'أبوظبي', 'AE', 24.4539, 54.3773],
  ['Sharjah', 'الشارقة', 'AE', 25.3463, 55.4209],
  ['Ajman', 'عجمان', 'AE', 25.4052, 55.5136],
  ['Al Ain', 'العين', 'AE', 24.2075, 55.7447],
  ['Fujairah', 'الفجيرة', 'AE', 25.1288, 56.3265],
  ['Ras Al Khaimah', 'رأس الخيمة', 'AE', 25.7895, 55.9432],
  ['Umm Al Quwain', 'أم القيوين', 'AE', 25.5647, 55.5552],
  ['Cairo', 'القاهرة', 'EG', 30.0444, 31.2357],
  ['London', 'لندن', 'GB', 51.5072, -0.1276],
  ['Mumbai', 'مومباي', 'IN', 19.076, 72.8777],
  ['Kochi', 'كوتشي', 'IN', 9.9312, 76.2673],
  ['Hyderabad', 'حيدر أباد', 'IN', 17.385, 78.4867],
  ['Hyderabad', 'حيدر أباد', 'PK', 25.396, 68.3578],
  ['Karachi', 'كراتشي', 'PK', 24.8607, 67.0011],
  ['Amman', 'عمّان', 'JO', 31.9539, 35.9106],
  ['Beirut', 'بيروت', 'LB', 33.8938, 35.5018],
  ['Tripoli', 'طرابلس', 'LB', 34.4367, 35.8497],
  ['Tripoli', 'طرابلس', 'LY', 32.8872, 13.1913],
  ['Manila', 'مانيلا', 'PH', 14.5995, 120.9842],
]

/**
 * Names include the city, so a search for a city finds its landmarks too.
 */
const landmarks: Row[] = [
  ['Dubai Marina, Dubai', 'دبي مارينا', 'AE', 25.0805, 55.1403],
  ['Marina Walk, Dubai', 'ممشى المارينا', 'AE', 25.0772, 55.1394],
  ['Business Bay, Dubai', 'الخليج التجاري', 'AE', 25.1867, 55.2743],
  ['Al Barsha 1, Dubai', 'البرشاء', 'AE', 25.1124, 55.1989],
  ['Jumeirah 1, Dubai', 'جميرا', 'AE', 25.2196, 55.2527],
  ['Gold Souk, Deira, Dubai', 'سوق الذهب ديرة', 'AE', 25.2697, 55.2972],
  ['Al Karama, Dubai', 'الكرامة', 'AE', 25.2441, 55.3047],
  ['Mirdif, Dubai', 'مردف', 'AE', 25.2247, 55.4245],
  ['Corniche Road, Abu Dhabi', 'شارع الكورنيش', 'AE', 24.4764, 54.3531],
  ['Khalifa City, Abu Dhabi', 'مدينة خليفة', 'AE', 24.4187, 54.5778],
  ['Al Reem Island, Abu Dhabi', 'جزيرة الريم', 'AE', 24.4974, 54.4069],
  ['Yas Island, Abu Dhabi', 'جزيرة ياس', 'AE', 24.4886, 54.6078],
  ['Al Majaz Waterfront, Sharjah', 'واجهة المجاز', 'AE', 25.3258, 55.3853],
  ['Al Nahda, Sharjah', 'النهدة', 'AE', 25.3004, 55.3731],
  ['Ajman Corniche, Ajman', 'كورنيش عجمان', 'AE', 25.4136, 55.4351],
  ['Al Jimi, Al Ain', 'الجيمي', 'AE', 24.2456, 55.7362],
]

/**
 * Regions must come first: isRegion is judged by position alone, and the search returns matches in
 * this order. With 20 regions, Dubai Marina becomes place-21. Adding a row shifts the IDs of those
 * after it. The country name is not among the searched words.
 */
const places = [...regions, ...landmarks].map(([name, arabic, code, lat, lng], at) => ({
  place_id: `place-${at + 1}`,
  description: `${name}, ${countries[code]}`,
  words: `${name} ${arabic}`.toLowerCase(),
  isRegion: at < regions.length,
  code,
  location: { lat, lng },
}))

// Leaving out types or components lifts that filter. With components set to country:ly, "tripoli"
// finds one place; without it, two.
media.data(/^places\/maps\/api\/place\/autocomplete\/json$/, ({ input = '', types, components, key }) => {
  if (!key || input === 'fail') return { status: 'REQUEST_DENIED', predictions: [] }
  // Each word may match anywhere in the English or Arabic name, in any order: "marina, dubai"
  // finds both Dubai Marina and Marina Walk. A trailing space leaves an empty word, which matches
  // every place, so it does not disturb a search in progress. An empty input therefore gives the
  // first five places.
  const searchWords = input.toLowerCase().split(/[\s,]+/)
  const predictions = places
    .filter(({ isRegion }) => isRegion || types !== '(regions)')
    .filter(({ code }) => !components || components === `country:${code.toLowerCase()}`)
    .filter(({ words }) => searchWords.every((word) => words.includes(word)))
    .slice(0, 5)
    .map(({ place_id, description }) => ({ place_id, description }))
  return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions }
})

// Takes the place_id of a prediction, under the name placeid. The country in the answer tells
// namesakes apart: place-18 is Tripoli in Lebanon, and place-19 the one in Libya.
media.data(/^places\/maps\/api\/place\/details\/json$/, ({ placeid }) => {
  const place = places.find(({ place_id }) => place_id === placeid)
  if (!place) return { status: 'NOT_FOUND' }
  const country = { types: ['country', 'political'], short_name: place.code, long_name: countries[place.code] }
  return { status: 'OK', result: { geometry: { location: place.location }, address_components: [country] } }
})
