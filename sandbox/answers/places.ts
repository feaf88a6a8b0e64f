import { content } from '../content/content'

type Place = [type: 'ATM' | 'Branch', en: string, ar: string, cityEn: string, cityAr: string, lat: number, long: number]

const places: Place[] = [
  ['Branch', 'Al Safa', 'الصفا', 'Sheikh Zayed Road, Dubai', 'شارع الشيخ زايد، دبي', 25.1836, 55.2397],
  ['Branch', 'Marina Gate', 'بوابة المارينا', 'Dubai Marina, Dubai', 'دبي مارينا، دبي', 25.0868, 55.1469],
  ['Branch', 'Deira Creek', 'خور ديرة', 'Baniyas Road, Deira, Dubai', 'شارع بني ياس، ديرة، دبي', 25.2637, 55.3097],
  ['Branch', 'Corniche', 'الكورنيش', 'Corniche Road, Abu Dhabi', 'شارع الكورنيش، أبوظبي', 24.4764, 54.3531],
  ['Branch', 'Khalifa City', 'مدينة خليفة', 'Khalifa City, Abu Dhabi', 'مدينة خليفة، أبوظبي', 24.4187, 54.5778],
  ['Branch', 'Al Majaz', 'المجاز', 'Al Majaz Waterfront, Sharjah', 'واجهة المجاز المائية، الشارقة', 25.3258, 55.3853],
  ['Branch', 'Al Jimi', 'الجيمي', 'Al Jimi, Al Ain', 'الجيمي، العين', 24.2456, 55.7362],
  ['Branch', 'Al Nakheel', 'النخيل', 'Al Nakheel, Ras Al Khaimah', 'النخيل، رأس الخيمة', 25.7939, 55.9695],
  [
    'Branch',
    'Fujairah Centre',
    'وسط الفجيرة',
    'Hamad Bin Abdulla Road, Fujairah',
    'شارع حمد بن عبدالله، الفجيرة',
    25.1246,
    56.3376,
  ],
  [
    'ATM',
    'Metro Station Al Safa',
    'محطة مترو الصفا',
    'Sheikh Zayed Road, Dubai',
    'شارع الشيخ زايد، دبي',
    25.1891,
    55.2449,
  ],
  ['ATM', 'Jumeirah Beach Road', 'شارع شاطئ جميرا', 'Jumeirah 1, Dubai', 'جميرا 1، دبي', 25.2196, 55.2527],
  ['ATM', 'Marina Walk', 'ممشى المارينا', 'Dubai Marina, Dubai', 'دبي مارينا، دبي', 25.0772, 55.1394],
  [
    'ATM',
    'Business Bay Tower 3',
    'الخليج التجاري، برج 3',
    'Business Bay, Dubai',
    'الخليج التجاري، دبي',
    25.1867,
    55.2743,
  ],
  ['ATM', 'Al Barsha Market', 'سوق البرشاء', 'Al Barsha 1, Dubai', 'البرشاء 1، دبي', 25.1124, 55.1989],
  ['ATM', 'Gold Souk', 'سوق الذهب', 'Deira, Dubai', 'ديرة، دبي', 25.2697, 55.2972],
  ['ATM', 'Academic City', 'المدينة الأكاديمية', 'Academic City, Dubai', 'المدينة الأكاديمية، دبي', 25.1168, 55.4144],
  ['ATM', 'Airport Terminal 2', 'المطار، المبنى 2', 'Al Twar, Dubai', 'الطوار، دبي', 25.2635, 55.3752],
  ['ATM', 'Al Wahda Street', 'شارع الوحدة', 'Al Wahda, Abu Dhabi', 'الوحدة، أبوظبي', 24.4702, 54.3726],
  ['ATM', 'Yas Promenade', 'ممشى ياس', 'Yas Island, Abu Dhabi', 'جزيرة ياس، أبوظبي', 24.4886, 54.6078],
  [
    'ATM',
    'Reem Central Park',
    'حديقة الريم المركزية',
    'Al Reem Island, Abu Dhabi',
    'جزيرة الريم، أبوظبي',
    24.4974,
    54.4069,
  ],
  ['ATM', 'University Street', 'شارع الجامعة', 'Muwailih, Sharjah', 'مويلح، الشارقة', 25.2982, 55.4789],
  ['ATM', 'Ajman Corniche', 'كورنيش عجمان', 'Al Nakhil, Ajman', 'النخيل، عجمان', 25.4136, 55.4351],
  ['ATM', 'Al Ain Oasis', 'واحة العين', 'Central District, Al Ain', 'المنطقة المركزية، العين', 24.2171, 55.7667],
  ['ATM', 'Kalba Waterfront', 'واجهة كلباء', 'Kalba, Sharjah', 'كلباء، الشارقة', 25.0742, 56.3553],
]

content.add(
  '/places',
  places.map(([type, en, ar, cityEn, cityAr, latitude, longitude], at) => ({
    id: `{PLACE-${at + 1}}`,
    // branches that hand out letters are marked in their name
    name: type === 'Branch' && at % 3 !== 1 ? `${en} Full-Service` : en,
    fields: {
      type,
      title: type === 'ATM' ? { en, ar } : { en: `${en} Branch`, ar: `فرع ${ar}` },
      addresstext: { en: cityEn, ar: cityAr },
      latitude: String(latitude),
      // misspelt in the content system
      logitude: String(longitude),
    },
  })),
)
