/*
 * Supplies the offers, customer stories and cashback figures of the app, and the slides before
 * sign-in. The offers list feeds two places: it is registered as content when the module loads,
 * and the catalogue request picks the ids that suit the customer, so texts and selection are
 * joined by the id. The players of the stories are registered before player is defined, which
 * works only because their callbacks run when a video is requested. Certificates and cashback are
 * worked out from the customer's holdings and payments at each request.
 */
import * as routes from '../../src/core/navigation/routeNames'
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { ProductCashback } from '../../src/features/oza/cashback/campaign'
import type { CertificateCashback, eligibility } from '../../src/features/oza/cashback/state'
import type { CatalogueEntry, CertificateStatus } from '../../src/features/oza/offersDashboard/offers'
import { answers, assumed, file, remember, type Unread } from '../answering'
import type { Bank } from '../bank/Bank'
import { countOf, type Customer } from '../bank/model'
import { cents, DAY } from '../bank/numbers'
import { type ContentItem, content, type Text } from '../content/content'
import { media } from '../media/serveMedia'
import { nextDrawOf } from './accountServices/certificates'
import { nriOf } from './nri/answers'
import { wordsFor } from './wealth/onboardingQuestions'

/**
 * The picture's name does several jobs: it forms the id, names the content item, leads to the
 * image and selects the rule in suits. It must therefore be unique, and renaming it means changing
 * that rule and the image too. The keys of links must be deepURL, internalURL or externalURL, as
 * they are copied straight into the content fields. Stories have neither text nor benefits, and
 * insurance offers have no benefits.
 */
type Offer = {
  type: string
  title: Text
  text?: Text
  picture: string
  benefits?: Text[]
  links?: Record<string, string>
}

/** An offer's id in the content system is its picture's name. */
const idOf = ({ picture }: Offer) => `OFFER-${picture.toUpperCase()}`

/**
 * The catalogue keeps the order of this list, so moving an entry here moves it there. The type
 * decides where an offer can turn up: the catalogue request passes on only three of the types,
 * while insurance offers and stories are published as content alone. The last two blocks expand
 * short rows into full entries, in which the position of each value matters. A story's address
 * must have the video id right after its first equals sign, because the path of the simulated
 * player is cut out there.
 */
