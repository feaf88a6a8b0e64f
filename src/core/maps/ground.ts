/** The content of a map without streets: the coast (from Natural Earth, public domain) and the names of places. */
import { isRightToLeft } from '@/core/i18n/texts'
import outlines from './coast.json'

export const groundColours = { sea: '#cfe4f0', land: '#f6f2e8', coast: '#a9c6d8', name: '#5c574d', user: '#1a66d9' }

/** Rings of latitude and longitude. */
export const land = outlines.map((ring) =>
  ring.split(' ').map((point) => point.split(',').map(Number) as [number, number]),
)

/** How far a name is above its place, so that a pin there doesn't cover it. */
export const NAME_LIFT = 22

/** The widest view, in degrees, that has space for the names of each rank. */
const [CITY, TOWN, DISTRICT] = [8, 1.6, 0.4]

const names: [english: string, arabic: string, latitude: number, longitude: number, widest: number][] = [
  ['Dubai', 'دبي', 25.16, 55.34, CITY],
  ['Abu Dhabi', 'أبوظبي', 24.41, 54.49, CITY],
  ['Al Ain', 'العين', 24.19, 55.74, CITY],
  ['Ras Al Khaimah', 'رأس الخيمة', 25.74, 55.97, CITY],
  ['Fujairah', 'الفجيرة', 25.12, 56.32, CITY],
  ['Ruwais', 'الرويس', 24.1, 52.73, CITY],
  ['Sharjah', 'الشارقة', 25.33, 55.43, TOWN],
  ['Ajman', 'عجمان', 25.4, 55.5, TOWN],
  ['Umm Al Quwain', 'أم القيوين', 25.52, 55.6, TOWN],
  ['Jebel Ali', 'جبل علي', 24.99, 55.09, TOWN],
  ['Hatta', 'حتا', 24.8, 56.12, TOWN],
  ['Al Dhaid', 'الذيد', 25.28, 55.88, TOWN],
  ['Khor Fakkan', 'خورفكان', 25.34, 56.35, TOWN],
  ['Kalba', 'كلباء', 25.05, 56.35, DISTRICT],
  ['Deira', 'ديرة', 25.275, 55.325, DISTRICT],
  ['Bur Dubai', 'بر دبي', 25.245, 55.295, DISTRICT],
  ['Jumeirah', 'جميرا', 25.205, 55.245, DISTRICT],
  ['Business Bay', 'الخليج التجاري', 25.18, 55.28, DISTRICT],
  ['Al Quoz', 'القوز', 25.14, 55.24, DISTRICT],
  ['Al Barsha', 'البرشاء', 25.1, 55.205, DISTRICT],
  ['Dubai Marina', 'دبي مارينا', 25.07, 55.145, DISTRICT],
  ['Mirdif', 'مردف', 25.22, 55.42, DISTRICT],
  ['Al Qusais', 'القصيص', 25.285, 55.39, DISTRICT],
  ['Academic City', 'المدينة الأكاديمية', 25.11, 55.41, DISTRICT],
  ['Muwailih', 'مويلح', 25.29, 55.47, DISTRICT],
  ['Al Khalidiyah', 'الخالدية', 24.465, 54.345, DISTRICT],
  ['Al Reem Island', 'جزيرة الريم', 24.495, 54.41, DISTRICT],
  ['Yas Island', 'جزيرة ياس', 24.48, 54.61, DISTRICT],
  ['Khalifa City', 'مدينة خليفة', 24.41, 54.58, DISTRICT],
  ['Mussafah', 'مصفح', 24.35, 54.5, DISTRICT],
  ['Al Jimi', 'الجيمي', 24.25, 55.73, DISTRICT],
]

export const namesWithin = (span: number) =>
  names
    .filter(([, , , , widest]) => span <= widest)
    .map(([english, arabic, latitude, longitude]) => ({
      name: isRightToLeft() ? arabic : english,
      latitude,
      longitude,
    }))
