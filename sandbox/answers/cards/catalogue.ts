/*
 * Holds the credit cards on offer and publishes them as content for the app. The same entries
 * supply the salary limits and options for the application steps and the figures in the texts, so
 * both follow a change made here. While the module loads, each card becomes a content item whose
 * children are its sections, and the entries of a section are the children below that.
 */
import { cardProducts } from '../../bank/products'
import { content, type ContentItem, type Text } from '../../content/content'
import loadSettings from '../../../settings/load'

/** The bank's credit cards, with the editors' texts. */

const both = (en: string, ar: string): Text => ({ en, ar })

export const catalogue = [
  {
    product: cardProducts.pearl,
    minSalary: 15_000,
    annualFee: 650,
    options: [] as string[],
    category: both('Travel', 'السفر'),
    icons: ['gift', 'travel'],
    about: both('For those who travel', 'لعشاق السفر'),
    highlights: [
      both('2 Orvana points for every dirham', 'نقطتا أورفانا عن كل درهم'),
      both('Airport lounges worldwide', 'صالات المطارات حول العالم'),
    ],
  },
  {
    product: cardProducts.dune,
    minSalary: 5000,
    annualFee: 0,
    options: ['DIGITAL_CARD'],
    category: both('Cashback', 'استرداد نقدي'),
    icons: ['cash', 'calendar'],
    about: both('Cashback on everyday spending', 'استرداد نقدي على مصروفك اليومي'),
    highlights: [
      both('Up to 5% cashback', 'استرداد نقدي حتى \u20665%\u2069'),
      both('Free for life', 'مجانية مدى الحياة'),
    ],
  },
  {
    product: cardProducts.rode,
    minSalary: 8000,
    annualFee: 200,
    options: ['DIGITAL_CARD', 'RODE_ID'],
    category: both('Shopping', 'التسوق'),
    icons: ['shopping', 'car'],
    about: both('More from shopping at Rode', 'مكافآت أكثر عند التسوق من رود'),
    highlights: [
      both('6% back at Rode', 'استرداد \u20666%\u2069 لدى رود'),
      both('Free delivery all year', 'توصيل مجاني طوال العام'),
    ],
  },
]
/**
 * Derived from the list, so a field given to just some of the cards becomes optional in this type.
 */
export type Offered = (typeof catalogue)[number]

/**
 * The keys name the sections and also type the result of the function that builds them, so a
 * section missing on either side is a compile error.
 */
const templates = {
  benefits: '{B4A8F0E8-DBFB-489B-B787-BD2904154D92}',
  setOffaqs: '{09AC8A03-20DE-4871-912C-DC8426D530DA}',
  feesNcharges: '{B0522B35-891D-4BB7-8604-73EA52EB9CD8}',
  keyBenefits: '{17D70325-39E1-423A-B114-2631770DB4D5}',
  highlights: '{0370046C-108C-46A8-80FB-6B0DA7F0CB8B}',
  welcomeOffers: '{B4888672-0E79-42AE-8F94-4B1BF1ECDF88}',
  eligibility: '{774DDF81-1B8B-4728-8492-BA1FE78C7530}',
  cashbackOffer: '{CE6A14FB-F301-4E69-95EF-70AE33A96D9A}',
}

/**
 * Read once while the module loads. File names are appended directly, so the setting has to end
 * with a slash.
 */
const site = loadSettings().PUBLIC_SITE_URL
/**
 * Ids are built from a prefix and the position: two entries under "x-faq" become "{x-faq-0}" and
 * "{x-faq-1}". The prefix must be unique, which is why callers put the product code in it, and
 * reordering entries changes their ids.
 */
const itemsOf = (id: string, entries: ContentItem['fields'][]) =>
  entries.map((fields, at): ContentItem => ({ id: `{${id}-${at}}`, name: `${id}-${at}`, fields }))

/**
 * Builds the entries of all sections for one card. Most texts are the same for all cards; the
 * highlights, fee, salary and cashback vary. The result holds bare fields, which get their ids and
 * names when the card is published below.
 */
