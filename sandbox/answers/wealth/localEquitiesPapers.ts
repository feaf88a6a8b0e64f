/*
 * Supplies the fixed content for opening a trading account: two questionnaires, the countries with
 * their cities, and the terms. Questionnaires and terms are built anew on each call, with
 * `translate` picking one language for every text. The countries are built once, when the module
 * loads, and carry city names in both languages instead. Nothing here depends on the customer or
 * keeps state, so the answer, city and region numbers follow only from the order in which the
 * entries are written.
 */
import type {
  AnswerDefinition,
  Category,
  Question,
  Terms,
  TradingCountry,
} from '../../../src/features/wealth/localEquities/types'
import { countryName } from '../../bank/countries'
import type { Say } from './onboardingQuestions'

/** The questionnaires and agreements of the securities arm. */

const numbered = (first: number, ...texts: string[]): AnswerDefinition[] =>
  texts.map((text, at) => ({ answerId: first + at, text }))

/** With a blank `textValue`, the answer "Yes" has a field for details. */
const yesOrNo = (first: number, hint?: string): AnswerDefinition[] => [
  { answerId: first, text: 'Yes', ...(hint && { textValue: ' ', hint }) },
  { answerId: first + 1, text: 'No' },
]

/**
 * The answer numbers run on from question to question and are set by hand: 1 and 2, then 3 and 4,
 * then 25 to 27 for the shareholding. The five stock entries follow with `27 + n`, which gives 28
 * for the first and 32 for the last. A fourth text in the `numbered` list would also get 28, so
 * the offset must move along with that list. The stocks share the answer list of the question, and
 * only the hint `STOCKS` sets them apart from the real choices.
 */
const insiderQuestions = (translate: Say): Question[] => [
  {
    questionId: 1,
    type: 'BOOLEAN',
    question: translate(
      'Are you a board member or senior manager of a listed company?',
      'هل أنت عضو مجلس إدارة أو مسؤول تنفيذي في شركة مدرجة؟',
    ),
    answers: yesOrNo(1, translate('Name the company and your position.', 'اذكر اسم الشركة ومنصبك فيها.')),
  },
  {
    questionId: 2,
    type: 'BOOLEAN',
    question: translate('Does a close relative hold such a position?', 'هل يشغل أحد أقاربك مثل هذا المنصب؟'),
    description: translate(
      'Your spouse, a parent, a child, a brother or a sister.',
      'الزوج أو الزوجة أو أحد الوالدين أو الأبناء أو الإخوة.',
    ),
    answers: yesOrNo(3, translate('Name the relative and the company.', 'اذكر اسم القريب واسم الشركة.')),
  },
  {
    questionId: 10,
    type: 'RADIO',
    question: translate(
      'Do you own shares in a company listed in the UAE?',
      'هل تملك أسهماً في شركة مدرجة في الإمارات؟',
    ),
    answers: [
      ...numbered(
        25,
        translate('None', 'لا أملك أسهماً'),
        translate('Less than 5% of any company', 'أقل من \u20665%\u2069 في أي شركة'),
        translate('5% or more of a company', '5% أو أكثر في إحدى الشركات'),
      ),
      ...[1, 2, 3, 4, 5].map((n) => ({
        answerId: 27 + n,
        text: translate(`Stock ${n}`, `السهم ${n}`),
        hint: 'STOCKS',
      })),
    ],
  },
]

/**
 * These question and answer numbers don't overlap with those of the insider questions. The four
 * blocks of answers leave no gaps: 41 to 43, 44 to 46, 47 and 48, 49 to 51. One more answer in any
 * block but the last therefore means new starting numbers for the blocks after it. Question 23
 * gives `yesOrNo` no hint, so its "Yes" comes without a field for details.
 */
const personalQuestions = (translate: Say): Question[] => [
  {
    questionId: 21,
    type: 'RADIO',
    question: translate('What is your main aim?', 'ما هدفك الرئيسي؟'),
    answers: numbered(
      41,
      translate('Income from dividends', 'دخل من توزيعات الأرباح'),
      translate('Growth over the years', 'نمو رأس المال على المدى الطويل'),
      translate('Gains from short-term trading', 'أرباح من التداول قصير الأجل'),
    ),
  },
  {
    questionId: 22,
    type: 'MATRIX',
    question: translate('How much risk can you accept?', 'ما مستوى المخاطر الذي تتقبّله؟'),
    description: translate(
      'Higher returns come with larger losses on the way.',
      'العوائد الأعلى تصاحبها خسائر محتملة أكبر.',
    ),
    answers: numbered(44, translate('Low', 'منخفض'), translate('Medium', 'متوسط'), translate('High', 'مرتفع')),
  },
  {
    questionId: 23,
    type: 'BOOLEAN',
    question: translate('Have you traded shares before?', 'هل سبق لك تداول الأسهم؟'),
    answers: yesOrNo(47),
  },
  {
    questionId: 24,
    type: 'CHECKBOX',
    question: translate('Where will the money come from?', 'ما مصدر الأموال التي ستستثمرها؟'),
    answers: numbered(
      49,
      translate('Salary', 'الراتب'),
      translate('Savings', 'المدخرات'),
      translate('Business or rent', 'نشاط تجاري أو إيجارات'),
    ),
  },
]

/**
 * Every category other than `INSIDER` gets the personal questions, so a new category would get
 * them too until it has a branch of its own.
 */
