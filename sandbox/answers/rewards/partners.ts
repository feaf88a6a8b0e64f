/** The partners of the rewards programme, with the editors' texts. */
import loadSettings from '../../../settings/load'
import { type ContentItem, content, type Text } from '../../content/content'
import { media } from '../../media/serveMedia'
import { animation } from '../../media/animation'

export const POINTS_A_DIRHAM = 200

const settings = loadSettings()
const templates = {
  merchant: '{0B9D3E47-6A1C-4F58-A2E3-91C7D54B8F06}',
  voucher: settings.REWARDS_VOUCHER_TEMPLATE!,
  benefits: '{EB77198F-D277-4CC8-BB2B-93411ECF9B79}',
  terms: '{C65DD385-8735-416C-8AAA-E00114CC1140}',
  faq: '{9FC78375-1AF4-4793-959D-F357CBB27B9B}',
  successImpKeys: '{1B177300-40C0-4837-930D-4BB481C6D213}',
}

export const both = (en: string, ar: string) => ({ en, ar })

type Partner = { code: string; name: { en: string; ar: string }; rate: number; colour: string; picture: string }
type Merchant = Partner & { unit: { en: string; ar: string }; prefix: string; minimum: number; bonusPercent?: number }

export const merchants: Merchant[] = [
  {
    code: 'ORV_MARSA',
    name: both('Marsa Market', 'سوق مرسى'),
    unit: both('Marsa points', 'نقاط مرسى'),
    prefix: 'MM',
    rate: 20,
    minimum: 2000,
    bonusPercent: 20,
    colour: '#14604A',
    picture: 'shop',
  },
  {
    code: 'ORV_QAHWA',
    name: both('Qahwa House', 'بيت القهوة'),
    unit: both('Qahwa beans', 'حبات القهوة'),
    prefix: '',
    rate: 50,
    minimum: 2500,
    colour: '#5B3A29',
    picture: 'coffee',
  },
  {
    code: 'ORV_DUNE',
    name: both('Dune Fuel', 'وقود الكثبان'),
    unit: both('Dune points', 'نقاط الكثبان'),
    prefix: 'DF',
    rate: 25,
    minimum: 5000,
    colour: '#1F3F77',
    picture: 'motor',
  },
  {
    code: 'ORV_SARAB',
    name: both('Sarab Hotels', 'فنادق سراب'),
    unit: both('Sarab stars', 'نجوم سراب'),
    prefix: 'SH',
    rate: 100,
    minimum: 100_000,
    colour: '#4B2456',
    picture: 'travel',
  },
]

export const vouchers: Partner[] = [
  {
    code: 'VCH_LAYAN',
    name: both('Layan Mall', 'ليان مول'),
    rate: POINTS_A_DIRHAM,
    colour: '#53307E',
    picture: 'voucher',
  },
  { code: 'VCH_ZAYTOUN', name: both('Zaytoun Kitchen', 'مطبخ زيتون'), rate: 180, colour: '#3F5A1E', picture: 'dining' },
]

const section = (code: string, kind: keyof typeof templates, rows: Record<string, Text>[]): ContentItem => ({
  id: `{${code}-${kind}}`,
  name: kind,
  template: templates[kind],
  fields: {},
  children: rows.map((fields, at) => ({ id: `{${code}-${kind}-${at}}`, name: `${kind} ${at}`, fields })),
})

const furtherTerms = (code: string) =>
  section(code, 'terms', [
    {
      title: both('The <h>Orvana points terms</h> also apply.', 'تسري كذلك <h>شروط نقاط أورفانا</h>.'),
      termsCmsKey: 'cards-orvana-points',
    },
  ])

const logoOf = (code: string) => `${media.base}rewards/partners/${code}-logo.png`
const coverOf = (picture: string) => `${media.base}partners/${picture}.png`
const tooFew = both(
  'You need at least <b>-orvanaPoints- points</b> for this partner.',
  'تحتاج إلى <b>-orvanaPoints- نقطة</b> على الأقل لدى هذا الشريك.',
)