const offers: Offer[] = [
  {
    type: 'WHATS_NEW_OFFERS',
    title: {
      en: 'Savings groups are here. Save together, get there sooner',
      ar: 'وصلت مجموعات الادخار: ادّخروا معاً لتصلوا أسرع',
    },
    text: {
      en: 'Pick a goal, invite up to 49 friends and watch it grow.',
      ar: 'اختر هدفاً، وادعُ حتى 49 صديقاً، وتابع نموّه.',
    },
    picture: 'friends',
    benefits: [
      { en: 'Everyone saves in a deposit of their own', ar: 'يدّخر كل منكم في وديعته الخاصة' },
      { en: 'The more the group saves, the higher its rate', ar: 'كلما ادّخرت المجموعة أكثر ارتفعت نسبتها' },
      { en: 'Leave whenever you like, with what you have saved', ar: 'انسحب متى شئت مع كل ما ادّخرته' },
    ],
    links: { deepURL: routes.ROUTE_BOOST_STACK },
  },
  {
    type: 'DC_OFFERS',
    title: { en: 'Free coffee on Fridays', ar: 'قهوة مجانية كل جمعة' },
    text: { en: 'Karak Stop: pay with your debit card.', ar: 'كرك ستوب: ادفع ببطاقة الخصم.' },
    picture: 'coffee',
    benefits: [
      { en: 'One hot or iced coffee each Friday', ar: 'فنجان قهوة ساخنة أو باردة كل يوم جمعة' },
      { en: 'In all 14 shops in Dubai and Sharjah', ar: 'في جميع الفروع الأربعة عشر في دبي والشارقة' },
      { en: 'No code needed: just tap your card', ar: 'من دون رمز: مرّر بطاقتك فقط' },
    ],
  },
  {
    type: 'DC_OFFERS',
    title: { en: '15% off at Souk Lane', ar: 'خصم \u206615%\u2069 لدى سوق لين' },
    text: { en: 'On everything, until the end of the month.', ar: 'على كل المشتريات حتى نهاية الشهر.' },
    picture: 'shopping',
    benefits: [
      { en: 'No minimum purchase', ar: 'من دون حد أدنى للشراء' },
      { en: 'In shops and online', ar: 'في المتاجر وعبر الإنترنت' },
    ],
  },
  {
    type: 'DC_OFFERS',
    title: { en: 'Two tickets for one', ar: 'تذكرتان بسعر واحدة' },
    text: { en: 'Blue Lagoon Cinema, Sunday to Wednesday.', ar: 'سينما بلو لاجون، من الأحد إلى الأربعاء.' },
    picture: 'cinema',
    benefits: [
      { en: 'For all films and all seats', ar: 'لجميع الأفلام وجميع المقاعد' },
      { en: 'Twice a month', ar: 'مرتين في الشهر' },
    ],
  },
  {
    type: 'DC_OFFERS',
    title: { en: '20% off dinner', ar: 'خصم \u206620%\u2069 على العشاء' },
    text: { en: 'Saffron & Oud Kitchen, for up to six people.', ar: 'مطبخ زعفران وعود، لستة أشخاص كحد أقصى.' },
    picture: 'kitchen',
    benefits: [{ en: 'Every evening from 6 PM', ar: 'كل مساء ابتداءً من السادسة' }],
  },
  {
    type: 'DC_OFFERS',
    title: { en: 'AED 10 off each ride', ar: 'خصم AED\u00a010 على كل رحلة' },
    text: { en: 'Desert Line Taxi, ten rides a month.', ar: 'ديزرت لاين تاكسي، عشر رحلات في الشهر.' },
    picture: 'taxi',
    benefits: [{ en: 'Pay in the car with your debit card', ar: 'ادفع في السيارة ببطاقة الخصم' }],
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: '4.5% on a term deposit', ar: '4.5% على وديعة لأجل' },
    text: { en: 'For 12 months, from AED 10,000.', ar: 'لمدة 12 شهراً ابتداءً من AED\u00a010,000.' },
    picture: 'savings',
    benefits: [
      { en: 'The rate stays the same for the whole year', ar: 'تبقى النسبة ثابتة طوال العام' },
      { en: 'Open it in the app in a minute', ar: 'افتحها في التطبيق خلال دقيقة' },
    ],
    links: { deepURL: routes.ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT },
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'Send money home, free', ar: 'حوّل إلى بلدك مجاناً' },
    text: { en: 'No fees on your next three transfers.', ar: 'من دون رسوم على تحويلاتك الثلاثة المقبلة.' },
    picture: 'transfer',
    benefits: [
      { en: 'There within minutes', ar: 'يصل خلال دقائق' },
      { en: 'India, the Philippines, Kenya and 40 more countries', ar: 'الهند والفلبين وكينيا و40 دولة أخرى' },
    ],
    links: { deepURL: 'velmoraoza://moneytransfer' },
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: '5% back on your holiday', ar: 'استرداد \u20665%\u2069 على عطلتك' },
    text: {
      en: 'On flights and hotels until the end of the season.',
      ar: 'على الرحلات الجوية والفنادق حتى نهاية الموسم.',
    },
    picture: 'travel',
    benefits: [
      { en: 'Up to AED 500 back', ar: 'استرداد يصل إلى AED\u00a0500' },
      { en: 'Back in your account within a week', ar: 'يعود المبلغ إلى حسابك خلال أسبوع' },
    ],
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'AED 500 for your salary', ar: 'AED\u00a0500 مقابل راتبك' },
    text: { en: 'Have it paid into your account.', ar: 'حوّل راتبك إلى حسابك لدينا.' },
    picture: 'salary',
    benefits: [{ en: 'Paid with your second salary', ar: 'تُدفع مع راتبك الثاني' }],
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'Win your dream', ar: 'اربح حلمك' },
    text: { en: 'A car, gold, cash or a world tour.', ar: 'سيارة أو ذهب أو مبلغ نقدي أو رحلة حول العالم.' },
    picture: 'dream',
    benefits: [
      { en: 'Earn entries with your everyday banking', ar: 'اجمع الفرص من معاملاتك اليومية' },
      { en: 'Ten more winners every week', ar: 'عشرة فائزين إضافيين كل أسبوع' },
    ],
    links: { deepURL: routes.ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS },
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'Football Fever', ar: 'حمّى كرة القدم' },
    text: { en: 'Send money abroad and take a penalty.', ar: 'حوّل إلى الخارج وسدّد ركلة جزاء.' },
    picture: 'football',
    benefits: [{ en: 'Every game wins a prize', ar: 'لكل جولة جائزة' }],
    links: { deepURL: routes.ROUTE_FOOTBALL_FEVER_STACK },
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'Help flood-hit families', ar: 'ساعد الأسر المتضررة من الفيضانات' },
    text: { en: 'Donate in two steps, from AED 10.', ar: 'تبرّع بخطوتين ابتداءً من AED\u00a010.' },
    picture: 'relief',
    benefits: [{ en: 'All of it goes to the relief fund', ar: 'يذهب المبلغ كاملاً إلى صندوق الإغاثة' }],
    links: { deepURL: routes.ROUTE_RAMADAN_DONATION_STACK },
  },
  ...[
    ['car', 'Car', 'السيارة', 'From AED 850 a year', 'ابتداءً من AED\u00a0850 في السنة'],
    ['home', 'Home', 'المنزل', 'From AED 25 a month', 'ابتداءً من AED\u00a025 في الشهر'],
    ['life', 'Life', 'الحياة', 'From AED 39 a month', 'ابتداءً من AED\u00a039 في الشهر'],
  ].map(
    ([picture = '', en = '', ar = '', price = '', arabicPrice = '']): Offer => ({
      type: 'INSURANCE',
      title: { en, ar },
      text: { en: price, ar: arabicPrice },
      picture,
      links: { deepURL: 'velmoraoza://insurance?type=InsuranceOnboarding' },
    }),
  ),
  ...[
    ['layla', "Layla's bakery", 'مخبز ليلى', 'bLkry7mQ2dE'],
    ['arjun', "Arjun's first car", 'سيارة أرجون الأولى', 'cRaJn4zT8wY'],
    ['hessa', 'Hessa and Zayed', 'حصة وزايد', 'hSaZyd6pK1s'],
    ['miguel', "Miguel's food truck", 'عربة طعام ميغيل', 'mGlFd3rV9xU'],
    ['grace', "Grace's own flat", 'شقة غريس', 'gRcFl5tN0aB'],
  ].map(
    ([who, en = '', ar = '', video]): Offer => ({
      type: 'CUSTOMER_STORIES',
      title: { en, ar },
      picture: `story-${who}`,
      links: { externalURL: `https://www.youtube.com/watch?v=${video}` },
    }),
  ),
]

