/** The shops where customers can pay with points. */
import { type ContentItem, content } from '../../content/content'
import { both } from './partners'

const AT_THE_TILL = '{D40532C5-1467-4937-897F-EE23F0C21567}'

const categories = {
  dining: both('Dining', 'المطاعم'),
  groceries: both('Groceries', 'البقالة'),
  shopping: both('Shopping', 'التسوق'),
}

type Words = ReturnType<typeof both>
type Store = [
  name: Words,
  category: keyof typeof categories,
  area: Words,
  latitude: number,
  longitude: number,
  isValid?: '0',
]

const stores: Store[] = [
  [both('Marsa Market', 'سوق مرسى'), 'groceries', both('Marina Walk', 'ممشى المارينا'), 25.0772, 55.1394],
  [both('Qahwa House', 'بيت القهوة'), 'dining', both('Jumeirah Road', 'شارع جميرا'), 25.2096, 55.2527],
  [both('Zaytoun Kitchen', 'مطبخ زيتون'), 'dining', both('Business Bay', 'الخليج التجاري'), 25.1767, 55.2843],
  [both('Sadaf Books', 'مكتبة صدف'), 'shopping', both('Al Barsha', 'البرشاء'), 25.1124, 55.1989],
  [both('Layan Mall', 'ليان مول'), 'shopping', both('Mirdif', 'مردف'), 25.2247, 55.4245],
  [both('Bustan Greens', 'خضار البستان'), 'groceries', both('Deira', 'ديرة'), 25.2697, 55.3272],
  [both('Old Souk Shoes', 'أحذية السوق القديم'), 'shopping', both('Al Karama', 'الكرامة'), 25.2441, 55.3047, '0'],
]

const addressOf = (...lines: string[]) => lines.map((line, at) => `${at + 1}=${line.replaceAll(' ', '%20')}`).join('&')

content.add(
  '{A4BB1DEE-262B-4C53-B42C-CCBCA41683C2}',
  Object.entries(categories).map(
    ([name, categoryname]): ContentItem => ({ id: `{stores-${name}}`, name, fields: { categoryname } }),
  ),
)

content.add(
  '{1D62F45A-E63D-44C1-AFE5-17D23DC0AD90}',
  stores.map(
    ([name, category, area, latitude, longitude, isvalid = '1'], at): ContentItem => ({
      id: `{store-${at}}`,
      name: name.en,
      fields: {
        merchantname: name,
        offertype: AT_THE_TILL,
        isvalid,
        offercategory: `{stores-${category}}`,
        orvanacategory: categories[category],
        locationcoordinates: `lat=${latitude}&lng=${longitude}`,
        phonenumber: `+971 4 555 01${at}0`,
        address: both(addressOf(area.en, 'Dubai'), addressOf(area.ar, 'دبي')),
      },
    }),
  ),
)