const merchantItem = ({
  code,
  name,
  unit,
  prefix,
  rate,
  minimum,
  bonusPercent,
  colour,
  picture,
}: Merchant): ContentItem => ({
  id: `{${code}}`,
  name: name.en,
  template: templates.merchant,
  fields: {
    title: name,
    description: both(`Get -calculatedValue- ${unit.en}`, `احصل على -calculatedValue- من ${unit.ar}`),
    image: logoOf(code),
    conversionType: code,
    exchangeRate: String(rate),
    minimumRequired: String(minimum),
    chooseJourneyPageTitle: name,
    minimumNotAvailableError: tooFew,
    conversionMerchantCurrency: unit,
    merchantCurrency: both(unit.en.replace(/s$/, ''), `من ${unit.ar}`),
    ownTransferJourneyTitle: both('Convert for myself', 'التحويل لنفسي'),
    giftTransferJourneyTitle: both('Send as a gift', 'إرسال كهدية'),
    linkInputPlaceholder: both('Membership number', 'رقم العضوية'),
    linkInputPrefix: prefix,
    linkInvalidMember: both('We couldn’t find this membership.', 'لم نعثر على هذه العضوية.'),
    gifteeInvalidMember: both('No member has this name and number.', 'لا يوجد عضو بهذا الاسم والرقم.'),
    conversionMerchantLogo: logoOf(code),
    conversionMerchantBgColor: colour,
    conversionMerchantBoxBorderColor: colour,
    conversionMerchantCurrencyTextColor: '#FFFFFF',
    conversionMerchantValueColor: '#FFFFFF',
    conversionRoundOffMessage: both(
      'We rounded your points down to a multiple of 100.',
      'قرّبنا نقاطك إلى أقرب مضاعف أدنى للعدد 100.',
    ),
    isPromoApplicable: bonusPercent ? '1' : '0',
    ...(bonusPercent && {
      orvPromotionalDashboardText: both(`${bonusPercent}% extra this month`, `${bonusPercent}% إضافية هذا الشهر`),
      promoTitle: both(`${bonusPercent}% extra`, `${bonusPercent}% إضافية`),
      promoDescription: both('On every transfer this month.', 'على كل تحويل هذا الشهر.'),
      promoReviewInfoText: both('The bonus is included in the amount above.', 'المكافأة مشمولة في المبلغ أعلاه.'),
    }),
    reviewMerchantIcon: code,
    reviewOwnTransferingTo: name,
    waitingLoaderTitle: both('Just a moment', 'لحظة من فضلك'),
    waitingLoaderDescription: both(`We’re sending your points to ${name.en}.`, `نرسل نقاطك إلى ${name.ar}.`),
    waitingLoaderAnimation: 'coins',
    merchantTermsCMSKey: 'rewards-merchant',
    notEnoughPointsErrorDesc: both(
      'You need at least -minAmount- points for this transfer.',
      'تحتاج إلى -minAmount- نقطة على الأقل لهذا التحويل.',
    ),
    successDescription: both(
      `They will show in the ${name.en} account within a day.`,
      `ستظهر في حساب ${name.ar} خلال يوم.`,
    ),
    aboutPageTitle: name,
    aboutPageHeaderImage: coverOf(picture),
    aboutPageHeaderTitle: both(`More from every visit to ${name.en}`, `استفد أكثر من كل زيارة إلى ${name.ar}`),
    aboutPageHeaderDesc: both(`Spend ${unit.en} at any branch in the UAE.`, `استخدم ${unit.ar} في أي فرع داخل الدولة.`),
    aboutPageBenefitsTitle: both('Why join', 'مزايا العضوية'),
    aboutPageHowConvertTitle: both('How to convert', 'طريقة التحويل'),
    aboutPageHowConvertDesc: both(
      'Enter your membership number, choose your points and confirm.',
      'أدخل رقم عضويتك، ثم اختر النقاط وأكّد.',
    ),
  },
  children: [
    section(code, 'benefits', [
      {
        icon: 'members',
        title: both('Member prices', 'أسعار خاصة للأعضاء'),
        description: both('New offers every week.', 'عروض جديدة كل أسبوع.'),
      },
      {
        icon: 'lasting',
        title: both('Valid for two years', 'صالحة لمدة عامين'),
        description: both('From the day you convert.', 'من يوم التحويل.'),
      },
    ]),
    furtherTerms(code),
  ],
})

const SMALLEST_VOUCHER = 50