// This runs once, when the module loads, and publishes every offer whoever the customer is.
// Whether an offer suits someone is decided later, in the catalogue request.
content.add(
  '/offers',
  offers.map((offer): ContentItem => {
    // The defaults give each item the same set of fields, even for a story, which has no text and
    // no benefits of its own.
    const { type, title, text = '', picture, benefits = [], links } = offer
    // The logo and the thumbnail share this one image. The player of a story builds the same
    // address for itself, so a change to the folder has to be made in both places.
    const address = `${media.base}offers/${picture}.png`
    // The id is the catalogue's id in braces: the picture "coffee" gives OFFER-COFFEE there and
    // {OFFER-COFFEE} here, and its first benefit becomes {OFFER-COFFEE-1}. The links are spread
    // last so that they replace the blank defaults; placed earlier, they would be wiped out. An
    // offer with only a deepURL thus still has the other two fields.
    return {
      id: `{${idOf(offer)}}`,
      name: picture,
      fields: {
        theme: 'OZA',
        country: 'AE',
        ozaOfferType: type,
        offerTitle: title,
        offerDescription: text,
        logo: address,
        thumbnail: address,
        benefits: benefits.map((benefit, order) => ({
          id: `{${idOf(offer)}-${order + 1}}`,
          name: `benefit ${order + 1}`,
          fields: { value: benefit },
        })),
        deepURL: '',
        internalURL: '',
        externalURL: '',
        ...links,
      },
    }
  }),
)

// The players of the stories' videos
for (const { picture, links } of offers.filter(({ type }) => type === 'CUSTOMER_STORIES'))
  media.data(new RegExp(`^embed/${links?.externalURL?.split('=')[1]}`), () => file(player(picture), 'text/html'))

/** A simulated video: a picture that slowly zooms in. */
const player = (picture: string) => `<!doctype html><meta name="viewport" content="width=device-width"><style>
  body{margin:0;height:100vh;display:flex;align-items:center;background:#000}
  div{position:relative;width:100%;aspect-ratio:16/9;overflow:hidden}
  img{width:100%;height:100%;object-fit:cover;animation:near 20s ease-in-out infinite alternate}
  i{position:absolute;bottom:0;left:0;height:4px;background:#ff5e00;animation:time 40s linear infinite}
  @keyframes near{from{transform:scale(1)}to{transform:scale(1.5) translateY(-6%)}}
  @keyframes time{from{width:0}to{width:100%}}
</style><div><img src="${media.base}offers/${picture}.png" alt=""><i></i></div>`