function sectionsOf({
  product: { code },
  highlights,
  icons,
  annualFee,
  minSalary,
}: Offered): Record<keyof typeof templates, ContentItem['fields'][]> {
  // The fixed locale groups the digits the same way on any machine, so 15000 becomes "AED 15,000"
  // in both languages.
  const salary = `AED ${minSalary.toLocaleString('en-US')}`
  // A Markdown text, so the asterisks put the amount in bold. It is used in the clause of the
  // instalment benefit, next to a link to the terms.
  const instalments = both(
    'Split any purchase of **AED 500** or more over 3 to 24 months, from its line in your transactions.',
    'قسّط أي عملية شراء بقيمة **AED 500** أو أكثر على 3 إلى 24 شهراً من قائمة معاملاتك.',
  )
  // The highlights appear twice, with icons and as bare key benefits. The cashback section has an
  // entry for one product and is an empty list for the others. An annual fee of 0 counts as false
  // and is worded as no fee, whereas 650 gives "AED 650". The eligibility text uses the same
  // minimum salary that the application is checked against.
  return {
    highlights: highlights.map((subTitle, at) => ({ title: subTitle, subTitle, icon: icons[at] ?? '' })),
    keyBenefits: highlights.map((compactDescription) => ({ compactDescription })),
    welcomeOffers: [
      {
        title: both('AED 500 welcome bonus', 'مكافأة ترحيبية AED 500'),
        subTitle: both('When you spend AED 5,000 in 60 days', 'عند إنفاق AED 5,000 خلال 60 يوماً'),
        description: both(
          'We credit it to your card with your third statement.',
          'نضيفها إلى بطاقتك مع كشف حسابك الثالث.',
        ),
        mainImageUrl: 'gift',
        secondaryImageUrl: 'gift',
        terms: `${site}Welcome-Offer.pdf`,
      },
      {
        title: both('Cinema for two', 'السينما لشخصين'),
        subTitle: both('A second ticket free for 6 months', 'تذكرة ثانية مجاناً لمدة 6 أشهر'),
        description: both('Twice a month, when you book with your card.', 'مرتين شهرياً عند الحجز ببطاقتك.'),
        mainImageUrl: 'cinema',
        secondaryImageUrl: 'cinema',
      },
    ],
    cashbackOffer:
      code === cardProducts.dune.code
        ? [
            {
              icon: 'cash',
              title: both('On every purchase', 'على كل عملية شراء'),
              subPoints: both(
                '5% on dining<n>2% on groceries<n>1% on all else',
                '5% على المطاعم<n>2% على البقالة<n>1% على ما سواها',
              ),
            },
          ]
        : [],
    benefits: [
      {
        icon: 'shield',
        title: both('Purchase protection', 'حماية المشتريات'),
        subTitle: both('90 days against theft and damage', '90 يوماً ضد السرقة والتلف'),
      },
      {
        icon: 'calendar',
        title: both('Easy instalments', 'تقسيط ميسّر'),
        subTitle: both('Spread larger purchases', 'قسّط مشترياتك الكبيرة'),
        clause: itemsOf(`${code}-clause`, [
          { type: 'Markdown', markdownValue: instalments },
          { type: 'Link', link: `${site}Instalments.pdf` },
        ]),
      },
      {
        icon: 'gift',
        title: both('Offers all year', 'عروض طوال العام'),
        subTitle: both('At restaurants, shops and hotels', 'في المطاعم والمتاجر والفنادق'),
      },
    ],
    feesNcharges: [
      {
        icon: 'calendar',
        title: both('Annual fee', 'الرسوم السنوية'),
        subTitle: annualFee ? `AED ${annualFee}` : both('None', 'لا توجد'),
        compactDescription: annualFee
          ? both(`An annual fee of AED ${annualFee}`, `رسوم سنوية قدرها AED ${annualFee}`)
          : both('No annual fee', 'بدون رسوم سنوية'),
      },
      {
        icon: 'cash',
        title: both('Minimum payment', 'الحد الأدنى للسداد'),
        subTitle: both('5% of your balance, at least AED 100', '5% من رصيدك وبحد أدنى AED 100'),
        compactDescription: both(
          'Each month you pay at least 5% of your balance',
          'تسدد شهرياً \u20665%\u2069 من رصيدك على الأقل',
        ),
        link: `${site}Schedule-of-Charges.pdf`,
        linkText: both('See all charges', 'عرض جميع الرسوم'),
      },
    ],
    eligibility: [
      { icon: 'work', title: both(`A monthly salary from ${salary}`, `راتب شهري من ${salary}`) },
      { icon: 'document', title: both('A valid Emirates ID', 'هوية إماراتية سارية') },
    ],
    setOffaqs: [
      {
        title: both('Getting your card', 'استلام بطاقتك'),
        subTitle: both('Delivery and activation', 'التوصيل والتفعيل'),
        faqs: itemsOf(`${code}-faq`, [
          {
            question: both('When will it arrive?', 'متى تصلني؟'),
            answer: both('Within 3 working days of our approval.', 'خلال 3 أيام عمل من الموافقة.'),
          },
          {
            question: both('How do I activate it?', 'كيف أفعّلها؟'),
            answer: both('From your home screen, with its expiry date.', 'من الصفحة الرئيسية باستخدام تاريخ انتهائها.'),
          },
        ]),
      },
    ],
  }
}

content.add(
  '{265F52D8-0989-46F9-8311-D64A05B72646}',
  catalogue.map((card): ContentItem => {
    // The product code serves as item id, variant id and product code. The application steps look
    // a card up by this code, so it must stay the same in both places.
    const { code, name, arabicName } = card.product
    return {
      id: `{${code}}`,
      name,
      fields: {
        variantId: code,
        productCode: code,
        title: both(name, arabicName),
        category: card.category,
        productDescLabel: card.about,
        minSalaryRequired: String(card.minSalary),
        options: card.options.map((option) => ({ id: `{${option}}`, name: option, fields: {} })),
      },
      children: Object.entries(sectionsOf(card)).map(([feature, entries]) => ({
        id: `{${code}-${feature}}`,
        name: feature,
        template: templates[feature as keyof typeof templates],
        fields: {},
        children: itemsOf(`${code}-${feature}`, entries),
      })),
    }
  }),
)