const voucherItem = ({ code, name, rate, picture }: Partner): ContentItem => ({
  id: `{${code}}`,
  name: name.en,
  template: templates.voucher,
  fields: {
    title: name,
    description: both(
      'Vouchers worth up to AED\u00a0-calculatedValue-',
      'قسائم بقيمة تصل إلى AED\u00a0-calculatedValue-',
    ),
    image: logoOf(code),
    conversionType: code,
    exchangeRate: String(rate),
    minimumRequired: String(SMALLEST_VOUCHER * rate),
    chooseJourneyPageTitle: both(`${name.en} voucher`, `قسيمة ${name.ar}`),
    orvvMinOrvanaRequiredMessage: tooFew,
    orvvGiftCardbackgroundImageLink: code,
    orvvGiftCardMainTextColor: '#FFFFFF',
    conversionMerchantCurrency: both('dirhams in vouchers', 'درهم من القسائم'),
    voucherIntro: both('Spend it in store or online', 'استخدمها في المتجر أو عبر الإنترنت'),
    voucherTermsCmsKey: 'rewards-voucher',
    reviewInfoText: both(
      'A voucher can’t be returned or changed back into points.',
      'لا يمكن إرجاع القسيمة أو تحويلها إلى نقاط.',
    ),
    notEnoughPointsErrorDesc: both(
      'Your points don’t cover this voucher. Please choose a smaller one.',
      'نقاطك لا تكفي لهذه القسيمة. يُرجى اختيار قيمة أقل.',
    ),
    successDescription: both('We’ve also sent it to your email.', 'أرسلناها أيضاً إلى بريدك الإلكتروني.'),
    successImpKeysTitle: both('Good to know', 'معلومات مهمة'),
    redeemPageTitle: name,
    redeemPageImage: coverOf(picture),
    howToBoxTitle: both('How to use your voucher', 'كيف تستخدم قسيمتك'),
    howToBoxContent: both(
      '1. Choose an amount and confirm.\n2. Copy your **voucher code**.\n3. Show it at the till, or enter it online.',
      '1. اختر القيمة وأكّد.\n2. انسخ **رمز القسيمة**.\n3. أبرزه عند الدفع أو أدخله عبر الإنترنت.',
    ),
    redeemPageFaqTitle: both('Questions and answers', 'أسئلة وأجوبة'),
  },
  children: [
    section(code, 'faq', [
      {
        rfaqQues: both('How long is it valid?', 'ما مدة صلاحيتها؟'),
        rfaqAns: both('For one year from the day it is issued.', 'سنة واحدة من تاريخ إصدارها.'),
      },
      {
        rfaqQues: both('Can I give it to someone?', 'هل يمكنني إهداؤها؟'),
        rfaqAns: both('Yes. Whoever has the code can spend it.', 'نعم، يمكن لمن يحمل الرمز استخدامها.'),
      },
    ]),
    section(code, 'successImpKeys', [
      { title: both('Keep the code safe: it works like cash.', 'احتفظ بالرمز في مكان آمن، فهو بمثابة النقد.') },
      { title: both('You can spend it over several purchases.', 'يمكنك استخدامها على عدة مشتريات.') },
    ]),
    furtherTerms(code),
  ],
})

content.add(settings.REWARDS_PARTNERS_ITEM!, [...vouchers.map(voucherItem), ...merchants.map(merchantItem)])

/** A gift card in the partner's colour, with rings at its right edge. */
function giftCardDesign(colour: string) {
  const still = (k: unknown) => ({ a: 0, k })
  const base = animation('')
  const layer = (size: number, x: number, hex: string, opacity: number) => ({
    ...base.layers[0],
    ks: { ...base.layers[0]!.ks, p: still([x, 160]), o: still(opacity) },
    shapes: [
      { ty: 'el', p: still([0, 0]), s: still([size, size]) },
      {
        ty: 'fl',
        c: still([...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255), 1]),
        o: still(100),
        r: 1,
      },
    ],
  })
  const layers = [...[110, 200, 290].map((size) => layer(size, 360, '#FFFFFF', 12)), layer(900, 190, colour, 100)]
  return { ...base, w: 380, h: 200, layers: layers.map((one, at) => ({ ...one, ind: at + 1 })) }
}

for (const { code, colour } of vouchers)
  media.data(new RegExp(`^rewards/common/voucher-card/${code}\\.json$`), () => giftCardDesign(colour))