export const questionsOf = (category: Category, translate: Say) =>
  category === 'INSIDER' ? insiderQuestions(translate) : personalQuestions(translate)

/**
 * The position in a list becomes part of the city's number: Sharjah is third and so gets `AE3`.
 * Add new cities at the end, because an insertion or a new order would give existing numbers to
 * other cities.
 */
const cities: Record<string, [name: string, arabic: string][]> = {
  AE: [
    ['Abu Dhabi', 'أبوظبي'],
    ['Dubai', 'دبي'],
    ['Sharjah', 'الشارقة'],
    ['Ajman', 'عجمان'],
    ['Umm Al Quwain', 'أم القيوين'],
    ['Ras Al Khaimah', 'رأس الخيمة'],
    ['Fujairah', 'الفجيرة'],
  ],
  SA: [
    ['Riyadh', 'الرياض'],
    ['Jeddah', 'جدة'],
  ],
  BH: [['Manama', 'المنامة']],
  JO: [['Amman', 'عمّان']],
}

/**
 * The numbers count from 1 within each country. Dubai, second under `AE`, gets the city number
 * `AE2` and the region number `RAE2`. Each city is its own region, and the region's name is in
 * English only. A country without an entry in `cities`, such as `KW`, is still listed, with an
 * empty list of cities.
 */
export const tradingCountries = [
  'AE',
  'SA',
  'BH',
  'KW',
  'OM',
  'QA',
  'JO',
  'EG',
  'IN',
  'PK',
  'GB',
  'DE',
  'IT',
  'BG',
].map(
  (code): TradingCountry => ({
    code,
    name: countryName(code),
    cities: (cities[code] ?? []).map(([cityName, arabicCityName], at) => ({
      cityId: `${code}${at + 1}`,
      cityName,
      arabicCityName,
      regionId: `R${code}${at + 1}`,
      regionName: cityName,
    })),
  }),
)

/**
 * The terms below carry this constant as their version. Code that compares versions should import
 * it, so that both change together.
 */
export const TRADING_TERMS_VERSION = '4'

/**
 * The fee table is stored by column, not by row: `values[0]` holds the services and `values[1]`
 * their fees, in the order of the headers. Entries at the same position belong together, so "Trade
 * on ADX" costs 0.150%. A new service needs an entry in both lists at the same position, or the
 * fees after it shift to the wrong service.
 */
export const tradingTerms = (translate: Say): Terms => ({
  version: TRADING_TERMS_VERSION,
  keyFacts: [
    {
      icon: 'RISK',
      primarytxt: translate('Your capital is at risk', 'رأس مالك معرّض للمخاطر'),
      secondarytxt: translate(
        'Shares can fall in value, and you may get back less than you paid.',
        'قد تنخفض قيمة الأسهم وقد تسترد أقل مما دفعت.',
      ),
    },
    {
      icon: 'FEES',
      primarytxt: translate('No fee for opening', 'لا رسوم على فتح الحساب'),
      secondarytxt: translate('You pay a commission on each trade.', 'تدفع عمولة على كل صفقة.'),
    },
  ],
  sections: [
    {
      id: 1,
      title: translate('Our service', 'خدمتنا'),
      items: [
        {
          content: translate(
            'Velmora Securities carries out your orders on DFM and ADX. It gives no advice: each decision is your own.',
            'تنفّذ فيلمورا للأوراق المالية أوامرك في سوقَي دبي وأبوظبي، ولا تقدّم أي مشورة، فكل قرار استثماري هو قرارك.',
          ),
          labelContent: [
            {
              label: translate('Settlement', 'التسوية'),
              value: translate('Two working days after the trade', 'بعد يومَي عمل من الصفقة'),
              hint: translate('With the account that you have chosen', 'عبر الحساب الذي اخترته'),
            },
          ],
        },
      ],
    },
    {
      id: 2,
      title: translate('Fees', 'الرسوم'),
      items: [
        {
          type: 'table',
          tableContent: {
            headers: [translate('Service', 'الخدمة'), translate('Fee', 'الرسم')],
            values: [
              [
                translate('Trade on DFM', 'صفقة في سوق دبي'),
                translate('Trade on ADX', 'صفقة في سوق أبوظبي'),
                translate('Transfer of shares', 'تحويل الأسهم'),
              ],
              ['0.275%', '0.150%', 'AED 50.00'],
            ],
          },
        },
        { hint: translate('VAT is added to all fees.', 'تُضاف ضريبة القيمة المضافة إلى جميع الرسوم.') },
      ],
    },
    {
      id: 3,
      title: translate('Your details, and closing the account', 'بياناتك وإغلاق الحساب'),
      items: [
        {
          title: translate('Your details', 'بياناتك'),
          content: translate(
            'You allow us to pass your details, identity document and signature to the markets and their depositories.',
            'تفوّضنا بتزويد الأسواق وجهات الإيداع التابعة لها ببياناتك ووثيقة هويتك وتوقيعك.',
          ),
        },
        {
          title: translate('Closing', 'الإغلاق'),
          content: translate(
            'You may close the account at any time once all trades have settled. Your investor numbers remain yours.',
            'يمكنك إغلاق الحساب في أي وقت بعد تسوية جميع الصفقات، وتبقى أرقام المستثمر باسمك.',
          ),
        },
      ],
    },
  ],
})