/** Whether an offer is relevant for the customer. */
function suits({ facts, deposits }: Customer, { picture }: Offer) {
  // Each rule is tied to a picture's name, so an offer with a new name suits everyone until a rule
  // is added. The transfer offer speaks of sending money home and is left out for Emirati
  // nationals.
  if (picture === 'transfer') return facts.nationality !== 'AE'
  // One deposit of whatever kind or amount is enough to hide the savings offer.
  if (picture === 'savings') return !deposits.length
  // This line also lets through all offers without a rule: for "coffee" the first half is already
  // true. The travel offer depends on the second half, so a salary of 10,000 gets it and 9,999
  // does not.
  return picture !== 'travel' || facts.salary >= 10_000
}

// The pattern admits DC_OFFERS, YOUR_OFFERS and WHATS_NEW_OFFERS. The entries added after them
// have fixed ids that don't come from the offers list, and each has a condition of its own: the
// segment, the wish to apply for an account in India by form, and a salary of at least 5,000. A
// condition that fails adds an empty array, so no gap is left in the answer.
answers.on('GET', Endpoints.OZA_OFFERS, [], ({ customer }): CatalogueEntry[] => [
  ...offers
    .filter((offer) => /^(DC|YOUR|WHATS_NEW)_OFFERS$/.test(offer.type) && suits(customer, offer))
    .map((offer) => ({ offerCategory: offer.type, offerId: idOf(offer) })),
  ...(customer.facts.segment === 'OZA' ? [{ offerCategory: 'PIM_ETBONBOARDING_OFFERS', offerId: 'CURPIM' }] : []),
  ...(nriOf(customer).appliesByForm ? [{ offerCategory: 'NRI_OFFERS', offerId: 'NRI' }] : []),
  ...(customer.facts.salary >= 5000 ? [{ offerCategory: 'OZA_CASHBACK_CREDIT_CARD', offerId: 'VMDUNE' }] : []),
])

answers.on(
  'GET',
  Endpoints.OZA_OFFERS_VTC_CHECK,
  [],
  ({ bank, customer, headers }): CertificateStatus & Partial<CertificateCashback> => {
    // A started day counts as a whole one: 30 hours before the draw gives 1.25 and so 2 days. The
    // lower bound of 1 keeps the text from announcing a draw in 0 days at the very moment it is
    // due.
    const [held, days] = [
      countOf(customer.certificates),
      Math.max(1, Math.ceil((nextDrawOf(bank, customer) - bank.clock()) / DAY)),
    ]
    // The language depends on the request's headers, so each text below is given in English and
    // Arabic. Only the English one needs a singular; the Arabic one puts the number after a colon.
    const translate = wordsFor(headers)
    // The number held decides both the flag and the message: someone without certificates reads
    // what the first one costs, others are encouraged to buy more.
    return {
      existing: held > 0,
      exVmCert: held,
      timeRemaining: translate(
        `Next draw in ${days} ${days === 1 ? 'day' : 'days'}`,
        `الأيام المتبقية للسحب القادم: ${days}`,
      ),
      dashboardMsg: held
        ? translate(
            'More certificates, more chances to win AED 1 million',
            'شهادات أكثر، فرص أكبر لربح AED\u00a01,000,000',
          )
        : translate(
            'From AED 1,000 you could win AED 1 million',
            'ابدأ بمبلغ AED\u00a01,000 وقد تربح AED\u00a01,000,000',
          ),
    }
  },
)

/** The URLs of videos submitted by customers. */
const stories = remember((_customer: Customer): string[] => [])

answers.on('POST', Endpoints.OZA_SUBMIT_CUSTOMER_STORIES, [], ({ customer, body }): Unread => {
  // Each submission is appended to the customer's own list, so a URL that is sent twice is also
  // kept twice.
  stories(customer).push(body.text('url'))
  return { submitted: true }
})

// Early-bird cashback

const shopping = ['GROCERIES', 'DINING', 'TRANSPORT', 'HEALTH', 'LEISURE', 'SHOPPING', 'TRAVEL']

/** The amount paid from all accounts in the last thirty days, in these categories. */
const spentOn = (bank: Bank, { accounts }: Customer, kinds: string[]) =>
  cents(
    accounts
      .filter(({ currency }) => currency === 'AED')
      .flatMap(({ transactions }) => transactions)
      .filter(({ at, amount, category }) => amount < 0 && at > bank.clock() - 30 * DAY && kinds.includes(category))
      .reduce((sum, { amount }) => sum - amount, 0),
  )

// The test on the start of the segment takes in OZA_SIMPLE and OZA_BUDGET as well as OZA. The end
// date is counted from midnight UTC, so it stays the same throughout a day and moves on with the
// next: at 3 PM on 10 March it is the start of 19 April.
answers.on(
  'GET',
  Endpoints.EARLY_BIRD_CASHBACK_ELIGIBILITY,
  [],
  ({ bank, customer }): ResponseOf<typeof eligibility> =>
    assumed({
      isEligible: customer.facts.segment.startsWith('OZA') && !customer.access.suspended,
      offerEndDate: Math.floor(bank.clock() / DAY) * DAY + 40 * DAY,
    }),
)

answers.on('GET', Endpoints.EARLY_BIRD_CASHBACK_DETAILS, [], ({ bank, customer }): ProductCashback[] => {
  const { certificates, policies } = customer
  // Certificates and policies are added up whatever their age, unlike the payments in spentOn,
  // which must be less than thirty days old.
  const bought = certificates.reduce((sum, { amount }) => sum + amount, 0)
  const insured = policies.reduce((sum, { premium }) => sum + premium, 0)
  // Three numbers in a row are easy to mix up: the reward comes first, then what the customer has
  // spent, then the amount to reach.
  const cashback = (cashbackType: string, cashbackAmount: number, totalSpent: number, eligibilityAmount: number) => ({
    cashbackType,
    cashbackAmount,
    totalSpent,
    eligibilityAmount,
  })
  // The reward is sent whether or not the target has been reached. Groceries for 2,400 give a
  // totalSpent of 2,400 beside an eligibilityAmount of 3,000, and the cashbackAmount is still 50.
  // In spentOn, payments are negative amounts and are subtracted to give a positive sum, so -40
  // and -60.5 make 100.5, while money received is ignored. Only AED accounts count there, since
  // the amounts are added without conversion.
  return [
    cashback('DEBIT_CARD', 50, spentOn(bank, customer, shopping), 3000),
    cashback('QUICK_REMIT', 50, spentOn(bank, customer, ['REMITTANCE']), 2000),
    cashback('VTC', 100, bought, 20_000),
    cashback('INSURANCE', 75, insured, 5000),
  ]
})

/** The slides before sign-in. One file contains those of the bank's app and of Oza's. */
media.data(/^channel\/app_login\/(welcome|offers)\/data_\w+\.json$/, () => [
  {
    app: 'velmora',
    event: 'casa',
    route: `Prelogin/${routes.ROUTE_CASA_ONBOARDING_CAROUSAL}`,
    source: 'channel/app_login/welcome/account.png',
    heading: { en: 'Open an account in\u00a0minutes', ar: 'افتح حسابك في دقائق' },
    text: { en: 'All you need is your Emirates ID.', ar: 'كل ما تحتاجه هو هويتك الإماراتية.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.NAVIGATOR_LOANS_NTB}`,
    source: 'channel/app_login/welcome/loan.png',
    heading: { en: 'A loan for your next plan', ar: 'قرض لخطتك القادمة' },
    text: { en: 'See your offer, even without an account.', ar: 'اطّلع على عرضك حتى من دون حساب.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.ROUTE_START_INVESTING_NOW}`,
    source: 'channel/app_login/welcome/invest.png',
    heading: { en: 'Start investing now', ar: 'ابدأ الاستثمار الآن' },
    text: { en: 'Savings, stocks and funds in one go.', ar: 'ادخار وأسهم وصناديق في طلب واحد.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.ROUTE_VELMORA_OFFERS}`,
    source: 'channel/app_login/welcome/rewards.png',
    heading: { en: 'Rewards on what you buy anyway', ar: 'مكافآت على مشترياتك اليومية' },
    text: { en: 'Orvana points on every purchase.', ar: 'نقاط أورفانا مع كل عملية شراء.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.NAVIGATOR_ATM_LOCATOR}`,
    source: 'channel/app_login/welcome/places.png',
    heading: { en: 'Always near you', ar: 'قريبون منك دائماً' },
    text: { en: 'Find the nearest branch or ATM.', ar: 'اعثر على أقرب فرع أو صراف آلي.' },
  },
  {
    app: 'oza',
    event: 'casa',
    route: `Prelogin/${routes.ROUTE_CASA_ONBOARDING_CAROUSAL}`,
    source: 'channel/app_login/welcome/oza-account.png',
    heading: { en: 'An account as\u00a0quick\u00a0as\u00a0you', ar: 'حساب بسرعتك' },
    text: { en: 'No minimum balance, no paper.', ar: 'من دون حد أدنى للرصيد ومن دون أوراق.' },
  },
])
